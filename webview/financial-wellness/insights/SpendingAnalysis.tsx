/*
 * Shows what was spent or earned by category in the viewed period. The dates come from the budget
 * period context and go through useInsight to loadAnalysis, whose reply holds both kinds, so the
 * Select only picks another list from figures already read. Entries, kind and colours are then
 * handed alike to the graph and the table, and each of these calls useCheckboxListData for itself.
 * AnalysisSection gets both views together with the progress of the request.
 */
import { useMemo, useState } from 'react';
import { translate } from '@/core/l10n';
import { spacedColorScale, type ColorScale } from '@/ui-kit/charts/colorScales';
import { Select } from '@/ui-kit/forms/Select';
import { notifyError } from '@/ui-kit/notifications';
import { useComponentTheme } from '@/ui-kit/style';
import { CheckboxList } from '../controls/CheckboxList';
import { MonthRangePicker } from '../controls/MonthRangePicker';
import { countTicked, useCheckboxListData, type ListedItem } from '../controls/useCheckboxListData';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import { useBudgetPeriod } from '../period/BudgetPeriodProvider';
import { AnalysisSection } from './AnalysisSection';
import { AnalysisKind, listCategories } from './insightData';
import { loadAnalysis } from './insightRequests';
import { PieChartWithDescription } from './PieChartWithDescription';
import { SpendingTableView } from './SpendingTableView';
import { useInsight } from './useInsight';

const { spendingAnalysis: texts } = financialWellnessL10n;

/**
 * Names of texts, not the texts themselves: wellnessText looks them up on rendering. Without "as
 * const" their types would widen to plain string. A new kind needs an entry here, as the graph
 * reads chartTexts[kind] without a fallback.
 */
const chartTexts = {
  [AnalysisKind.Spending]: {
    bottomLabel: 'spendingAnalysisSpendingChartLabel',
    description: 'spendingAnalysisSpendingDescription',
    centerText: 'spendingAnalysisSpendingChartCenter',
  },
  [AnalysisKind.Income]: {
    bottomLabel: 'spendingAnalysisEarnedChartLabel',
    description: 'spendingAnalysisEarnedDescription',
    centerText: 'spendingAnalysisEarnedChartCenter',
  },
} as const;

const kinds = [
  { id: AnalysisKind.Spending, label: texts.selectSpendingLabel },
  { id: AnalysisKind.Income, label: texts.selectIncomeLabel },
];

interface SpendingViewProps {
  entries: readonly ListedItem[];
  kind: AnalysisKind;
  colors: ColorScale;
}

function SpendingGraphView({ entries, kind, colors }: SpendingViewProps) {
  // The list gets all items, so that an unticked one can be ticked again, while the chart gets
  // only what countTicked returns.
  const [items, toggle] = useCheckboxListData(entries);
  const names = chartTexts[kind];
  return (
    <div className="graph-view">
      <PieChartWithDescription
        className="spending-analysis-chart"
        data={countTicked(items)}
        colors={colors}
        bottomLabel={wellnessText(names.bottomLabel)}
        description={wellnessText(names.description)}
        centerText={wellnessText(names.centerText)}
      />
      <CheckboxList
        data={items}
        toggle={toggle}
        colors={colors}
        viewAllText={texts.buttonViewAll}
        collapseText={texts.buttonCollapse}
      />
    </div>
  );
}

/** Where the money went, or where it came from. */
export function SpendingAnalysis() {
  const { periodStartDate, periodEndDate } = useBudgetPeriod();
  const [kind, setKind] = useState<AnalysisKind>(AnalysisKind.Spending);
  // The second argument says what the figures belong to, such as "2024-04-01 2024-05-31". A change
  // of either date makes useInsight load again and withhold the figures of the earlier period
  // meanwhile.
  const { figures, progress } = useInsight(
    () => loadAnalysis(periodStartDate, periodEndDate),
    `${periodStartDate} ${periodEndDate}`,
    (failure) => notifyError({ message: failure }),
  );
  // listCategories makes a new array on every call; the memo hands the same one to both views
  // until the figures or the kind change. Without figures the list is empty.
  const entries = useMemo(() => listCategories(figures, kind), [figures, kind]);
  const { chartBoundary1, chartBoundary2 } = useComponentTheme(
    kind === AnalysisKind.Income ? 'incomeAnalysis' : 'spendingAnalysis',
  );
  const view = { entries, kind, colors: spacedColorScale(entries.length, chartBoundary1, chartBoundary2) };

  // No entries can also mean that the figures are still loading or could not be read, and
  // emptyText is set then too. The spread progress is what lets AnalysisSection tell these cases
  // apart.
  return (
    <AnalysisSection
      {...progress}
      className="spending-analysis"
      viewName="spending-analysis"
      title={wellnessText('spendingAnalysisSummaryTitle')}
      tooltipTitle={texts.tooltipTitle}
      tooltipText={texts.tooltipText}
      controls={
        <>
          <Select
            label={translate(texts.selectLabel)}
            hideLabel
            options={kinds}
            optionLabel={(option) => translate(option.label)}
            fieldValue="id"
            value={kinds.find(({ id }) => id === kind)}
            onChange={(option) => option && setKind(option.id)}
            className="mb-3"
          />
          <MonthRangePicker startDate={periodStartDate} endDate={periodEndDate} />
        </>
      }
      emptyText={entries.length === 0 ? translate(texts.noTransactionsMessage) : undefined}
      emptyClassName="spending-analysis-no-transactions-message"
      graph={<SpendingGraphView {...view} />}
      table={<SpendingTableView {...view} />}
    />
  );
}
