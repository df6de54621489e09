import { userManagementL10n } from '../userTexts';
import type { AccountAccessLimit } from './accountRights';

const texts = userManagementL10n.details.accountAccessSection.limitWarning;

const days: Partial<Record<string, number>> = { DAILY: 1, WEEKLY: 7, MONTHLY: 31 };

/** The most that one way of paying lets through before the period of the total begins anew. */
function mostWithin(period: string, { limit }: AccountAccessLimit): number {
  const times = Math.ceil((days[period] ?? 1) / (days[limit.period] ?? 1));
  return limit.periodAmount * times;
}

/** A limit that keeps everything back, or what the others of its account allow, says so to all who set or read it. */
export function limitWarning({ type, enabled, limit }: AccountAccessLimit, limits: readonly AccountAccessLimit[]): string | undefined {
  if (!enabled) return undefined;
  if (type !== 'ALL_MM') return limit.periodAmount === 0 || limit.amount === 0 ? texts.nothingThisWay : undefined;
  if (limit.periodAmount === 0) return texts.nothingAtAll;
  const isFirst = limits.some((one) => one.enabled && one.type !== type && mostWithin(limit.period, one) > limit.periodAmount);
  return isFirst ? texts.lessThanOthers : undefined;
}
