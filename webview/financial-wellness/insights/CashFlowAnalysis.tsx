/*
 * Loads the cash flow figures, turns them into rows by month and offers these as a bar chart and
 * as a table. CashFlowAnalysis fetches through useInsight and hands both drawings to
 * AnalysisSection, which holds the chosen view and mounts one of them at a time. The ids in
 * seriesTexts tie the parts together: they pick the amounts out of a row, the colours out of the
 * theme and the columns of the table.
 */
import { useMemo, useState } from 'react';
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { BarChart, type BarRow, type BarSeries } from '@/ui-kit/charts/BarChart';
import { ChartLegend } from '@/ui-kit/charts/ChartLegend';
import { formatCurrency } from '@/ui-kit/format';
import { cx, makeStyles, useComponentTheme } from '@/ui-kit/style';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { AnalysisSection } from './AnalysisSection';
import { cashFlowRows } from './insightData';
import { loadCashFlow } from './insightRequests';
import { useInsight } from './useInsight';
import { useTableColors } from './useTableColors';
import { wrappingRows } from './wrappingRows';

const { cashAnalysis: texts } = financialWellnessL10n;

/**
 * The keys must match those in a row's values and in the cashAnalysis colours, where the table
 * also looks for them with "Table" behind, such as "incomeTable". Their order is that of the
 * legend, the bars and the columns.
 */
const seriesTexts = { income: texts.income, spent: texts.spent, remaining: texts.remaining };

/** Four columns have no room for larger ones on a phone. */
const LONG_AMOUNT = 100_000;

/** Each month by itself, with a line for each amount. */
const months = {
  ...wrappingRows,
  'fontSize': 'inherit',
  '& thead': { display: 'none' },
  '& td': { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', width: '100%' },
  '& td::before': { content: 'attr(data-name)', marginRight: 'auto' },
} as const;

/**
 * The container queries measure the frame that AnalysisSection puts around a table, not the
 * window. A table with long amounts falls apart into months at 18em already, others at 13em.
 */
const useStyles = makeStyles((theme) => ({
  tooltip: {
    padding: theme.spacing(2),
    border: `1px solid ${theme.palette.grey.main}`,
    backgroundColor: theme.palette.common.white,
    whiteSpace: 'nowrap',
  },
  table: {
    'width': '100%',
    'borderCollapse': 'collapse',
    '& th, & td': { padding: theme.spacing(2), border: `2px solid ${theme.palette.grey.main}`, textAlign: 'center' },
    '& th:first-child': { textAlign: 'left' },
    [mediaQueries.md.max]: { 'fontSize': theme.pxToRem(11.2), '& th, & td': { padding: theme.spacing(2, 1) } },
    '@container (max-width: 18em)': { '&.long': months },
    '@container (max-width: 13em)': months,
  },
}));

interface CashFlowTooltipProps {
  date: string;
  valueTitle: string;
  value?: number;
}

function CashFlowTooltip({ date, valueTitle, value }: CashFlowTooltipProps) {
  const classes = useStyles();
  return (
    <div className={`chart-tooltip ${classes.tooltip}`}>
      <div className="chart-tooltip-date">{`${translate(texts.month)}: ${date}`}</div>
      <div className="chart-tooltip-value">{`${valueTitle}: ${formatCurrency(value)}`}</div>
    </div>
  );
}

/**
 * The legend gets all series, with the hidden ones marked inactive, while the chart gets just the
 * visible ones. Otherwise a hidden series would have no legend entry left to bring it back.
 */
function CashFlowBarChart({ rows }: { rows: readonly BarRow[] }) {
  const colors = useComponentTheme('cashAnalysis');
  // Ids of the series switched off; empty means that all are drawn. The list goes when the table
  // replaces the chart, so coming back shows all again.
  const [hidden, setHidden] = useState<readonly string[]>([]);
  const series = Object.entries(seriesTexts).map(
    ([id, name]): BarSeries => ({ id, name: translate(name), color: colors[id] as string }),
  );
  return (
    <>
      <ChartLegend
        items={series.map((one) => ({ ...one, isActive: !hidden.includes(one.id) }))}
        onClickHandler={(id) => setHidden(hidden.includes(id) ? hidden.filter((one) => one !== id) : [...hidden, id])}
      />
      <BarChart
        id="responsive-bar-chart"
        rows={rows}
        series={series.filter(({ id }) => !hidden.includes(id))}
        description={translate(texts.barChartDescription)}
        renderTooltip={(row, { id, name }) => <CashFlowTooltip date={row.name} valueTitle={name} value={row.values[id]} />}
      />
    </>
  );
}

/**
 * Each cell carries its column's name in data-name, because the narrow layout hides the head and
 * prints that attribute before the amount.
 */
function CashFlowTable({ rows }: { rows: readonly BarRow[] }) {
  const classes = useStyles();
  const { paint, paintRow } = useTableColors('cashAnalysis');
  const columns = Object.entries(seriesTexts);
  // One amount is enough, whatever its sign: -120,000 makes the table long, 99,999.99 does not.
  const isLong = rows.some(({ values }) => Object.values(values).some((value) => Math.abs(value) >= LONG_AMOUNT));
  return (
    <table className={cx('cash-analysis-table', isLong && 'long', classes.table)}>
      <thead>
        <tr>
          <th scope="col" style={paint('TableHeader', 'month')}>
            {translate(texts.month)}
          </th>
          {columns.map(([id, name]) => (
            <th key={id} scope="col" style={paint('TableHeader', id)}>
              {translate(name)}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {rows.map((row, index) => (
          <tr key={row.name}>
            <th scope="row" style={paintRow(index, 'monthTable')}>
              {row.name}
            </th>
            {columns.map(([id, name]) => (
              <td key={id} data-name={translate(name)} style={paintRow(index, `${id}Table`)}>
                {formatCurrency(row.values[id])}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  );
}

/** What came in and what went out, month by month. */
export function CashFlowAnalysis() {
  const { figures, progress } = useInsight(loadCashFlow);
  const rows = useMemo(() => cashFlowRows(figures), [figures]);
  // True without any rows as well, since every() holds for an empty list. A month with 500 in, 500
  // out and 0 remaining still counts as filled. While loading or after a failure this doesn't
  // matter, as AnalysisSection looks at those first.
  const isEmpty = rows.every(({ values }) => Object.values(values).every((value) => value === 0));
  return (
    <AnalysisSection
      {...progress}
      className="cash-analysis-container"
      viewName="cash-analysis"
      title={translate(texts.title)}
      tooltipTitle={texts.tooltipTitle}
      tooltipText={texts.tooltipText}
      emptyText={isEmpty ? translate(texts.noTransactionsMessage) : undefined}
      emptyClassName="cash-analysis-no-transactions-message"
      graph={<CashFlowBarChart rows={rows} />}
      table={<CashFlowTable rows={rows} />}
    />
  );
}
