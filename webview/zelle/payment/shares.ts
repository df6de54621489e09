import type { ZelleRecipient } from '@/api/zelle';
import { fromCents, subtractAmounts, sumAmounts, toCents } from '@/ui-kit/format';
import type { ZelleShare, ZelleWorksheet } from '../state/records';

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

/** Divides what the typed shares leave among the others; undefined when it doesn't suffice for a cent each. */
export function divideRest(shares: ZelleShare[], total: number): ZelleShare[] | undefined {
  const fixed = shares.filter(isFixed);
  const openCount = shares.length - fixed.length;
  const rest = subtractAmounts(total, sumAmounts(fixed.map(({ amount }) => Number(amount.amount))));
  if (rest < 0 || toCents(rest) < openCount) return undefined;
  const parts = divideAmount(openCount, rest);
  return shares.map((share) => (isFixed(share) ? share : { ...share, amount: { amount: parts.shift()! } }));
}

/** What is typed into one share; the others stay. */
export const typeShare = (shares: ZelleShare[], id: string, amount: string): ZelleShare[] =>
  shares.map((share) =>
    share.recipient.id === id ? { ...share, amount: { amount, userAdjusted: true } } : share,
  );
