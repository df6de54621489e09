/*
 * Sets the expense totals of a period around one ring: the planned amount first, the spent amount
 * last, and between them the ring with the difference as its label. The figures come ready in the
 * budget prop, be it one month or several summed up. Slices and colors come from useBudgetKind,
 * while the label is worked out here from the same two totals.
 */
import { getBankToday } from '@/core/session';
import { mediaQueries, mediaQueryConditions } from '@/core/theme';
import { useMediaQuery } from '@/core/browser/useMediaQuery';
import { LabeledPieChart } from '@/ui-kit/charts/LabeledPieChart';
import { formatCurrency, formatDisplayDate, subtractAmounts } from '@/ui-kit/format';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { wellnessText } from '../financialWellnessTexts';
import { BudgetKind, type ShownBudgetPeriod } from './budgetMath';
import { useBudgetKind } from './useBudgetKind';

/**
 * The second child is the ring. Below the md width it moves behind both amounts and takes a whole
 * row, so the order of the children matters.
 */
const useStyles = makeStyles((theme) => ({
  summary: {
    display: 'grid',
    // In large text one amount stands below the other.
    gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 7rem), 1fr))',
    alignItems: 'center',
    gap: theme.spacing(3),
    padding: theme.spacing(3, 0),
    textAlign: 'center',
    [mediaQueries.md.max]: { '& > :nth-child(2)': { order: 1, gridColumn: '1 / -1' } },
    [mediaQueries.md.min]: { gridTemplateColumns: '1fr minmax(0, 2fr) 1fr' },
  },
}));

const Amount = ({ id, label, amount }: { id: string; label: string; amount: number }) => (
  <div>
    <Text as="div" id={id}>
      {label}
    </Text>
    <Text as="div" size="h3" weight="bold" aria-labelledby={id}>
      {formatCurrency(amount)}
    </Text>
  </div>
);

/** All expenses together: planned, spent and left. */
export function BudgetChartSummary({ budget }: { budget: ShownBudgetPeriod }) {
  const classes = useStyles();
  const { chart } = useBudgetKind(BudgetKind.Expense);
  const isWide = useMediaQuery(mediaQueryConditions.lg.min);
  // With 500 planned and 620 spent, budgetPieData stops the remaining slice at 0, while the label
  // is formatted from the plain difference, -120.
  const amounts = { actualAmount: budget.actualExpense, budgetAmount: budget.budgetExpense };
  // The description stands after the spread and so replaces the one that chart builds.
  return (
    <div className={cx('budget-chart-summary', classes.summary)}>
      <Amount id="summaryBudgetExpense" label={wellnessText('budgetChartLabel')} amount={budget.budgetExpense} />
      <LabeledPieChart
        {...chart(amounts, '')}
        description={wellnessText('createBudgetDescription')}
        className="budget-pie-chart"
        height={isWide ? 200 : 175}
        labelText={formatCurrency(subtractAmounts(budget.budgetExpense, budget.actualExpense))}
        middleLabelText={wellnessText('budgetChartSubLabel')}
        bottomLabelText={formatDisplayDate(getBankToday())}
      />
      <Amount id="summaryActualExpense" label={wellnessText('actualChartLabel')} amount={budget.actualExpense} />
    </div>
  );
}
