import { fromCents, toCents } from '@/ui-kit/format';

/** In whole percent. */
export const percentOf = (part: number, total: number): number => Math.round((part / total) * 100);

/** Ten percent of 55.55 is 5.56: the product is taken of whole cents, since 55.55 * 0.1 is less than it reads. */
export const amountFromPercent = (percent: number, total: number): number =>
  fromCents(Math.round((percent * toCents(total)) / 100));
