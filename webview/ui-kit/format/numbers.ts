import { truncateDecimals } from './money';

/** Class names, separated by blanks, that mark a value or its sign. With any of them the result is a `span` element. */
export interface SignClasses {
  wrapAll?: string;
  wrapPositive?: string;
  wrapNegative?: string;
}

type Value = number | string | null | undefined;

function addSignClasses(text: string, value: number, { wrapAll = '', wrapPositive = '', wrapNegative = '' }: SignClasses) {
  const classes = `${wrapAll} ${value < 0 ? wrapNegative : wrapPositive}`.split(/\s+/).filter(Boolean);
  return classes.length > 0 ? `<span class="${classes.join(' ')}">${text}</span>` : text;
}

/** Undefined for everything that is no number, the empty text included. */
function readNumber(value: Value, removeCommas = false): number | undefined {
  if (typeof value !== 'string') return typeof value === 'number' && !Number.isNaN(value) ? value : undefined;
  const number = value.trim() === '' ? NaN : Number(removeCommas ? value.replaceAll(',', '') : value);
  return Number.isNaN(number) ? undefined : number;
}

/** No minus before an amount that shows as zero. */
const signOf = (number: number, digits: string): string => (number < 0 && /[1-9]/.test(digits) ? '-' : '');

export interface NumberOptions extends SignClasses {
  decimalPlaces?: number;
  orderSeparator?: string;
}

export function formatNumber(value: Value, { decimalPlaces = 2, orderSeparator = ',', ...classes }: NumberOptions = {}): string {
  const number = readNumber(value);
  if (number === undefined) return '';
  const [whole = '', decimals] = Math.abs(number).toFixed(decimalPlaces).split('.');
  const digits = whole.replace(/\B(?=(\d{3})+$)/g, orderSeparator) + (decimals ? `.${decimals}` : '');
  return addSignClasses(signOf(number, digits) + digits, number, classes);
}

export interface CurrencyOptions extends SignClasses {
  symbol?: string;
  decimalPlaces?: number;
}

/** "$1,234.56"; fractions of a cent are cut. Without decimals the whole dollars are rounded. */
export function formatCurrency(value: Value, { symbol, decimalPlaces, ...classes }: CurrencyOptions = {}): string {
  const number = readNumber(value, true);
  if (number === undefined) return '';
  const amount = truncateDecimals(number);
  const digits = formatNumber(Math.abs(amount), { decimalPlaces });
  return addSignClasses(signOf(amount, digits) + (symbol || '$') + digits, amount, classes);
}

export interface LocaleNumberOptions extends SignClasses {
  locale?: string;
  decimalPlaces?: number;
}

export function formatDecimal(
  value: Value,
  { locale = 'en-US', decimalPlaces = 2, ...classes }: LocaleNumberOptions = {},
): string {
  const number = readNumber(value);
  if (number === undefined) return '';
  const text = number.toLocaleString(locale, {
    minimumFractionDigits: decimalPlaces,
    maximumFractionDigits: decimalPlaces,
    signDisplay: 'negative',
  });
  return addSignClasses(text, number, classes);
}
