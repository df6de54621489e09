import type { ZelleRecipient } from '@/api/zelle';
import { formatCurrency, fromCents, subtractAmounts, sumAmounts, toCents } from '@/ui-kit/format';
import type { ZelleShare, ZelleWorksheet } from '../state/records';
import { validationTexts } from '../texts/amountTexts';
import { splitReviewTexts as texts } from '../texts/splitTexts';
import { say } from '../texts/zelleText';

/** Stands for the customer among the shares. */
const OWN_SHARE_ID = 'own-share';

export const isOwnShare = ({ recipient }: Pick<ZelleShare, 'recipient'>): boolean => recipient.id === OWN_SHARE_ID;

/** Whole cents that add up to the amount; the first parts have the odd ones. */
function divideAmount(count: number, amount: number): string[] {
  const cents = toCents(amount);
  const part = Math.floor(cents / count);
  return Array.from({ length: count }, (_, index) => fromCents(part + (index < cents - part * count ? 1 : 0)).toFixed(2));
}

/** Equal shares, the customer's own first. */
export function createShares({ recipients, amount }: Pick<ZelleWorksheet, 'recipients' | 'amount'>): ZelleShare[] {
  const everybody: (ZelleRecipient | { id: string })[] = [{ id: OWN_SHARE_ID }, ...recipients];
  const parts = divideAmount(everybody.length, Number(amount));
  return everybody.map((recipient, index) => ({ recipient, amount: { amount: parts[index]! } }));
}

const isFixed = ({ amount: { amount, userAdjusted } }: ZelleShare) => Boolean(userAdjusted) && Number(amount) !== 0;

const centsOf = ({ amount }: ZelleShare): number => toCents(Number(amount.amount));
const formatCents = (cents: number): string => formatCurrency(fromCents(cents));

/**
 * Divides what the typed shares leave among the others; the words for why that can't be, where everything wouldn't be
 * somebody's, or nobody could be asked for so little. The share with `typedId` is being typed.
 */
export function divideRest(shares: ZelleShare[], total: number, minimum: number, typedId: string): ZelleShare[] | string {
  // Nobody asks the customer.
  const leastOf = (share: ZelleShare) => (isOwnShare(share) ? 1 : Math.max(1, toCents(minimum)));
  const fixed = shares.filter(isFixed);
  const open = shares.filter((share) => !isFixed(share));
  if (fixed.some((share) => centsOf(share) < leastOf(share))) return say(texts.tooSmall, { minimum: formatCurrency(minimum) });
  const rest = subtractAmounts(total, sumAmounts(fixed.map(({ amount }) => Number(amount.amount))));
  if (!open.length && rest > 0) return say(texts.left, { rest: formatCurrency(rest) });

  const missing = open.length * Math.max(0, ...open.map(leastOf)) - toCents(rest);
  if (missing <= 0) {
    const parts = divideAmount(open.length, rest);
    return shares.map((share) => (isFixed(share) ? share : { ...share, amount: { amount: parts.shift()! } }));
  }
  const typed = shares.find(({ recipient }) => recipient.id === typedId)!;
  const largest = centsOf(typed) - missing;
  if (largest < leastOf(typed)) return say(texts.refused);
  return say(validationTexts.range, { minimum: formatCents(leastOf(typed)), maximum: formatCents(largest) });
}

/** What is typed into one share; the others stay. */
export const typeShare = (shares: ZelleShare[], id: string, amount: string): ZelleShare[] =>
  shares.map((share) =>
    share.recipient.id === id ? { ...share, amount: { amount, userAdjusted: true } } : share,
  );
