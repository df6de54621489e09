import { mediaQueries } from '@/core/theme';
import { LabeledPieChart } from '@/ui-kit/charts/LabeledPieChart';
import { formatCurrency } from '@/ui-kit/format';
import { Accordion } from '@/ui-kit/layout/Accordion';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { BudgetCategoryDetail } from './BudgetCategoryDetail';
import { groupLines, sumBudgetLines, type BudgetCategory, type BudgetKind } from './budgetMath';
import { useBudgetKind } from './useBudgetKind';

interface BudgetCategoriesProps {
  budgetCategories: readonly BudgetCategory[];
  type: BudgetKind;
}

const useStyles = makeStyles((theme) => ({
  summary: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'overflowWrap': 'break-word',
    'alignItems': 'center',
    'gap': theme.spacing(2),
    '& > div': { flex: '1 1 4.5rem', maxWidth: '100%' },
    '& > .budget-summary-chart': { flex: 'none' },
    [mediaQueries.md.max]: { '& > :first-child': { flex: '1 1 100%' } },
    [mediaQueries.md.min]: { '& > :first-child': { flex: '2 1 0' } },
  },
  groups: {
    display: 'grid',
    gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 17rem), 1fr))',
    alignItems: 'start',
    gap: theme.spacing(2),
    padding: theme.spacing(2),
  },
  group: { marginBottom: 0 },
}));

function BudgetCategoryGroup({ name, budgetCategories, type }: BudgetCategoriesProps & { name: string }) {
  const classes = useStyles();
  const [first, ...others] = budgetCategories;
  const isSingle = first && others.length === 0;
  const header = isSingle ? (
    <BudgetCategoryDetail {...first} name={first.category.name} type={type} isHeader />
  ) : (
    <BudgetCategoryDetail {...sumBudgetLines(budgetCategories)} name={name} type={type} isHeader />
  );
  return (
    <Accordion title={header} disabled={isSingle} defaultClosed unmountOnClose className={classes.group}>
      {!isSingle &&
        budgetCategories.map((line) => (
          <BudgetCategoryDetail key={line.category.id} {...line} name={line.category.name} type={type} />
        ))}
    </Accordion>
  );
}

/** All income, or all expenses, in their groups. */
export function BudgetCategoryList({ budgetCategories, type }: BudgetCategoriesProps) {
  const { text, chart } = useBudgetKind(type);
  const classes = useStyles();
  const totals = sumBudgetLines(budgetCategories);
  const title = text('categoryTitle');
  const summary = (
    <div className={cx('category-summary', classes.summary)}>
      <Text weight="bold" size="lg">
        {title}
      </Text>
      <div>
        <Text as="div" size="sm">
          {text('expectedTitle')}
        </Text>
        <Text className="top-level-budgeted-amount">{formatCurrency(totals.budgetAmount)}</Text>
      </div>
      <div>
        <Text as="div" size="sm">
          {text('actualTitle')}
        </Text>
        <Text weight="bold" className="top-level-actual-amount">
          {formatCurrency(totals.actualAmount)}
        </Text>
      </div>
      <LabeledPieChart {...chart(totals, title)} className="budget-summary-chart" width={40} height={40} innerRadius="70%" />
    </div>
  );
  return (
    <Accordion title={summary} className="financial-wellness-category-accordion">
      <div className={classes.groups}>
        {groupLines(budgetCategories).map(([group, lines]) => (
          <BudgetCategoryGroup key={group} name={group} budgetCategories={lines} type={type} />
        ))}
      </div>
    </Accordion>
  );
}
