import { useState } from 'react';
import type { Budget } from '@/api/budgets';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { useFinancialWellnessAccounts } from '../accounts/FinancialWellnessAccounts';
import { listBudgets } from './budgetRequests';

/** The customer's budget: the first of the server's list, or what became of it since that was read. */
export function useBudgetList() {
  const { shouldRefetchAccounts } = useFinancialWellnessAccounts();
  const [list, { isLoading, error }, refetchBudget] = useMoneyAsync(listBudgets, [shouldRefetchAccounts]);
  const [change, setChange] = useState<{ of?: Budget[]; id?: number }>();
  const isChanged = change !== undefined && change.of === list;
  return {
    budgetId: isChanged ? change.id : list?.[0]?.id,
    setBudgetId: (id?: number) => setChange({ of: list, id }),
    isFetchingBudget: isLoading,
    /** Nobody knows whether there is a budget. */
    isUnknown: !list && !isChanged && error !== undefined,
    refetchBudget,
  };
}

export type BudgetListRecord = ReturnType<typeof useBudgetList>;
