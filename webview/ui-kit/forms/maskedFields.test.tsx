/*
 * Types keys into masked inputs, or sends them change events, and compares the text on screen with
 * the value that the owner holds. Most cases go through `renderField`, which mounts one field in a
 * real form and hands its state to the shared `form` ref; `held` then reads the value from there.
 * The amount suites fake the user agent before rendering, because phones and desktops get
 * different masks and the same keys lead to different amounts. The later cases for percents, phone
 * numbers and postal codes set no device of their own.
 */
import { createRef, useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FormContainer } from './FormContainer';
import type { FormState, FormValues } from './formState';
import { MoneyField } from './MoneyField';
import { MoneyInput } from './MoneyInput';
import { PercentField } from './PercentField';
import { PhoneField } from './PhoneField';
import { PostalCodeField } from './PostalCodeField';

const devices = {
  phone: 'Mozilla/5.0 (Linux; Android 15; Pixel 9) AppleWebKit/537.36 Chrome/140.0.0.0 Mobile Safari/537.36',
  desktop: 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 Chrome/140.0.0.0 Safari/537.36',
};

/**
 * Replaces the getter of `navigator.userAgent`, so it has to run before the field is rendered.
 */
const useDevice = (device: keyof typeof devices) =>
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(devices[device]);

/**
 * One ref serves the whole file: a render with `renderField` fills it, and `held` gives undefined
 * while no form is mounted.
 */
const form = createRef<FormState<FormValues>>();
const held = () => form.current?.values.value as unknown;

/**
 * `MoneyField` stands for the shape of the other fields too, so that one helper and one table can
 * take them.
 */
type FieldType = typeof MoneyField;

function renderField(Field: FieldType, value?: unknown) {
  render(
    <FormContainer innerRef={form} initialValues={{ value }} onSubmit={vi.fn()}>
      <Field name="value" label="Value" />
    </FormContainer>,
  );
  return screen.getByRole<HTMLInputElement>('textbox');
}

/** Keys, the text after the last of them, and the value the form holds. */
type TypingCase = [keys: string, shown: string, value: unknown];

describe('an amount on a phone', () => {
  beforeEach(() => void useDevice('phone'));

  // Each digit joins at the end and the rest moves up: "$0.12" and a 3 give the digits 0123, which
  // is 123 cents or "$1.23". Backspace takes the last digit off again, so "$1,234.5" is read as
  // 12345 cents.
  it('fills from the cents up, one digit at a time', async () => {
    const input = renderField(MoneyField);
    const shown: string[] = [];
    for (const key of ['1', '2', '3', '4', '5', '6', '{Backspace}', '{Backspace}']) {
      await userEvent.type(input, key);
      shown.push(input.value);
    }
    expect(shown).toEqual(['$0.01', '$0.12', '$1.23', '$12.34', '$123.45', '$1,234.56', '$123.45', '$12.34']);
    expect(held()).toBe(12.34);
  });

  // A typed zero is an amount and is held as 0, whereas an emptied field holds null. Backspace
  // turns both "$0.05" and "$0.00" into "$0.0", which the mask reads as empty. Of the twelve nines
  // the last is refused: eleven make 999,999,999.99, the highest amount allowed.
  it.each<TypingCase>([
    ['0', '$0.00', 0],
    ['00', '$0.00', 0],
    ['5', '$0.05', 0.05],
    ['5{Backspace}', '', null],
    ['0{Backspace}', '', null],
    ['9'.repeat(12), '$999,999,999.99', 999999999.99],
  ])('%s', async (keys, shown, value) => {
    const input = renderField(MoneyField);
    await userEvent.type(input, keys);
    expect([input.value, held()]).toEqual([shown, value]);
  });

  // The change event alone carries the new text. The digits of "$1.203" are 1203, so the amount
  // becomes 12.03.
  it('needs no key events, which some keyboards do not send', () => {
    const input = renderField(MoneyField, 1.2);
    expect(input.value).toBe('$1.20');
    fireEvent.change(input, { target: { value: '$1.203' } });
    expect([input.value, held()]).toEqual(['$12.03', 12.03]);
  });
});

