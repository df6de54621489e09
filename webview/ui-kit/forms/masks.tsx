import type { ClipboardEvent, ComponentType, FocusEvent } from 'react';
import { useRef } from 'react';
import { NumberFormatBase, useNumericFormat } from 'react-number-format';
import type { ChangeMeta } from 'react-number-format';
import { digitsOf, formatCurrency, isPhoneAbroad, readAmount, truncateToCents } from '@/ui-kit/format';
import { typeInto } from './typeInto';

/** Whatever the input takes, and what the number-format library asks for. */
type MaskProps = Record<string, any>;

/** Draws the input of a `MaskedInput` and turns what is typed into the text to show. */
export type Mask = ComponentType<MaskProps>;

/** Pasted text takes the place of what stands there, once `read` has made of it what a user would type. */
const pasteAs = (read: (text: string) => string) => (event: ClipboardEvent<HTMLInputElement>) => {
  const entry = read(event.clipboardData.getData('text'));
  if (!entry) return;
  event.preventDefault();
  typeInto(event.currentTarget, entry);
};

const MAX_AMOUNT = 999_999_999.99;
const isPossibleAmount = (amount: number) => Math.abs(amount) <= MAX_AMOUNT;

/** "1234.50" for what was written elsewhere, whichever signs stand around and between its digits. */
const readWhole = (text: string) => {
  const amount = readAmount(text);
  return amount === undefined ? '' : truncateToCents(amount).toFixed(2);
};

/** What came in at once: pasted, spoken, or chosen on the keyboard. Unlike typed digits it is an amount of its own. */
function findWhole(text: string, change?: ChangeMeta): string {
  if (!change) return '';
  const isReplaced = change.lastValue.includes('$') && !text.includes('$');
  const put = isReplaced ? text : text.slice(change.to.start, change.to.end);
  return put.length > 1 ? readWhole(put) : '';
}

/** "$0.0" is what a deletion leaves of "$0.01" and "$0.00": the user empties the field. */
const centDigits = (text: string, change?: ChangeMeta) =>
  digitsOf(findWhole(text, change)) || (text.endsWith('$0.0') ? '' : digitsOf(text));

const formatCents = (digits: string): string => (digits ? formatCurrency(Number(digits) / 100) : '');

/** A minus may be typed anywhere; a second one takes the first back. */
const signOf = (text: string) => (text.split('-').length % 2 ? '' : '-');
const signedCentDigits = (text: string, change?: ChangeMeta) =>
  signOf(findWhole(text, change) || text) + centDigits(text, change);
const formatSignedCents = (entry: string) => signOf(entry) + formatCents(digitsOf(entry));

/** New digits always join at the end. */
const onlyAtEnd = (text: string) => Array.from({ length: text.length + 1 }, (_, index) => index === text.length);

/** Phones and tablets: the digits fill the amount from the cents up, no point needs to be typed. */
export function CentsMask({ signed, ...props }: MaskProps) {
  return (
    <NumberFormatBase
      {...props}
      format={signed ? formatSignedCents : formatCents}
      removeFormatting={signed ? signedCentDigits : centDigits}
      getCaretBoundary={onlyAtEnd}
      onPaste={pasteAs(readWhole)}
      isAllowed={({ floatValue = 0 }) => isPossibleAmount(floatValue / 100)}
    />
  );
}

