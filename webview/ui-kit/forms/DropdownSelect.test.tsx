/*
 * Checks DropdownSelect the way a user meets it, through keys, pointer, roles and accessible
 * names. Most cases render a small stateful wrapper that feeds each choice back as the value, with
 * spies for choosing and for leaving. A table of key sequences covers the closed button and the
 * open list; the single tests cover leaving, the pointer, naming and a long list that is only
 * partly drawn.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { DropdownSelect } from './DropdownSelect';

/**
 * Arizona is the one disabled option. It stands between Alaska and California, so stepping either
 * way has to skip it.
 */
const states = ['Alabama', 'Alaska', 'Arizona', 'California', 'Colorado', 'Delaware', 'Florida'].map((name) => ({
  name,
  closed: name === 'Arizona',
}));

/**
 * Keeps the value in state because the select is controlled: without it a second key press would
 * still start from the old choice.
 */
function StateSelect({ start, onChange, onBlur }: { start?: string; onChange(name?: string): void; onBlur(): void }) {
  const [value, setValue] = useState<(typeof states)[number] | null | undefined>(
    states.find(({ name }) => name === start),
  );
  return (
    <DropdownSelect
      label="State"
      options={states}
      optionLabel="name"
      optionDisabled="closed"
      value={value}
      onChange={(state) => {
        setValue(state);
        onChange(state?.name);
      }}
      onBlur={onBlur}
    />
  );
}

function setUp(start?: string) {
  const onChange = vi.fn();
  const onBlur = vi.fn();
  render(<StateSelect start={start} onChange={onChange} onBlur={onBlur} />);
  // getByRole fails on more than one match, so this relies on the control having a single button,
  // with no clear button beside it.
  return { user: userEvent.setup(), onChange, onBlur, button: screen.getByRole('button') };
}

/**
 * The list marks the highlighted option as selected for assistive technology, not the one in use:
 * with Alaska chosen, ArrowDown makes this California. More than one marked option would make the
 * query throw.
 */
const highlighted = () => screen.queryByRole('option', { selected: true })?.textContent;

// Typing "co" chooses California on the first letter and Colorado once the second joins it; only
// the last call is compared. Typing "c" on California goes on to Colorado, and "a" on Colorado
// goes round the end to Alabama. Arrow keys don't go round: Florida stays Florida. In the open
// list "ar" fits only the disabled Arizona, so the highlight stays on Alabama, where "a" had put
// it.
it.each([
  // On the closed button.
  { keys: '{Enter}', open: true, highlight: undefined },
  { start: 'Colorado', keys: ' ', open: true, highlight: 'Colorado' },
  { start: 'Colorado', keys: '{Enter}', open: true, highlight: 'Colorado' },
  { keys: '{ArrowDown}', open: true, highlight: 'Alabama' },
  { start: 'Alaska', keys: '{ArrowDown}', open: true, highlight: 'California' },
  { keys: '{ArrowUp}', open: true, highlight: 'Florida' },
  { start: 'California', keys: '{ArrowUp}', open: true, highlight: 'Alaska' },
  { keys: 'c', open: false, chosen: 'California' },
  { start: 'California', keys: 'c', open: false, chosen: 'Colorado' },
  { start: 'Colorado', keys: 'a', open: false, chosen: 'Alabama' },
  { keys: 'co', open: false, chosen: 'Colorado' },
  // In the open list.
  { keys: '{ArrowDown>3}', open: true, highlight: 'California' },
  { keys: '{ArrowDown}{Shift>}{ArrowDown}{/Shift}', open: true, highlight: 'Delaware' },
  { start: 'Florida', keys: '{ArrowDown>2}', open: true, highlight: 'Florida' },
  { start: 'Alabama', keys: '{ArrowUp>2}', open: true, highlight: 'Alabama' },
  { start: 'Alabama', keys: '{Enter}{End}', open: true, highlight: 'Florida' },
  { start: 'Florida', keys: '{Enter}{Home}', open: true, highlight: 'Alabama' },
  { keys: '{ArrowDown}{Enter}', open: false, chosen: 'Alabama' },
  { keys: '{ArrowDown} ', open: false, chosen: 'Alabama' },
  { start: 'Florida', keys: '{ArrowUp}{Escape}', open: false },
  { start: 'Florida', keys: '{Enter}{Enter}', open: false },
  { keys: '{ArrowDown}{Shift>}{Tab}{/Shift}', open: false },
  { keys: '{Enter}c', open: true, highlight: 'California' },
  { keys: '{Enter}ar', open: true, highlight: 'Alabama' },
])('keys $keys with $start chosen', async ({ start, keys, open, highlight, chosen }) => {
  const { user, onChange, onBlur, button } = setUp(start);
  await user.tab();
  await user.keyboard(keys);
  expect(button.getAttribute('aria-expanded')).toBe(String(open));
  if (highlight) expect(highlighted()).toBe(highlight);
  // A row without a chosen name expects undefined here, which is also what a spy that was never
  // called gives. That covers Escape, and Enter on the option already in use.
  expect(onChange.mock.lastCall?.[0]).toBe(chosen);
  // Moving between the button and its list is not leaving, so no key in the table may report it.
  expect(onBlur).not.toHaveBeenCalled();
  if (!open) expect(document.activeElement).toBe(button);
});

