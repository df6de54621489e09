/*
 * Draws points as one filled SVG path and shows a line and a bubble at the point nearest to the
 * pointer. Both axes are scaled to a box of 100 by 100 that stretches to the frame, so the same
 * numbers serve as percentages for the HTML marks above the drawing. The index of the active point
 * is the one piece of state.
 */
import { area, curveMonotoneX } from 'd3-shape';
import { useState, type PointerEvent, type ReactNode } from 'react';
import { boxCorner } from '@/core/theme';
import { cx, makeStyles } from '@/ui-kit/style';

export interface AreaPoint {
  x: number;
  y: number;
}

export interface AreaChartProps {
  /** From left to right. */
  points: readonly AreaPoint[];
  color?: string;
  /** Pixels. */
  height: number;
  /** What the chart shows, for who can't see it. */
  description: string;
  /** What is told about the point next to the pointer. */
  describePoint: (index: number) => ReactNode;
  className?: string;
}

const useStyles = makeStyles(({ palette, pxToRem, shadows }) => ({
  // Sideways the finger reads the chart, up and down it scrolls the page.
  frame: { position: 'relative', width: '100%', touchAction: 'pan-y' },
  drawing: { display: 'block', width: '100%', height: '100%' },
  mark: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: palette.grey.dark, pointerEvents: 'none' },
  bubble: {
    position: 'absolute',
    top: 0,
    padding: '0.25rem 0.5rem',
    borderRadius: boxCorner,
    backgroundColor: palette.common.white,
    boxShadow: shadows.md,
    color: palette.common.black,
    fontSize: pxToRem(14),
    whiteSpace: 'nowrap',
    pointerEvents: 'none',
  },
}));

/** A filled curve without axes; the lowest point stands at the bottom, the highest at the top. */
export function AreaChart({ points, color, height, description, describePoint, className }: AreaChartProps) {
  const classes = useStyles();
  const [active, setActive] = useState<number>();
  const xs = points.map(({ x }) => x);
  const ys = points.map(({ y }) => y);
  const [left, lowest] = [Math.min(...xs), Math.min(...ys)];
  // A single point, or points with one x, would divide by zero; the 1 puts them at the left edge.
  // The range does the same for equal heights, which then lie at the bottom.
  const width = Math.max(...xs) - left || 1;
  const range = Math.max(...ys) - lowest || 1;
  // From 0 to 100: with x from 10 to 20, a point at 15 stands at 50. Heights are turned over, as y
  // grows downwards in SVG: between 200 and 600, a value of 300 stands at 75.
  const placeX = ({ x }: AreaPoint) => ((x - left) / width) * 100;
  const shape = area<AreaPoint>()
    .x(placeX)
    .y0(100)
    .y1(({ y }) => 100 - ((y - lowest) / range) * 100)
    .curve(curveMonotoneX)([...points]);

  // With the pointer at 30 and points at 0, 50 and 100, the distances are 30, 20 and 70, so index
  // 1 is active. Of two equal distances the left point wins. An empty list gives -1, which finds
  // no point.
  const point = ({ clientX, currentTarget }: PointerEvent) => {
    const box = currentTarget.getBoundingClientRect();
    const at = ((clientX - box.left) / box.width) * 100;
    const distances = points.map((one) => Math.abs(placeX(one) - at));
    setActive(distances.indexOf(Math.min(...distances)));
  };
  // The index may outlive its point when the list gets shorter; then nothing is marked.
  const current = active === undefined ? undefined : points[active];
  // The bubble moves back by this share of its own width: at 0 it starts at the left edge, at 100
  // it ends at the right one.
  const at = current ? placeX(current) : 0;

  return (
    <div
      className={cx('area-chart', className, classes.frame)}
      style={{ height }}
      onPointerDown={point}
      onPointerMove={point}
      onPointerLeave={() => setActive(undefined)}
    >
      <svg role="img" aria-label={description} viewBox="0 0 100 100" preserveAspectRatio="none" className={classes.drawing}>
        <path d={shape ?? ''} fill={color} />
      </svg>
      {current && (
        <>
          <span className={classes.mark} style={{ left: `${at}%` }} />
          <span className={cx('chart-tooltip', classes.bubble)} style={{ left: `${at}%`, transform: `translateX(-${at}%)` }}>
            {describePoint(active!)}
          </span>
        </>
      )}
    </div>
  );
}
