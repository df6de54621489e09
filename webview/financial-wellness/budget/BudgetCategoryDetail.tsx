import { CircleAlert } from 'lucide-react';
import { LabeledPieChart } from '@/ui-kit/charts/LabeledPieChart';
import { formatCurrency, roundToCents } from '@/ui-kit/format';
import { Tag } from '@/ui-kit/layout/Tag';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { BudgetAmountInput } from './BudgetAmountInput';
import { useBudgetEdit } from './BudgetEditContext';
import { BudgetKind, isOverspent } from './budgetMath';
import { useBudgetKind } from './useBudgetKind';

interface BudgetCategoryDetailProps {
  name: string;
  /** Without it there is nothing to change. */
  id?: number;
  budgetAmount: number;
  actualAmount: number;
  type: BudgetKind;
  isHeader?: boolean;
}

const useStyles = makeStyles((theme) => ({
  detail: { 'padding': theme.spacing(2, 0), '&:not(.header)': { padding: theme.spacing(2, 3) } },
  name: { display: 'block', overflowWrap: 'anywhere' },
  amounts: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'overflowWrap': 'break-word',
    'alignItems': 'start',
    'gap': theme.spacing(2),
    // Side by side where the amounts have room, else one below the other, and never broken in two.
    '& > div': { flex: '1 1 4.25rem', maxWidth: '100%' },
    '& > div > .text:last-child': { fontSize: 'min(1rem, 8vw)' },
    // "$2,450.00" and the edges of its field.
    '& > div:has(input)': { flexBasis: '6.25rem' },
    '& input': { paddingInline: theme.spacing(2) },
    '& > .budget-detail-chart': { flex: 'none' },
  },
  title: { display: 'flex', alignItems: 'center', gap: theme.spacing(1) },
  error: { color: theme.palette.error.main },
}));

/** One line of the budget, or what a group of them adds up to. */
export function BudgetCategoryDetail(props: BudgetCategoryDetailProps) {
  const { name, id, budgetAmount, actualAmount, type, isHeader = false } = props;
  const { isEditable, updateBudgetCategory } = useBudgetEdit();
  const { text, chart } = useBudgetKind(type);
  const classes = useStyles();
  const isAbovePlan = type === BudgetKind.Expense && isOverspent(props);
  const actual = formatCurrency(actualAmount);
  return (
    <div className={cx('category-detail', isHeader && 'header', classes.detail)}>
      <Text size={isHeader ? 'lg' : undefined} weight={isHeader ? 'bold' : undefined} className={classes.name}>
        {name}
      </Text>
      <div className={classes.amounts}>
        <div>
          <Text as="div" size="sm">
            {text('expectedTitle')}
          </Text>
          {isEditable && id !== undefined ? (
            <BudgetAmountInput
              id={`budget-amount-${id}`}
              amount={budgetAmount}
              label={`${text('expectedTitle')}, ${name}`}
              errorText={text('amountErrorLabel')}
              onChange={(amount) =>
                updateBudgetCategory({
                  id,
                  actualAmount,
                  budgetAmount: amount,
                  difference: roundToCents(amount - actualAmount),
                })
              }
            />
          ) : (
            <Text>{formatCurrency(budgetAmount)}</Text>
          )}
        </div>
        <div>
          <Text as="div" size="sm" className={classes.title}>
            {text('actualTitle')}
            {isAbovePlan && <CircleAlert size="1rem" className={classes.error} aria-hidden />}
          </Text>
          {isAbovePlan ? <Tag color="error">{actual}</Tag> : <Text>{actual}</Text>}
        </div>
        <LabeledPieChart
          {...chart({ actualAmount, budgetAmount }, name)}
          className="budget-detail-chart"
          width={45}
          height={45}
          innerRadius="70%"
        />
      </div>
    </div>
  );
}
