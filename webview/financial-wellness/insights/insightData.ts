import { AccountKind } from '@/api/accounts';
import type { CategoryAnalysis, MonthlyCashFlow, Networth } from '@/api/transactions';
import type { BarRow } from '@/ui-kit/charts/BarChart';
import { displayApiDate } from '@/ui-kit/format';
import type { ListedItem } from '../controls/useCheckboxListData';
import { wellnessText } from '../financialWellnessTexts';

export const AnalysisKind = { Spending: 'spending', Income: 'income' } as const;
export type AnalysisKind = (typeof AnalysisKind)[keyof typeof AnalysisKind];

/** What was spent or earned in each category, with the name of its group before its own. */
export const listCategories = (analysis: CategoryAnalysis | undefined, kind: AnalysisKind): ListedItem[] =>
  (analysis?.[kind] ?? []).flatMap(({ categoryAmount }, index) => {
    if (!categoryAmount) return [];
    const { category: { group = '', name: own = group } = {}, amount } = categoryAmount;
    const name = (group === own ? group : `${group}/${own}`) || wellnessText('noCategory');
    return { id: `${kind}-${index}`, name, value: amount ?? 0 };
  });

/** One row for each month: "Jan". */
export const cashFlowRows = (months: readonly MonthlyCashFlow[] = []): BarRow[] =>
  months.map(({ startDate, inflow, outflow, net }) => ({
    name: displayApiDate(startDate, 'MMMM').slice(0, 3),
    values: { income: inflow ?? 0, spent: outflow ?? 0, remaining: net ?? 0 },
  }));

/** The accounts of one kind; those that are neither owned nor owed stay out. */
export const listAccounts = (accounts: Networth['accounts'], kind: AccountKind): ListedItem[] =>
  (accounts ?? [])
    .filter(({ accountingClass }) => accountingClass === kind)
    .map(({ accountId, nickname, name, maskedAccountNumber, balance }) => ({
      id: String(accountId),
      name: nickname || name || '',
      subName: maskedAccountNumber,
      value: balance?.preferredBalance ?? 0,
    }));
