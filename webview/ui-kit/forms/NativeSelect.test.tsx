/*
 * Renders `NativeSelect` in a simulated page and drives it as a user would, checking the visible
 * options, the reported option and the state after a new value arrives.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { NativeSelect } from './NativeSelect';

/**
 * Kinds are interleaved and one is empty, so that grouping and sorting both change the order.
 */
const accounts = [
  { id: 12, name: 'Savings', kind: 'Mine' },
  { id: 3, name: 'Rent', kind: 'Theirs' },
  { id: 4, name: 'Checking', kind: 'Mine' },
  { id: 5, name: 'Cash', kind: '' },
];

it('groups the options, shows the placeholder until one is chosen, and reports the option', async () => {
  const onChange = vi.fn();
  const common = { label: 'Account', placeholder: 'Choose', options: accounts, onChange, sortGroups: true } as const;
  const { rerender } = render(
    <NativeSelect {...common} optionLabel="name" fieldValue="id" groupBy="kind" value={null} />,
  );
  const select = screen.getByRole<HTMLSelectElement>('combobox', { name: 'Account' });
  // Cash has no kind and comes first, outside the groups; within Mine, Savings stays before
  // Checking as in the data.
  expect([...select.options].map(({ text }) => text)).toEqual(['Choose', 'Cash', 'Savings', 'Checking', 'Rent']);
  expect(
    within(select)
      .getAllByRole('group')
      .map((group) => group.getAttribute('label')),
  ).toEqual(['Mine', 'Theirs']);

  await userEvent.selectOptions(select, '4');
  // The page value is the text '4', yet the caller gets the whole account, and exactly once.
  expect(onChange.mock.calls).toEqual([[accounts[2]]]);

  // The spread creates a new object, so the selection has to be recognised without object
  // identity.
  rerender(<NativeSelect {...common} optionLabel="name" fieldValue="id" groupBy="kind" value={{ ...accounts[2]! }} />);
  expect(select.dataset.fieldvalue).toBe('4');
  expect([...select.options].some(({ text }) => text === 'Choose')).toBe(false);
});

// Neither `placeholder` nor `fieldValue` is given here, so the empty entry and the page values
// must come about without them.
it('shows nothing as long as nothing is chosen, so that the first option can be', async () => {
  const onChange = vi.fn();
  render(<NativeSelect label="Account" options={accounts} optionLabel="name" value={null} onChange={onChange} />);
  const select = screen.getByRole<HTMLSelectElement>('combobox');
  expect(select.selectedOptions[0]?.text).toBe('');
  await userEvent.selectOptions(select, 'Savings');
  expect(onChange).toHaveBeenCalledWith(accounts[0]);
});