describe('an amount on a desktop', () => {
  beforeEach(() => void useDevice('desktop'));

  // The mask settles what a point or comma meant by what follows. In "1.234,50" the 4 is hidden as
  // a third decimal but remembered, and the comma then turns 1.23 and 4 into 1234 before the
  // cents. In "1.2345,6" two digits were dropped, so the comma is not taken and "$1.23" stays.
  // Backspace forgets the dropped digit, which is why "1.234{Backspace},5" ends at 1.25. With
  // "1,250" the third digit shows that the comma stood between thousands.
  it.each<TypingCase>([
    ['1234.567', '$1,234.56', 1234.56],
    ['1.234,50', '$1,234.50', 1234.5],
    ['1.234.567,8', '$1,234,567.8', 1234567.8],
    ['1.2345,6', '$1.23', 1.23],
    ['1.234{Backspace},5', '$1.25', 1.25],
    ['.50', '$.50', 0.5],
    ['12.', '$12.', 12],
    ['0', '$0', 0],
    ['12,50', '$12.50', 12.5],
    ['1,250,000.5', '$1,250,000.5', 1250000.5],
    ['1.25,50', '$1.25', 1.25],
    ['12{Backspace}{Backspace}', '', null],
  ])('%s', async (keys, shown, value) => {
    const input = renderField(MoneyField);
    await userEvent.type(input, keys);
    expect([input.value, held()]).toEqual([shown, value]);
  });

  // Leaving the field fills up the text from "$12.5" to "$12.50"; the held number stays the same.
  it('shows the whole amount once the user has left', async () => {
    const input = renderField(MoneyField);
    await userEvent.type(input, '12.5');
    await userEvent.tab();
    expect([input.value, held()]).toEqual(['$12.50', 12.5]);
  });

  // The second argument of `onUpdate` is false while typing and true once the input is left, which
  // tells the owner when to save.
  it('without a form, tells when to save, and takes what its owner makes of it', async () => {
    const onUpdate = vi.fn();
    function Row() {
      const [amount, setAmount] = useState('10');
      return (
        <>
          <MoneyInput
            value={amount}
            onUpdate={(value, left) => {
              onUpdate(value, left);
              // The amount goes back in as text, "7.5" for 7.5, and a missing amount as an empty
              // text.
              setAmount(String(value ?? ''));
            }}
          />
          <button onClick={() => setAmount('')}>Reset</button>
        </>
      );
    }
    render(<Row />);
    const input = screen.getByRole<HTMLInputElement>('textbox');
    expect(input.value).toBe('$10.00');
    await userEvent.clear(input);
    await userEvent.type(input, '7.5');
    expect(onUpdate).toHaveBeenLastCalledWith(7.5, false);
    await userEvent.tab();
    expect(onUpdate).toHaveBeenLastCalledWith(7.5, true);
    // Counted after leaving the input, so that the Reset click shows that a value set from outside
    // empties the input without being reported as an edit.
    const calls = onUpdate.mock.calls.length;
    await userEvent.click(screen.getByRole('button'));
    expect(input.value).toBe('');
    expect(onUpdate).toHaveBeenCalledTimes(calls);
  });
});

