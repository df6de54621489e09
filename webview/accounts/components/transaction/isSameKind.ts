import { BudgetCategoryType } from '@/api/transactions';

const incomeTypes: readonly (string | undefined)[] = [
  BudgetCategoryType.Income,
  BudgetCategoryType.IncomeUncategorized,
];
const expenseTypes: readonly (string | undefined)[] = [
  BudgetCategoryType.ExpenseDiscretionary,
  BudgetCategoryType.ExpenseFixed,
  BudgetCategoryType.ExpenseUncategorized,
];

/** Whether a category may stand above a new one of the given type. */
export const isSameKind = (type: string | undefined, chosen: string | undefined): boolean =>
  (chosen === BudgetCategoryType.ExpenseDiscretionary ? expenseTypes : incomeTypes).includes(type);
