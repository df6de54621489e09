import { arc, pie } from 'd3-shape';
import { useRef, useState, type ReactNode } from 'react';
import { pxToRem } from '@/core/theme';
import { formatCurrency } from '@/ui-kit/format';
import { cx, styleClass } from '@/ui-kit/style';
import { defaultChartColorScale, type ColorScale } from './colorScales';
import { PieActiveSector } from './PieActiveSector';
import type { PieSlice } from './PieSlice';
import { useGlide } from './useGlide';

export interface PieChartFrameProps {
  data: readonly PieSlice[];
  colors?: ColorScale;
  /** What the chart shows, for who can't see it. */
  description: string;
  className?: string;
  /** In pixels, as everything that is drawn inside. */
  height: number;
  width?: number | '100%';
  /** Pixels, or a share of what fits in: "80%". */
  innerRadius?: number | `${number}%`;
  outerRadius?: number | `${number}%`;
  format?: (amount: number) => string;
  /** Without it a slice lights up under the pointer. */
  hideHoverAnimation?: boolean;
  /** Told to hide the label while the pointer is on a slice, with its name and amount. */
  updateShowLabel?: (shouldShowLabel: boolean, name: string, value: number | '') => void;
  /** Stands in the middle while the pointer is on a slice. */
  centerText?: string;
  animationDuration?: number;
  /** Labels in the middle, as parts of the drawing. */
  children?: ReactNode;
}

// Where large text outgrows the width, there is no empty room above and below.
const drawing = styleClass({ display: 'block', maxWidth: '100%', maxHeight: '100cqw', overflow: 'visible' });

const layOut = pie<PieSlice>()
  .sort(null)
  .value(({ value }) => Math.max(0, value));

const toPixels = (radius: number | string, height: number) =>
  typeof radius === 'number' ? radius : (Number.parseFloat(radius) / 100) * (height / 2);

const amountOf = ({ amount, value }: PieSlice) => amount ?? value;

/** A ring of slices in the order of the list. Large text makes it larger, too. */
export function PieChartFrame(props: PieChartFrameProps) {
  const { data, description, className, height, width = '100%', innerRadius = '80%', outerRadius = '100%' } = props;
  const { colors = defaultChartColorScale(data.length), format = formatCurrency, animationDuration } = props;
  const { hideHoverAnimation = true, updateShowLabel, centerText, children } = props;
  const [active, setActive] = useState<number>();
  const paths = useRef<(SVGPathElement | null)[]>([]);

  const sector = arc<{ startAngle: number; endAngle: number }>()
    // Neighbours may be of one colour, nearly.
    .padAngle(0.015)
    .innerRadius(toPixels(innerRadius, height))
    .outerRadius(toPixels(outerRadius, height));
  const sectors = layOut([...data]);
  useGlide(
    sectors.flatMap(({ startAngle, endAngle }) => [startAngle, endAngle]),
    (angles) => {
      data.forEach((_, index) => {
        const [startAngle = 0, endAngle = 0] = angles.slice(index * 2);
        paths.current[index]?.setAttribute('d', sector({ startAngle, endAngle }) ?? '');
      });
    },
    animationDuration,
  );

  const enter = (index: number, slice: PieSlice) => {
    setActive(index);
    updateShowLabel?.(false, slice.name, amountOf(slice));
  };
  const leave = () => {
    setActive(undefined);
    updateShowLabel?.(true, '', '');
  };
  const activeSector = active === undefined ? undefined : sectors[active];

  return (
    <svg
      role="group"
      aria-label={description}
      className={cx(className, drawing)}
      style={{ width: width === '100%' ? width : pxToRem(width), height: pxToRem(height) }}
      viewBox={`${-height / 2} ${-height / 2} ${height} ${height}`}
    >
      {sectors.map((one, index) => (
        <path
          key={one.data.id}
          ref={(path) => {
            paths.current[index] = path;
          }}
          role="img"
          aria-label={`${index + 1}. ${one.data.name}, ${format(amountOf(one.data))}`}
          d={sector(one) ?? ''}
          fill={colors(index)}
          pointerEvents={hideHoverAnimation ? 'none' : undefined}
          onMouseEnter={hideHoverAnimation ? undefined : () => enter(index, one.data)}
          onMouseLeave={hideHoverAnimation ? undefined : leave}
        />
      ))}
      {activeSector && (
        <PieActiveSector
          startAngle={activeSector.startAngle}
          endAngle={activeSector.endAngle}
          outerRadius={toPixels(outerRadius, height)}
          fill={colors(active!)}
          centerText={centerText}
        />
      )}
      {children}
    </svg>
  );
}
