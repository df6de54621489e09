import { SplitType } from '@/api/money-movement-values';
import { amountFromPercent, percentOf } from '../../model/amounts';

export interface SplitValues {
  /** What goes to the payee's second account. */
  secondarySplitAmount?: number;
  /** The same in whole percent. */
  splitPercent?: number;
  splitType?: SplitType;
}

/** Of the second account's amount and percentage one is typed, and the other follows it and the total. */
export function settleSplit<Item extends SplitValues & { amount?: number }>(item: Item): Item {
  const { amount = 0, secondarySplitAmount, splitPercent, splitType } = item;
  if (splitType === SplitType.Percent) {
    return { ...item, secondarySplitAmount: splitPercent === undefined ? undefined : amountFromPercent(splitPercent, amount) };
  }
  return { ...item, splitPercent: amount && secondarySplitAmount ? percentOf(secondarySplitAmount, amount) : undefined };
}