it('closes without choosing and reports leaving when the focus goes elsewhere', async () => {
  const { user, onChange, onBlur, button } = setUp();
  await user.tab();
  await user.keyboard('{ArrowDown}');
  // The body takes no focus, so the select sees a blur with no element to follow it.
  await user.click(document.body);
  expect(button.getAttribute('aria-expanded')).toBe('false');
  expect(onChange).not.toHaveBeenCalled();
  expect(onBlur).toHaveBeenCalledOnce();
});

it('follows the pointer, and a closed option takes no press', async () => {
  const { user, onChange, button } = setUp();
  await user.click(button);
  await user.hover(screen.getByRole('option', { name: 'Alaska' }));
  expect(highlighted()).toBe('Alaska');
  await user.hover(screen.getByRole('option', { name: 'Arizona' }));
  // Pointing at a disabled option clears the highlight instead of leaving it on Alaska.
  expect(highlighted()).toBeUndefined();
  await user.click(screen.getByRole('option', { name: 'Arizona' }));
  expect(onChange).not.toHaveBeenCalled();
  await user.click(screen.getByRole('option', { name: 'Florida' }));
  expect(onChange.mock.calls).toEqual([['Florida']]);
  await user.click(button);
  await user.click(screen.getByRole('option', { name: 'Florida' }));
  // Choosing Florida a second time closes the list but is no change, so the count stays at one.
  expect(onChange).toHaveBeenCalledOnce();
});

it('is named by its label and its value', () => {
  const { button } = setUp('Florida');
  expect(button).toBe(screen.getByRole('button', { name: 'State Florida' }));
});

it('draws a small part of a long list, and always the option in use', async () => {
  const names = Array.from({ length: 2000 }, (_, index) => `Payee ${index + 1}`);
  const onChange = vi.fn();
  const user = userEvent.setup();
  render(<DropdownSelect label="Payee" options={names} onChange={onChange} />);
  await user.tab();
  await user.keyboard('{Enter}');
  // The bound is loose on purpose: it proves that the 2000 options aren't all in the page, without
  // fixing how many are.
  expect(screen.getAllByRole('option').length).toBeLessThan(100);
  await user.keyboard('{End}{ArrowUp}');
  const option = screen.getByRole('option', { selected: true });
  // The focus stays on the list, which names its highlighted option by id. That option must
  // therefore be drawn, even far from where the list began.
  expect(option.id).toBe(document.activeElement?.getAttribute('aria-activedescendant'));
  // End goes to option 2000 and ArrowUp back to 1999. The position counts from 1 over the whole
  // list, not over the drawn part.
  expect([option.textContent, option.getAttribute('aria-posinset')]).toEqual(['Payee 1999', '1999']);
  await user.keyboard('{Enter}');
  expect(onChange).toHaveBeenCalledExactlyOnceWith('Payee 1999');
});
