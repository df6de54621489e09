/*
 * Covers checkbox groups, typing rules, the month picker and the country field by acting as a user
 * and reading what comes out. Fields that belong in a form go through `renderInForm`, and their
 * values are read from the shared `form` ref. The month picker has no form around it: a small
 * owner component keeps its value, and the calls to `onUpdate` are what is checked. The country
 * field gets its answers from an object that the test fills in later.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef, useState } from 'react';
import type { ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { fakeBank } from '@/core/rest/fakeBank.testSupport';
import { CountryField } from './CountryField';
import { CountryFilter } from './CountryFilter';
import type { FormState, FormValues } from './formState';
import { FormContainer } from './FormContainer';
import { MonthPicker } from './MonthPicker';
import { MultiselectCheckboxFieldset } from './MultiselectCheckboxFieldset';
import { RuleTooltipField } from './RuleTooltipField';

const form = createRef<FormState<FormValues>>();
/**
 * The keys of `values` have to match the `name` of the field, or the field starts out empty.
 */
const renderInForm = (values: FormValues, field: ReactNode) =>
  render(
    <FormContainer innerRef={form} initialValues={values} onSubmit={vi.fn()}>
      {field}
    </FormContainer>,
  );

// "Own" is ticked and disabled, so neither direction of the check-all box may touch it.
it('check-all leaves disabled boxes as they are', async () => {
  const items = [
    { label: 'Own', value: 'own', disabled: true, selected: true },
    { label: 'Joint', value: 'joint' },
    { label: 'Savings', value: 'savings' },
  ];
  renderInForm({ accounts: ['own'] }, <MultiselectCheckboxFieldset name="accounts" items={items} selectAllLabel="All" />);
  const all = screen.getByLabelText('All');
  await userEvent.click(all);
  expect(form.current?.values.accounts).toEqual(['own', 'joint', 'savings']);
  await userEvent.click(screen.getByLabelText('Joint'));
  expect((all as HTMLInputElement).checked).toBe(false);
  // The first click ticks "Joint" again, as one open box is enough for check-all to mean "tick".
  // The second unticks both enabled boxes, and "own" remains.
  await userEvent.click(all);
  await userEvent.click(all);
  expect(form.current?.values.accounts).toEqual(['own']);
});

// The form holds the text "7" and the item the number 7. Unticking has to find the entry by the
// same loose match, or it would stay in the list.
it('an id that came as text ticks the box of the same number', async () => {
  const items = [{ label: 'Joint', value: 7 }];
  renderInForm({ accounts: ['7'] }, <MultiselectCheckboxFieldset name="accounts" items={items} />);
  const box = screen.getByLabelText<HTMLInputElement>('Joint');
  expect(box.checked).toBe(true);
  await userEvent.click(box);
  expect(form.current?.values.accounts).toEqual([]);
});

// The rule is the source of a regular expression. The text in front of "One digit" carries the
// state in words, so it doesn't depend on a colour or an icon.
it('typing rules tell whether they are met', async () => {
  const rules = [{ rule: '\\d', text: 'One digit' }];
  renderInForm({ user: 'abc' }, <RuleTooltipField name="user" label="User" inlineView ruleTooltipProps={{ rules }} />);
  expect(screen.getByText('Requirement Not Met, One digit')).toBeTruthy();
  await userEvent.type(screen.getByLabelText('User'), '1');
  expect(screen.getByText('Requirement Met, One digit')).toBeTruthy();
});

// Picking a month is not reported by itself; closing is. The three closings are a click outside
// after "Nov", a click outside after clearing, and Escape.
it('a month picker reports at every close, and null when cleared', async () => {
  const onUpdate = vi.fn();
  function Period() {
    const [month, setMonth] = useState<string | null>('12-2025');
    // The value goes back into the picker, so each reopening starts from what was reported last,
    // null included.
    const update = (value: string | null) => {
      onUpdate(value);
      setMonth(value);
    };
    return <MonthPicker value={month} minYear={2024} maxYear={2026} ariaLabel="From" allowClear onUpdate={update} />;
  }
  render(<Period />);
  const button = screen.getByRole('button', { name: /^From/ });
  expect(button.textContent).toBe('December 2025');
  await userEvent.click(button);
  const months = screen.getByRole('radiogroup', { name: /month/ });
  expect(within(months).getByRole<HTMLInputElement>('radio', { name: 'Dec' }).checked).toBe(true);
  await userEvent.click(within(months).getByRole('radio', { name: 'Nov' }));
  expect(onUpdate).not.toHaveBeenCalled();
  await userEvent.click(document.body);
  expect(onUpdate).toHaveBeenLastCalledWith('11-2025');
  // Also while it is open: what was cleared doesn't come back with the closing.
  await userEvent.click(button);
  await userEvent.click(screen.getByRole('button', { name: 'Clear Month' }));
  await userEvent.click(document.body);
  expect(onUpdate).toHaveBeenLastCalledWith(null);
  // Opened once more with null and left without a pick: the closing reports 11-2025 again.
  await userEvent.click(button);
  await userEvent.keyboard('{Escape}');
  expect(onUpdate).toHaveBeenLastCalledWith('11-2025');
  // Three closings, three calls: clearing and the closing after it count as one.
  expect(onUpdate).toHaveBeenCalledTimes(3);
});

// React logs errors that are thrown while rendering, so the console is silenced to keep the output
// readable. "3-2024" fails for want of the leading zero.
it('a month picker refuses a period or value that makes no sense', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<MonthPicker minYear={2026} maxYear={2025} />)).toThrow('2026 must be less than 2025');
  expect(() => render(<MonthPicker value="3-2024" minYear={2024} maxYear={2025} />)).toThrow(
    '3-2024 must be in MM-YYYY format',
  );
});

it('countries that did not arrive can be asked for again', async () => {
  // Starts without an answer for the countries, so the first request fails and the retry button
  // appears.
  const answers: Record<string, unknown> = {};
  fakeBank(answers);
  renderInForm({}, <CountryField label="Country" filterBy={CountryFilter.IntlWireEnabled} />);
  const retry = await screen.findByRole('button', { name: 'common.loading-failed.btn.retry' });
  // Added to the same object that `fakeBank` was given, so the retry finds it. The country is
  // marked for international wires because the field filters by that.
  answers['GET /v4/countries'] = { countries: [{ name: 'Iceland', alphaTwoCode: 'IS', internationalWireEnabled: true }] };
  await userEvent.click(retry);
  await userEvent.type(screen.getByRole('combobox', { name: 'Country' }), 'ice');
  await userEvent.click(await screen.findByRole('option', { name: 'Iceland' }));
  // The form holds the two-letter code, not the name that was chosen.
  expect(form.current?.values.country).toBe('IS');
  expect(screen.queryByRole('alert')).toBeNull();
});
