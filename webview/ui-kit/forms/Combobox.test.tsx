/*
 * Drives a `Combobox` of seven states through the keyboard, the pointer and a browser's autofill.
 * `StateBox` holds the choice as a real owner would and passes the name of each reported choice to
 * a mock. The tests can thus compare what the input shows with what was reported, and how often.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { Combobox } from './Combobox';

/**
 * The codes are the first two letters, so "Fl" belongs to Florida alone, while Alabama and Alaska
 * share "Al".
 */
const states = ['Alabama', 'Alaska', 'California', 'Colorado', 'Delaware', 'Florida', 'Georgia'].map((name) => ({
  name,
  code: name.slice(0, 2),
}));

function StateBox({ start, onChange }: { start?: string; onChange(name: string | null | undefined): void }) {
  const [value, setValue] = useState(states.find(({ name }) => name === start) ?? null);
  return (
    <>
      <Combobox
        label="State"
        options={states}
        optionLabel="name"
        fieldValue="code"
        value={value}
        onChange={(state) => {
          setValue(state ?? null);
          // Keeps null and undefined apart for the assertions: Escape reports null, and leaving
          // text that matches nothing reports undefined.
          onChange(state ? state.name : state);
        }}
      />
      <button type="button">Next</button>
    </>
  );
}

function setUp(start?: string) {
  const onChange = vi.fn();
  render(<StateBox start={start} onChange={onChange} />);
  return {
    user: userEvent.setup(),
    onChange,
    input: screen.getByRole<HTMLInputElement>('combobox', { name: 'State' }),
  };
}

/**
 * The menu marks the highlighted option with `aria-selected`, so this reads the highlight and not
 * the held choice.
 */
const highlighted = () => screen.queryByRole('option', { selected: true })?.textContent;
const shownOptions = () => screen.queryAllByRole('option').length;

// `reports` is needed where the reported value is itself undefined, which `chosen` alone can't
// tell from no report. Shift with an arrow moves five options, from Alabama (0) to Florida (5).
// "al" with Enter chooses nothing because three names contain it, while "flo" leaves one.
it.each([
  { keys: 'co', open: true, text: 'co' },
  { keys: '{ArrowDown}', open: true, highlight: 'Alabama', text: '' },
  { start: 'Alaska', keys: '{ArrowDown}', open: true, highlight: 'California', text: 'Alaska' },
  { keys: '{ArrowUp}', open: true, highlight: 'Georgia', text: '' },
  { start: 'Alaska', keys: '{ArrowUp}', open: true, highlight: 'Alabama', text: 'Alaska' },
  { keys: '{ArrowUp}{ArrowDown}', open: true, highlight: 'Alabama', text: '' },
  { keys: '{ArrowDown}{ArrowUp}', open: true, highlight: 'Georgia', text: '' },
  { keys: '{ArrowDown}{Shift>}{ArrowDown}{/Shift}', open: true, highlight: 'Florida', text: '' },
  { keys: '{ArrowDown}{End}', open: true, highlight: 'Georgia', text: '' },
  { keys: '{ArrowUp}{Home}', open: true, highlight: 'Alabama', text: '' },
  { keys: 'a{ArrowDown}{ArrowDown}{Enter}', open: false, text: 'Alaska', chosen: 'Alaska' },
  { keys: 'flo{Enter}', open: false, text: 'Florida', chosen: 'Florida' },
  { keys: 'al{Enter}', open: false, text: '' },
  { start: 'Alaska', keys: '{ArrowDown}{Escape}', open: false, text: 'Alaska' },
  { start: 'Alaska', keys: '{ArrowDown}{Escape}{Escape}', open: false, text: '', chosen: null },
  // Leaving the input.
  { keys: 'flo{ArrowDown}{Tab}', open: false, text: 'Florida', chosen: 'Florida' },
  { keys: 'Florida{Tab}', open: false, text: 'Florida', chosen: 'Florida' },
  { keys: 'florida{Tab}', open: false, text: '' },
  { start: 'Alaska', keys: 'x{Tab}', open: false, text: '', chosen: undefined, reports: 1 },
  { start: 'Alaska', keys: '{Backspace}{Tab}', open: false, text: '', chosen: undefined, reports: 1 },
  { start: 'Alaska', keys: '{ArrowDown}{Escape}{Tab}', open: false, text: 'Alaska' },
])('keys $keys with $start chosen', async ({ start, keys, open, highlight, text, chosen, reports }) => {
  const { user, onChange, input } = setUp(start);
  // Focus arrives by Tab because a click would open the list. The text is selected on arrival, so
  // "x" or one Backspace replaces the whole of "Alaska".
  await user.tab();
  await user.keyboard(keys);
  expect(input.getAttribute('aria-expanded')).toBe(String(open));
  if (highlight) expect(highlighted()).toBe(highlight);
  expect(input.value).toBe(text);
  expect(onChange.mock.calls).toEqual(chosen !== undefined || reports ? [[chosen]] : []);
});

it.each(['Florida', 'florida ', 'fl'])('takes "%s", which the browser fills in, without opening its list', (entry) => {
  const { onChange, input } = setUp('Alaska');
  // The input has no focus here, which is how the control tells autofill from typing. "florida "
  // matches after trimming, and "fl" matches the code.
  fireEvent.change(input, { target: { value: entry } });
  expect([input.value, input.getAttribute('aria-expanded')]).toEqual(['Florida', 'false']);
  expect(onChange.mock.calls).toEqual([['Florida']]);
});

it('narrows the list while typing, and shows all of it for the text of the choice', async () => {
  const { user, input } = setUp('Alaska');
  await user.click(input);
  expect(shownOptions()).toBe(states.length);
  await user.clear(input);
  await user.keyboard('AL');
  // The text may match anywhere in the name: Alabama, Alaska and California.
  expect(shownOptions()).toBe(3);
  await user.keyboard('x');
  expect(screen.getByRole('option', { name: 'No Options' })).toBeTruthy();
});

it('takes a press on an option, and keeps the choice when the user presses outside', async () => {
  const { user, onChange, input } = setUp();
  await user.click(input);
  await user.click(screen.getByRole('option', { name: 'Delaware' }));
  expect(document.activeElement).toBe(input);
  expect(input.value).toBe('Delaware');
  // The arrow highlights Florida, one past Delaware. Pressing outside must not take it, so the
  // mock still has a single call.
  await user.keyboard('{ArrowDown}');
  await user.click(screen.getByRole('button', { name: 'Next' }));
  expect(input.value).toBe('Delaware');
  expect(onChange.mock.calls).toEqual([['Delaware']]);
});