// Both masks must come to the same results here, so the whole suite runs once per device.
describe.each(Object.keys(devices) as (keyof typeof devices)[])('an amount that may be below zero, on a %s', (device) => {
  // Adds `signed` up front, since `renderField` passes a name and a label and nothing else.
  const SignedField: FieldType = (props) => <MoneyField {...props} signed />;
  beforeEach(() => void useDevice(device));

  it('stays below zero when it is only looked at', async () => {
    const input = renderField(SignedField, -500);
    await userEvent.click(input);
    await userEvent.tab();
    expect([input.value, held()]).toEqual(['-$500.00', -500]);
  });

  // Keyboards put in what they have heard, or copied, without a paste.
  it.each([
    ['5', '50', 50],
    ['12.50', '50', 50],
    ['1', '12,5', 12.5],
    ['1', '−1250.00', -1250],
    ['1', '(1,250.00)', -1250],
    ['1', '1’250.00', 1250],
    ['1', '1234567890', 1],
  ])('holding %s, takes %s as a whole', (before, put, value) => {
    const input = renderField(SignedField, Number(before));
    // The new text comes without the "$" that stood there, so it counts as a replacement: "50"
    // over "$12.50" is 50 dollars, not 50 cents or more digits for the old amount. 1234567890 lies
    // above the highest amount, so it is refused and the 1 stays.
    fireEvent.change(input, { target: { value: put } });
    expect(held()).toBe(value);
  });

  // The cents are typed out so that both masks agree: "1.00" is 100 cents on a phone and one
  // dollar on a desktop. A minus without a digit shows, but is no amount yet, so the form holds
  // undefined.
  it.each<TypingCase>([
    ['-1250.00', '-$1,250.00', -1250],
    ['-', '-', undefined],
    ['1.00', '$1.00', 1],
  ])('%s', async (keys, shown, value) => {
    const input = renderField(SignedField);
    await userEvent.type(input, keys);
    expect([input.value, held()]).toEqual([shown, value]);
  });
});

// Percents take three digits at most, so the 9 of "1509" is refused, and digits behind a point are
// ignored. In "12,5{Backspace}3" the screen shows "12%" when Backspace comes, so it removes the 2
// and the 3 makes 13. An emptied percent is held as an empty text, unlike an amount, which becomes
// null. Phone numbers and postal codes are held as bare digits, without the signs that the mask
// draws.
it.each<[string, FieldType, ...TypingCase]>([
  ['percent', PercentField, '1509', '150%', 150],
  ['percent', PercentField, '15{Backspace}{Backspace}', '', ''],
  ['percent', PercentField, '4.5', '4%', 4],
  ['percent', PercentField, '12,5{Backspace}3', '13%', 13],
  ['percent', PercentField, '.5', '0%', 0],
  ['phone', PhoneField, '5551234567', '(555) 123-4567', '5551234567'],
  ['phone', PhoneField, '55512{Backspace}', '(555) 1', '5551'],
  ['postal code', PostalCodeField, '021101234', '02110-1234', '021101234'],
  ['postal code', PostalCodeField, '02110', '02110', '02110'],
])('%s', async (_name, Field, keys, shown, value) => {
  const input = renderField(Field);
  await userEvent.type(input, keys);
  expect([input.value, held()]).toEqual([shown, value]);
});

// Without a change event the mask takes off just the percent sign, so 33.5 isn't cut down to whole
// percents by a visit.
it('a finer share that the bank holds stays when somebody only tabs past', async () => {
  const input = renderField(PercentField, 33.5);
  await userEvent.click(input);
  await userEvent.tab();
  expect([input.value, held()]).toEqual(['33.5%', 33.5]);
});

// A foreign number is passed through as long as nothing was typed. An edit goes the other way,
// where ten digits at most are kept, so the field is cleared first.
it('a number abroad stands as the bank holds it, until another one is typed', async () => {
  const input = renderField(PhoneField, '+44 20 7946 0958');
  await userEvent.click(input);
  await userEvent.tab();
  expect([input.value, held()]).toEqual(['+44 20 7946 0958', '+44 20 7946 0958']);
  await userEvent.clear(input);
  await userEvent.type(input, '5551234567');
  expect([input.value, held()]).toEqual(['(555) 123-4567', '5551234567']);
});

// The text has eleven digits, 15551234567. Since that is more than ten, the leading 1 is dropped.
it('a phone number filled in by the browser loses its country code', () => {
  const input = renderField(PhoneField);
  fireEvent.change(input, { target: { value: '+1 555 123 4567' } });
  expect([input.value, held()]).toEqual(['(555) 123-4567', '5551234567']);
});
