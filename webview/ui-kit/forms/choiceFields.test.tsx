/*
 * Renders choice fields in a real form and compares three things: the text on screen, what the
 * callbacks receive and what a submit sends. The shared cases run for both entries of one table,
 * whose functions hide how a select and a combobox differ in drawing and choosing. Two single
 * cases at the end cover clearing a select and typing into a number field.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { ComboboxField } from './ComboboxField';
import { Form } from './Form';
import { FormContainer } from './FormContainer';
import { NumberField } from './NumberField';
import { SelectField } from './SelectField';

const accounts = [
  { id: 5, name: 'Savings' },
  { id: 7, name: 'Checking' },
];

/** Draws the field in a form and gives back what the form would send. */
function setUp(initial: unknown, field: React.ReactNode) {
  const onSubmit = vi.fn();
  render(
    <FormContainer initialValues={{ account: initial }} onSubmit={onSubmit}>
      <Form>
        {field}
        <button type="submit">Send</button>
      </Form>
    </FormContainer>,
  );
  const user = userEvent.setup();
  // Resolves to the `account` value of the latest submit, or to undefined if `onSubmit` was never
  // called, so a blocked submit fails the comparison that follows.
  const submit = async () => {
    await user.click(screen.getByRole('button', { name: 'Send' }));
    return onSubmit.mock.lastCall?.[0].account;
  };
  return { user, submit };
}

const common = { name: 'account', label: 'Account', options: accounts, optionLabel: 'name' as const };

/**
 * A select shows its choice as the text of a button, a combobox as the value of its input; `text`
 * and `choose` let one test body serve both.
 */
const fields = [
  {
    kind: 'SelectField',
    draw: (props: object) => <SelectField {...common} {...props} />,
    text: () => screen.getByRole('button', { name: /Account/ }).textContent,
    choose: async (user: ReturnType<typeof userEvent.setup>, name: string) => {
      await user.click(screen.getByRole('button', { name: /Account/ }));
      await user.click(screen.getByRole('option', { name }));
    },
  },
  {
    kind: 'ComboboxField',
    draw: (props: object) => <ComboboxField {...common} {...props} />,
    text: () => screen.getByRole<HTMLInputElement>('combobox').value,
    choose: async (user: ReturnType<typeof userEvent.setup>, name: string) => {
      await user.click(screen.getByRole('combobox'));
      await user.click(screen.getByRole('option', { name }));
    },
  },
];

it.each(fields)('$kind keeps the field value in the form and hands out the option', async ({ draw, text, choose }) => {
  const onChange = vi.fn();
  // The text '5' has to find the option whose id is the number 5. After the choice the form holds
  // the id 7, while `onChange` gets the whole account once.
  const { user, submit } = setUp('5', draw({ fieldValue: 'id', onChange }));
  expect(text()).toBe('Savings');
  await choose(user, 'Checking');
  expect(onChange.mock.calls).toEqual([[accounts[1]]]);
  expect(await submit()).toBe(7);
});

it.each(fields)('$kind without a field value keeps the option itself', async ({ draw, text, choose }) => {
  // The initial value is a copy, so the field must recognise the option without relying on object
  // identity. The later `toBe` does ask for the very object from `accounts`.
  const { user, submit } = setUp({ ...accounts[0] }, draw({}));
  expect(text()).toBe('Savings');
  await choose(user, 'Checking');
  expect(await submit()).toBe(accounts[1]);
});

it.each(fields)('$kind keeps the old choice until and unless a change is allowed', async ({ draw, text, choose }) => {
  // Both functions do nothing until `beforeChange` runs; each call then replaces them with the
  // pair that settles its own promise. The second choice below is therefore answered separately
  // from the first.
  let answer: { allow(): void; refuse(): void } = { allow: () => undefined, refuse: () => undefined };
  const beforeChange = vi.fn(
    () => new Promise<void>((resolve, reject) => (answer = { allow: resolve, refuse: () => reject(new Error('no')) })),
  );
  const { user, submit } = setUp(5, draw({ fieldValue: 'id', beforeChange }));
  await choose(user, 'Checking');
  expect(beforeChange).toHaveBeenCalledWith(accounts[1]);
  expect(text()).toBe('Savings');
  await act(async () => answer.refuse());
  expect(text()).toBe('Savings');
  expect(await submit()).toBe(5);

  await choose(user, 'Checking');
  await act(async () => answer.allow());
  expect(text()).toBe('Checking');
  expect(await submit()).toBe(7);
});

it('stores an empty text when a choice is cleared', async () => {
  const { user, submit } = setUp(5, <SelectField {...common} fieldValue="id" allowClear />);
  await user.click(screen.getByRole('button', { name: 'Clear Selection' }));
  // The button is gone; the keyboard goes on from the field.
  expect(document.activeElement?.classList).toContain('select-btn');
  expect(await submit()).toBe('');
});

it('a number field takes digits alone and keeps leading zeroes', async () => {
  const { user, submit } = setUp('', <NumberField name="account" label="Check number" />);
  // The letter and the hyphen are dropped, which leaves 0, 0, 4, 2. The value stays a text, since
  // a number would turn '0042' into 42.
  await user.type(screen.getByLabelText('Check number'), '00a4-2');
  expect(await submit()).toBe('0042');
});
