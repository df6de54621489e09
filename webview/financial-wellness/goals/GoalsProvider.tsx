import { createContext, useContext, useMemo, type ReactNode } from 'react';
import type { Goal } from '@/api/goals';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { notifyError } from '@/ui-kit/notifications';
import { getGoals } from './goalRequests';

interface GoalsRecord {
  /** In the server's order; empty until they are there. */
  goals: Goal[];
  isLoading: boolean;
  /** The last reading failed. The goals of the one before are still there. */
  hasFailed: boolean;
  error?: unknown;
  fetchGoals: () => Promise<unknown>;
}

/** What customers without a right to goals have. */
const noGoals: GoalsRecord = { goals: [], isLoading: false, hasFailed: false, fetchGoals: async () => {} };

const GoalsContext = createContext(noGoals);

export const useGoals = (): GoalsRecord => useContext(GoalsContext);

export function GoalsProvider({ children }: { children?: ReactNode }) {
  const [goals, { isLoading, error }, fetchGoals] = useMoneyAsync(getGoals, {
    onError: (failure) => notifyError({ message: failure }),
  });
  const hasFailed = error !== undefined;
  const record = useMemo(
    () => ({ goals: goals ?? [], isLoading, hasFailed, error, fetchGoals }),
    [goals, isLoading, hasFailed, error, fetchGoals],
  );
  return <GoalsContext value={record}>{children}</GoalsContext>;
}
