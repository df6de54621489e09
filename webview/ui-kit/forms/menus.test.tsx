/*
 * Works a menu button and an autocomplete from the keyboard, as a user would, and checks what they
 * report and where they leave the focus. Queries by role skip elements that are hidden, so a null
 * result means that the menu is closed, not that it has left the document. The autocomplete is
 * tested through `CitySearch`, which owns the typed text and decides what is suggested.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { Autocomplete, type AutocompleteProps } from './Autocomplete';
import { DropdownMenuButton } from './DropdownMenuButton';

/**
 * The disabled item lies between two enabled ones, so a single step from "Edit" has to land on
 * "Delete".
 */
const items = [
  { id: 1, text: 'Edit' },
  { id: 2, text: 'Hide', disabled: true },
  { id: 3, text: 'Delete' },
];

// Enter, Space and ArrowDown open the menu on the first item, ArrowUp on the last. From "Edit",
// ArrowUp goes round to "Delete", and the letter d finds it by its label. Escape closes without
// choosing, so no call is recorded and `chosen` is undefined.
it.each([
  { keys: '{Enter}{Enter}', chosen: 1 },
  { keys: ' {ArrowDown}{Enter}', chosen: 3 },
  { keys: '{ArrowUp}{Enter}', chosen: 3 },
  { keys: '{ArrowDown}{ArrowUp} ', chosen: 3 },
  { keys: '{ArrowDown}d{Enter}', chosen: 3 },
  { keys: '{ArrowDown}{Escape}', chosen: undefined },
])('the menu button and the keys $keys choose $chosen', async ({ keys, chosen }) => {
  const onItemClick = vi.fn();
  const user = userEvent.setup();
  render(
    <DropdownMenuButton items={items} onItemClick={onItemClick}>
      Options
    </DropdownMenuButton>,
  );
  await user.tab();
  await user.keyboard(keys);
  expect(onItemClick.mock.lastCall?.[0]).toBe(chosen);
  expect(screen.queryByRole('menuitem')).toBeNull();
  // Holds after a choice and after Escape alike: the focus is back on the button, so the keyboard
  // user doesn't lose the place.
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Options' }));
});

it('a menu button without items is a plain button', async () => {
  const onClick = vi.fn();
  // Spread in from a variable, to show that a caller's type doesn't get through: a submit button
  // would send the form around it.
  const wrongType = { type: 'submit' };
  const { container } = render(<DropdownMenuButton items={[]} onClick={onClick} {...wrongType} />);
  const button = screen.getByRole<HTMLButtonElement>('button');
  await userEvent.click(button);
  expect(onClick).toHaveBeenCalledOnce();
  expect([button.type, container.querySelector('svg')]).toEqual(['button', null]);
});

/**
 * The filter gives a falsy value for an empty text, so nothing is suggested before the first
 * letter.
 */
function CitySearch({ onSelect, isFirstDefault }: Pick<AutocompleteProps, 'onSelect' | 'isFirstDefault'>) {
  const [text, setText] = useState('');
  return (
    <Autocomplete
      placeholder="Search"
      items={['Dayton', 'Denver', 'Boston']}
      value={text}
      onChange={(_event, next) => setText(next)}
      onSelect={onSelect}
      isFirstDefault={isFirstDefault}
      shouldItemRender={(item, typed) => typed && item.toLowerCase().startsWith(typed)}
    />
  );
}

it('suggests while typing and hands over the text with the suggestion', async () => {
  const onSelect = vi.fn();
  const user = userEvent.setup();
  render(<CitySearch onSelect={onSelect} />);
  await user.click(screen.getByRole('combobox', { name: 'Search' }));
  expect(screen.queryByRole('option')).toBeNull();
  await user.keyboard('d');
  expect(screen.getAllByRole('option').map((option) => option.textContent)).toEqual(['Dayton', 'Denver']);
  expect(screen.getByRole('status').textContent).toMatch('2 options');
  // The first ArrowDown reaches Dayton, the second Denver. The typed "d" is handed over beside the
  // choice.
  await user.keyboard('{ArrowDown}{ArrowDown}{Enter}');
  expect(onSelect.mock.calls).toEqual([['d', 'Denver']]);
  expect(screen.queryByRole('option')).toBeNull();
  // Any other text may be searched for: nobody hears that there is nothing to choose.
  await user.keyboard('x');
  expect(screen.getByRole('status').textContent).toBe('');
});

// Without `isFirstDefault` no suggestion is active until an arrow key is pressed, so Enter leaves
// `onSelect` uncalled.
it.each([
  [true, [['d', 'Dayton']]],
  [undefined, []],
])('Enter alone takes the first suggestion only where the search says so', async (isFirstDefault, chosen) => {
  const onSelect = vi.fn();
  render(<CitySearch onSelect={onSelect} isFirstDefault={isFirstDefault} />);
  await userEvent.type(screen.getByRole('combobox', { name: 'Search' }), 'd{Enter}');
  expect(onSelect.mock.calls).toEqual(chosen);
});
