import type { ZelleRecipient } from '@/api/zelle';
import { formatCurrencyIntl, fromCents, subtractAmounts, sumAmounts, toCents } from '@/ui-kit/format';
import type { ZelleShare, ZelleWorksheet } from '../state/records';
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

/**
 * Divides what the typed shares leave among the others; the words for why that can't be, where everything wouldn't be
 * somebody's, or nobody could be asked for so little.
 */
export function divideRest(shares: ZelleShare[], total: number, minimum: number): ZelleShare[] | string {
  const isTooSmall = (share: ZelleShare) => !isOwnShare(share) && toCents(Number(share.amount.amount)) < toCents(minimum);
  const fixed = shares.filter(isFixed);
  if (fixed.some(isTooSmall)) return say(texts.tooSmall, { minimum: formatCurrencyIntl(minimum) });
  const openCount = shares.length - fixed.length;
  const rest = subtractAmounts(total, sumAmounts(fixed.map(({ amount }) => Number(amount.amount))));
  if (!openCount && rest > 0) return say(texts.left, { rest: formatCurrencyIntl(rest) });
  const parts = divideAmount(openCount, rest);
  const divided = shares.map((share) => (isFixed(share) ? share : { ...share, amount: { amount: parts.shift()! } }));
  return rest < 0 || toCents(rest) < openCount || divided.some(isTooSmall) ? say(texts.refused) : divided;
}

/** What is typed into one share; the others stay. */
export const typeShare = (shares: ZelleShare[], id: string, amount: string): ZelleShare[] =>
  shares.map((share) =>
    share.recipient.id === id ? { ...share, amount: { amount, userAdjusted: true } } : share,
  );
