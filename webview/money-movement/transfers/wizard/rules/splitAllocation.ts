/*
 * Keeps the two ways of stating a split in step, with `splitType` naming the one that leads. For a
 * total of 200, 25 percent gives 50, and an amount of 20 gives 10 percent.
 */
import type { RecipientProvider } from '@/api/money-movement';
import { SplitType } from '@/api/money-movement-values';
import { amountFromPercent, percentOf } from '../../../model/amounts';
import type { TransferFormValues } from '../../../model/transferValues';

type SplitValues = Pick<TransferFormValues, 'splitType' | 'splitAmount' | 'splitPercent'>;

/**
 * A type without a share, or with a share of 0, is no split.
 */
export const hasSplit = (provider?: RecipientProvider): boolean =>
  Boolean(provider?.splitType && (provider.splitAmount || provider.splitPercent));

/** Amount and percentage of the second account tell the same: the one that is not typed follows. */
export function settleSplitAllocation({ splitType = SplitType.Amount, ...split }: SplitValues, total: number): SplitValues {
  // Also catches NaN; both values stay as they are until there is a total.
  if (!(total > 0)) return { splitType, ...split };
  const { splitAmount, splitPercent } = split;
  return splitType === SplitType.Percent
    ? { splitType, splitPercent, splitAmount: amountFromPercent(Number(splitPercent) || 0, total) }
    : { splitType, splitAmount, splitPercent: percentOf(Number(splitAmount) || 0, total) };
}
