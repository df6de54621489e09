/*
 * Loads the figures of one budget for the chosen months and shows them as a chart summary and two
 * lists, income and expenses. The toolbar and the month picker stay in place during loading and
 * after a failure, so the customer can still move to other months. Components below change a line
 * through BudgetEditContext; each change is sent to the bank, then the whole period is read again,
 * so chart and lists come from the same reading.
 */
import { useMemo } from 'react';
import type { BudgetLineChange } from '@/api/budgets';
import { isMissing, writeFailureMessage } from '@/core/rest';
import { hasPermission } from '@/core/settings';
import { formatCurrency } from '@/ui-kit/format';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { Heading } from '@/ui-kit/text/Heading';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MonthRangePicker } from '../controls/MonthRangePicker';
import { wellnessText } from '../financialWellnessTexts';
import { useBudgetPeriod } from '../period/BudgetPeriodProvider';
import { BudgetCategoriesHeader } from './BudgetCategoriesHeader';
import { BudgetCategoryList } from './BudgetCategoryList';
import { BudgetChartSummary } from './BudgetChartSummary';
import { BudgetEditContext } from './BudgetEditContext';
import { BudgetKind, expenseKindSet, groupBudgetCategories, incomeKindSet } from './budgetMath';
import { changeBudgetLine, loadBudgetPeriod } from './budgetRequests';
import { BudgetToolbar } from './BudgetToolbar';

interface BudgetViewProps {
  id: number;
  /** Both tell whether the budget is gone. */
  onDeleteBudget: () => Promise<boolean>;
  onResetBudget: () => Promise<boolean>;
  /** Asks which budget there is: this one may have been deleted on another device. */
  refetchBudget: () => Promise<unknown>;
  refetchPreferences: () => Promise<unknown>;
  showUnusedCategories: boolean;
}

const BudgetContentLoader = () => (
  <div aria-busy>
    <ContentLoader circle width={175} align="center" margin="1rem" />
    {[1, 2, 3, 4].map((line) => (
      <ContentLoader key={line} height={72} margin="1rem 0" />
    ))}
  </div>
);

/** The budget in the months that the customer looks at. */
export function BudgetView(props: BudgetViewProps) {
  const { id, onDeleteBudget, onResetBudget, refetchBudget, refetchPreferences, showUnusedCategories } = props;
  const period = useBudgetPeriod();
  const { periodStartDate, periodEndDate, isCurrent } = period;
  // One string for all that decides which figures are loaded, so watchers compare text and not
  // objects. For budget 7 in the current month it is 7, both dates and true, joined by commas.
  // isCurrent belongs to it because loadBudgetPeriod picks its request by that flag.
  const months = [id, periodStartDate, periodEndDate, isCurrent].join();
  const [loaded, { error, isLoading }, reload] = useMoneyAsync(
    async () => ({ of: months, budget: await loadBudgetPeriod(id, period) }),
    { watchers: [months], onError: (failure) => notifyError({ message: failure }) },
  );
  // Figures of other months never stand below these.
  const budget = loaded?.of === months ? loaded.budget : undefined;

  // The memo keeps the context value the same between renders, so its readers don't render again
  // without need. That holds only while reload and refetchBudget keep their identity.
  const edit = useMemo(
    () => ({
      isEditable: isCurrent && hasPermission('financial.wellness.budget.update'),
      updateBudgetCategory: async (line: BudgetLineChange) => {
        try {
          // The message names what the bank has stored, which is not taken from the line that was
          // sent.
          const { category, budgetAmount } = await changeBudgetLine(id, line);
          // Awaited before the success message and the answer, so that neither comes ahead of the
          // reread.
          await reload();
          notifySuccess({
            message: wellnessText('budgetCategoryAmountUpdateSuccess', {
              category: category.name,
              value: formatCurrency(budgetAmount),
            }),
          });
          return true;
        } catch (failure) {
          notifyError({ message: writeFailureMessage(failure, wellnessText('budgetPlace')) });
          if (isMissing(failure)) void refetchBudget();
          return false;
        }
      },
    }),
    [id, isCurrent, reload, refetchBudget],
  );

  // An error left over from the last attempt doesn't count during a retry. This is checked before
  // the figures, so a failed reread replaces even those already loaded.
  const hasFailed = error !== undefined && !isLoading;
  // Where the budget is missing, reading the same id again would not help, so the retry asks for
  // the list of budgets instead.
  return (
    <BudgetEditContext value={edit}>
      <BudgetToolbar onDelete={onDeleteBudget} onReset={onResetBudget} />
      <Heading tag="h2" size="h3" mb={3}>
        {wellnessText('budgetOverviewTitle')}
      </Heading>
      <MonthRangePicker startDate={periodStartDate} endDate={periodEndDate} />
      {hasFailed ? (
        <LoadFailure
          text={wellnessText('budgetFailed')}
          {...(isMissing(error) ? { onRetry: refetchBudget } : { error, onRetry: reload })}
        />
      ) : !budget ? (
        <BudgetContentLoader />
      ) : (
        <>
          <BudgetChartSummary budget={budget} />
          <Divider my={3} />
          <BudgetCategoriesHeader showUnused={showUnusedCategories} refetchPreferences={refetchPreferences} />
          <Divider my={3} />
          <BudgetCategoryList
            type={BudgetKind.Income}
            budgetCategories={groupBudgetCategories(budget, incomeKindSet, showUnusedCategories)}
          />
          <BudgetCategoryList
            type={BudgetKind.Expense}
            budgetCategories={groupBudgetCategories(budget, expenseKindSet, showUnusedCategories)}
          />
        </>
      )}
    </BudgetEditContext>
  );
}
