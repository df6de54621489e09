import type { Goal } from '@/api/goals';
import { getBankToday } from '@/core/session';
import type { PieSlice } from '@/ui-kit/charts/PieSlice';
import { fromCents, subtractAmounts, toCents, truncateDecimals } from '@/ui-kit/format';
import { toDay } from '@/ui-kit/forms/calendarDays';

/** 0.257 as "25%". */
export const percentText = ({ percentComplete = 0 }: Pick<Goal, 'percentComplete'>): string =>
  `${truncateDecimals(percentComplete * 100, 0)}%`;

/** What has to be put aside each month to be there in time, up to a whole cent; after the day, all that is missing. */
export function monthlyNeed({ targetAmount, currentAmount, targetDate }: Goal): number {
  const missing = Math.max(0, toCents(targetAmount) - toCents(currentAmount));
  const months = toDay(targetDate)?.diff(getBankToday(), 'month') ?? 0;
  return fromCents(Math.ceil(missing / Math.max(1, months)));
}

/** What is saved and what is missing. Beyond the target nothing is. */
export const goalSlices = (
  { targetAmount, currentAmount = 0 }: Goal,
  savedLabel: string,
  missingLabel: string,
): PieSlice[] => [
  { id: 'saved', name: savedLabel, value: currentAmount },
  { id: 'missing', name: missingLabel, value: Math.max(0, subtractAmounts(targetAmount, currentAmount)) },
];

const byName = (a: Goal, b: Goal) => {
  const [first, second] = [a.name.toLowerCase(), b.name.toLowerCase()];
  return first === second ? 0 : first < second ? -1 : 1;
};

export const sortGoals = (goals: readonly Goal[]): Goal[] => [...goals].sort(byName);
