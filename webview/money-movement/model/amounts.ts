const shift = (number: number, places: number) => Number(`${number}e${places}`);

// Here a part of a cent counts until the result is rounded. The kit's functions of these names cut it off.
export const toCents = (number: number, digits = 2): number => shift(number, digits);
export const fromCents = (number: number, digits = 2): number => shift(number, -digits);

/** Halves go up, as one reads them: 1.005 gives 1.01. */
export const roundToCents = (number: number): number => fromCents(Math.round(toCents(number)));

/** In whole percent. */
export const percentOf = (part: number, total: number): number => Math.round((part / total) * 100);

/** Ten percent of 55.55 is 5.56: the product is taken of whole cents, since 55.55 * 0.1 is less than it reads. */
export const amountFromPercent = (percent: number, total: number): number =>
  fromCents(Math.round((percent * Math.round(toCents(total))) / 100));

/** An amount that is missing counts as 0. */
export const sumMoney = <Item>(list: readonly Item[], getAmount: (item: Item) => unknown): number =>
  roundToCents(list.reduce((sum, item) => sum + (Number(getAmount(item)) * 100 || 0), 0) / 100);
