/*
 * Draws grouped bars in an SVG beside a column of amounts. The values give the ticks, the outer
 * ticks give the vertical scale yOf, and the counts of rows and series give the horizontal scale
 * xOf. Heights are in rem and grow with the text, while widths are percentages. The bar under the
 * pointer is kept as a pair of indexes, which fades the other series and places the tooltip.
 */
import { useState, type ReactNode } from 'react';
import { pxToRem } from '@/core/theme';
import { formatCurrency } from '@/ui-kit/format';
import { makeStyles } from '@/ui-kit/style';
import { axisTicks } from './axisTicks';

export interface BarSeries {
  id: string;
  name: string;
  color: string;
}

export interface BarRow {
  /**
   * Also the React key of the row, so two rows can't share a name.
   */
  name: string;
  /** By the id of the series. */
  values: Record<string, number>;
}

interface BarChartProps {
  rows: readonly BarRow[];
  /** One bar of each stands in every row. */
  series: readonly BarSeries[];
  description: string;
  id?: string;
  /** What shows beside the bar under the pointer. */
  renderTooltip: (row: BarRow, series: BarSeries) => ReactNode;
}

/**
 * Heights before pxToRem: the space between the outer ticks, one line of an amount, and the room
 * for the names below.
 */
const PLOT = 240;
const LINE = 20;
const NAMES = 30;

const useStyles = makeStyles((theme) => ({
  chart: {
    display: 'grid',
    gridTemplateColumns: 'auto minmax(0, 1fr)',
    columnGap: theme.spacing(2),
    // Half a year of names has to stand side by side, on a phone with large text, too.
    fontSize: `min(${theme.pxToRem(12)}, 4vw)`,
  },
  // Its amounts stand as far from each other as the lines that they belong to.
  axis: {
    display: 'flex',
    flexDirection: 'column-reverse',
    justifyContent: 'space-between',
    height: theme.pxToRem(PLOT + LINE),
    lineHeight: theme.pxToRem(LINE),
    textAlign: 'right',
  },
  plot: { position: 'relative' },
  drawing: { display: 'block', width: '100%', height: theme.pxToRem(PLOT + LINE + NAMES) },
  tooltip: { position: 'absolute', zIndex: 1, pointerEvents: 'none', transform: 'translate(-50%, -100%)' },
}));

/** Groups of bars above and below a common zero. Places are shares of the width, so nothing is measured. */
export function BarChart({ rows, series, description, id, renderTooltip }: BarChartProps) {
  const classes = useStyles();
  const [active, setActive] = useState<{ row: number; series: number }>();
  // A value whose series isn't in the list counts as 0, so the scale fits the bars that show. With
  // no series at all the values count as they are, and the axis keeps its amounts.
  const isHidden = (id: string) => series.length > 0 && !series.some((one) => one.id === id);
  const ticks = axisTicks(
    rows.flatMap(({ values }) => Object.entries(values).map(([name, value]) => (isHidden(name) ? 0 : value))),
  );
  // The ticks run upwards, and their ends are the limits of the plot.
  const [bottom = 0, top = 1] = [ticks[0], ticks.at(-1)];
  // Half a line stays free at the top, so that a tick meets the middle of its amount. With ticks
  // from -100 to 300, 300 lies at 10, zero at 190 and -100 at 250. A bar of 100 reaches from 130
  // to 190, one of -50 from 190 to 220.
  const yOf = (value: number) => LINE / 2 + ((top - value) / (top - bottom)) * PLOT;

  const rowWidth = 100 / rows.length;
  // Bars share four fifths of a row; the 1 avoids a division by zero when no series shows.
  const barWidth = (rowWidth * 0.8) / Math.max(1, series.length);
  // A tenth of the row stays free on either side. With four rows and two series a row takes 25%
  // and a bar 10%, so the second bar of the second row starts at 37.5%. The tooltip adds half a
  // bar to find the middle, 42.5%.
  const xOf = (row: number, bar: number) => rowWidth * (row + 0.1) + barWidth * bar;
  // Rows or series may have changed since the pointer came; an index without an entry gives
  // undefined and no tooltip.
  const [activeRow, activeSeries] = active ? [rows[active.row], series[active.series]] : [];

  return (
    <div className={classes.chart}>
      <div className={classes.axis} aria-hidden>
        {ticks.map((tick) => (
          <span key={tick}>{formatCurrency(tick, { decimalPlaces: 0 })}</span>
        ))}
      </div>
      <div className={classes.plot}>
        <svg id={id} role="group" aria-label={description} className={classes.drawing}>
          {ticks.map((tick) => (
            <line
              key={tick}
              x1="0"
              x2="100%"
              y1={pxToRem(yOf(tick))}
              y2={pxToRem(yOf(tick))}
              stroke="currentColor"
              strokeOpacity={tick === 0 ? 0.6 : 0.15}
            />
          ))}
          {rows.map((row, rowIndex) => (
            <g key={row.name}>
              {series.map((one, index) => {
                // A missing value becomes a bar without height, which still has its label with a
                // zero amount.
                const value = row.values[one.id] ?? 0;
                return (
                  <rect
                    key={one.id}
                    role="img"
                    aria-label={`${rowIndex + 1}. ${row.name}, ${one.name} ${formatCurrency(value)}`}
                    x={`${xOf(rowIndex, index)}%`}
                    width={`${barWidth}%`}
                    y={pxToRem(yOf(Math.max(0, value)))}
                    height={pxToRem(yOf(Math.min(0, value)) - yOf(Math.max(0, value)))}
                    fill={one.color}
                    fillOpacity={activeSeries && activeSeries.id !== one.id ? 0.3 : 1}
                    onMouseEnter={() => setActive({ row: rowIndex, series: index })}
                    onMouseLeave={() => setActive(undefined)}
                  />
                );
              })}
              <text
                x={`${rowWidth * (rowIndex + 0.5)}%`}
                y={pxToRem(PLOT + LINE * 2)}
                textAnchor="middle"
                fill="currentColor"
                aria-hidden
              >
                {row.name}
              </text>
            </g>
          ))}
        </svg>
        {active && activeRow && activeSeries && (
          <div
            className={classes.tooltip}
            style={{
              left: `${Math.min(80, Math.max(20, xOf(active.row, active.series + 0.5)))}%`,
              top: pxToRem(yOf(Math.max(0, activeRow.values[activeSeries.id] ?? 0)) - 4),
            }}
          >
            {renderTooltip(activeRow, activeSeries)}
          </div>
        )}
      </div>
    </div>
  );
}