/** The amount is typed with a point, or a comma, before its cents. */
export function DollarMask({ signed = false, ...props }: MaskProps) {
  const hasTypedComma = useRef(false);
  /** Digits behind the cents, which don't show. */
  const dropped = useRef('');
  const mask = useNumericFormat({
    ...props,
    prefix: '$',
    thousandSeparator: ',',
    allowedDecimalSeparators: ['.', ','],
    decimalScale: 2,
    allowNegative: signed,
    onPaste: pasteAs(readWhole),
    isAllowed: ({ floatValue = 0 }) => isPossibleAmount(floatValue),
    onBlur(event: FocusEvent<HTMLInputElement>) {
      hasTypedComma.current = false;
      dropped.current = '';
      props.onBlur?.(event);
    },
  });
  return (
    <NumberFormatBase
      {...mask}
      removeFormatting={(text: string, change?: ChangeMeta) => {
        const whole = findWhole(text, change);
        if (whole) return signed ? whole : whole.replace('-', '');
        const typed = change && text.slice(change.to.start, change.to.end);
        const isAtEnd = text === `${change?.lastValue}${typed}`;
        const third = dropped.current;
        if (change) dropped.current = '';
        // Who goes on after exactly three digits has written the point between thousands: "1.234,50".
        if (isAtEnd && third.length === 1 && (typed === '.' || typed === ',')) {
          return `${signed ? signOf(text) : ''}${digitsOf(text)}${third}.`;
        }
        // A second point or comma is not taken.
        const isPoint = typed === ',' && !change?.lastValue.includes('.');
        if (typed) hasTypedComma.current = isPoint || (typed !== '.' && hasTypedComma.current);
        // With a third digit behind it, the comma was one between thousands.
        const hasThirdDigit = /\.\d{3}$/.test(text);
        const isThousands = typed && hasTypedComma.current && hasThirdDigit;
        if (typed && isAtEnd && hasThirdDigit && !isThousands) dropped.current = third + typed;
        return mask.removeFormatting!(isThousands ? text.replace('.', '') : text, change);
      }}
    />
  );
}

/** The number behind "33%". */
export const readPercent = (text: string) => (text === '' ? undefined : Number.parseFloat(text));

/** Whole percents are typed; what comes behind a point doesn't count. A share that the bank holds may be finer. */
export function PercentMask(props: MaskProps) {
  const hasTypedPoint = useRef(false);
  return (
    <NumberFormatBase
      {...props}
      format={(percents: string) => percents && `${percents}%`}
      removeFormatting={(text: string, change?: ChangeMeta) => {
        if (!change) return text.replace('%', '');
        const typed = text.slice(change.to.start, change.to.end);
        const isFraction = hasTypedPoint.current && /^\d+$/.test(typed);
        const isPoint = /[.,]/.test(typed);
        hasTypedPoint.current = isFraction || isPoint;
        return digitsOf((isFraction ? change.lastValue : text).split(/[.,]/)[0]!) || (isPoint ? '0' : '');
      }}
      isAllowed={({ value }) => digitsOf(value).length <= 3}
      onBlur={(event: FocusEvent<HTMLInputElement>) => {
        hasTypedPoint.current = false;
        props.onBlur?.(event);
      }}
    />
  );
}

/** Address books and autofill write the country code in front. */
function phoneDigits(text: string, change?: ChangeMeta): string {
  if (!change && isPhoneAbroad(text)) return text;
  const digits = digitsOf(text);
  return (digits.length > 10 ? digits.replace(/^1/, '') : digits).slice(0, 10);
}

function formatPhoneEntry(digits: string): string {
  if (isPhoneAbroad(digits)) return digits;
  if (digits.length > 6) return `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`;
  return digits.length > 3 ? `(${digits.slice(0, 3)}) ${digits.slice(3)}` : digits;
}

export function PhoneMask(props: MaskProps) {
  return <NumberFormatBase {...props} format={formatPhoneEntry} removeFormatting={phoneDigits} />;
}

const formatPostalEntry = (digits: string) =>
  digits.length > 5 ? `${digits.slice(0, 5)}-${digits.slice(5, 9)}` : digits;

export function PostalCodeMask(props: MaskProps) {
  return <NumberFormatBase {...props} format={formatPostalEntry} removeFormatting={digitsOf} />;
}

/** "12312026" becomes 12/31/2026: each slash appears with the digit after it. */
const formatTypedDate = (digits: string) =>
  [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/');

/** Who types the slashes may leave out zeroes: "1/5/2026". */
const typedDateDigits = (text: string) => digitsOf(text.replace(/\b\d(?=\/$)/, '0$&'));

function pastedDate(text: string): string {
  const [, isoYear, isoMonth, isoDay] = /^\s*(\d{4})-(\d\d)-(\d\d)/.exec(text) ?? [];
  if (isoYear) return `${isoMonth}${isoDay}${isoYear}`;
  const [, month, day, year] = /^\s*(\d{1,2})[/.-](\d{1,2})[/.-](\d{4})\s*$/.exec(text) ?? [];
  return month && day && year ? month.padStart(2, '0') + day.padStart(2, '0') + year : '';
}

export function DateMask(props: MaskProps) {
  return (
    <NumberFormatBase
      {...props}
      format={formatTypedDate}
      removeFormatting={typedDateDigits}
      onPaste={pasteAs(pastedDate)}
    />
  );
}
