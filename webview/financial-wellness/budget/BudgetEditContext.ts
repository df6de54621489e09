/*
 * Hands the right to change budget lines, and the function that does it, to components below
 * BudgetView; without a provider, updates answer false.
 */
import { createContext, useContext } from 'react';
import type { BudgetLineChange } from '@/api/budgets';

interface BudgetEditRecord {
  isEditable: boolean;
  /** False when the bank has not taken it. */
  updateBudgetCategory: (line: BudgetLineChange) => Promise<boolean>;
}

export const BudgetEditContext = createContext<BudgetEditRecord>({
  isEditable: false,
  updateBudgetCategory: async () => false,
});

export const useBudgetEdit = (): BudgetEditRecord => useContext(BudgetEditContext);
