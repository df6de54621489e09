/*
 * Supplies the texts and the ring props for income or expenses, so that components pass a kind and
 * need no case distinction of their own. The kind is the key to both the text table and the budget
 * colors of the theme.
 */
import { twoColorScale } from '@/ui-kit/charts/colorScales';
import { useComponentTheme } from '@/ui-kit/style';
import { wellnessText } from '../financialWellnessTexts';
import { BudgetKind, budgetPieData, type BudgetAmounts } from './budgetMath';

/**
 * Both kinds need the same names: text accepts only those found under each of them.
 */
const budgetKindTexts = {
  [BudgetKind.Income]: {
    categoryTitle: 'budgetIncomeCategoryTitle',
    expectedTitle: 'budgetIncomeCategoryExpectedTitle',
    actualTitle: 'budgetIncomeCategoryActualTitle',
    summaryChartDescription: 'budgetCategoryIncomeChartDescription',
    actualChartLabel: 'budgetCategoryIncomeChartActualLabel',
    remainingChartLabel: 'budgetCategoryIncomeChartRemainingLabel',
    amountErrorLabel: 'budgetCategoryIncomeAmountErrorLabel',
  },
  [BudgetKind.Expense]: {
    categoryTitle: 'budgetExpenseCategoryTitle',
    expectedTitle: 'budgetExpenseCategoryExpectedTitle',
    actualTitle: 'budgetExpenseCategoryActualTitle',
    summaryChartDescription: 'budgetCategoryExpenseChartDescription',
    actualChartLabel: 'budgetCategoryExpenseChartActualLabel',
    remainingChartLabel: 'budgetCategoryExpenseChartRemainingLabel',
    amountErrorLabel: 'budgetCategoryExpenseAmountErrorLabel',
  },
} as const;

/** Texts and rings of income or expenses. */
export function useBudgetKind(type: BudgetKind) {
  const colors = useComponentTheme('budget');
  const names = budgetKindTexts[type];
  // The two colors follow the order of the slices, actual before remaining. With 30 spent of 100
  // planned, the slices are 30 in the color of the kind and 70 in the remaining color.
  return {
    text: (name: keyof typeof names) => wellnessText(names[name]),
    /** What a ring of these amounts shows; `of` tells whose they are. */
    chart: (amounts: Pick<BudgetAmounts, 'actualAmount' | 'budgetAmount'>, of: string) => ({
      data: budgetPieData(amounts, wellnessText(names.actualChartLabel), wellnessText(names.remainingChartLabel)),
      colors: twoColorScale(colors[type], colors.remaining),
      description: `${wellnessText(names.summaryChartDescription)}: ${of}`,
    }),
  };
}
