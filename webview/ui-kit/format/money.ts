type Amount = number | null | undefined;

// Fifteen digits are all that a number holds exactly: beyond them 0.1 + 0.7 is not 0.8.
let exactDigits: Intl.NumberFormat | undefined;

/** Made when the first amount shows: it takes a slow phone a sixth of a second, and the sign-in has none. */
const getExactDigits = () =>
  (exactDigits ??= new Intl.NumberFormat('en-US', { maximumSignificantDigits: 15, useGrouping: false }));

/** The value with the digits after `places` decimals cut off, never rounded: 1.999 gives 1.99. */
export function truncateDecimals(value: number | string = 0, places = 2): number {
  const [whole = '', decimals = ''] = getExactDigits().format(Number(value)).split('.');
  // Adding 0 turns a minus zero into a plain one.
  return Number(`${whole}.${decimals.slice(0, places)}`) + 0;
}

/** To the nearest cent, once at the end of a calculation with fractions of one: 149.544 gives 149.54. */
export const roundToCents = (amount: number): number => fromCents(Math.round(Number((amount * 100).toFixed(6)))) + 0;

export const truncateToCents = (amount: number | string): number => truncateDecimals(amount, 2);

/** Whole cents: sums and comparisons of these are exact. */
export const toCents = (amount: Amount): number => Math.round(truncateToCents(amount ?? 0) * 100);

export const fromCents = (cents: number): number => cents / 100;

/** Fractions of a cent are added, too, and cut only where the sum shows. */
export function sumAmounts(amounts: readonly Amount[]): number {
  const cents = amounts.reduce<number>((sum, amount) => sum + Number(amount ?? 0) * 100, 0);
  const whole = Math.round(cents);
  // Whole cents whose floats add up to a hair more or less stay whole.
  return fromCents(Math.abs(cents - whole) < 0.0001 ? whole : cents) + 0;
}

export const sumMoney = <Item>(list: readonly Item[], getAmount: (item: Item) => Amount): number =>
  sumAmounts(list.map(getAmount));

export const subtractAmounts = (from: Amount, ...amounts: Amount[]): number =>
  fromCents(amounts.reduce<number>((rest, amount) => rest - toCents(amount), toCents(from)));
