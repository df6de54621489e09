import { useRef } from 'react';
import { formatCurrency, sumAmounts } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import type { PieSlice } from './PieSlice';
import { useGlide } from './useGlide';

interface AnimatedAmountLabelProps {
  data: readonly PieSlice[];
  bottomLabel?: string;
  /** The ring's inner diameter. */
  room: number;
  isHidden?: boolean;
  format?: (amount: number) => string;
  animationDuration?: number;
}

/** The total of the slices, which counts up or down to its new value. */
export function AnimatedAmountLabel(props: AnimatedAmountLabelProps) {
  const { data, bottomLabel, room, isHidden, format = formatCurrency, animationDuration } = props;
  const isMobile = useIsMobile();
  const label = useRef<SVGTextElement>(null);
  const total = sumAmounts(data.map(({ value }) => value));
  useGlide(
    [total],
    ([amount = 0]) => {
      if (label.current) label.current.textContent = format(amount);
    },
    animationDuration,
  );
  const { length } = formatCurrency(total);
  const size = isMobile ? (length > 13 ? 16 : 19) : length > 13 ? 20 : 23;
  // A digit is a little more than half as wide as it is high.
  const largest = (room * 0.9) / (length * 0.6);
  return (
    <g textAnchor="middle" fill="currentColor" visibility={isHidden ? 'hidden' : undefined}>
      <text ref={label} y={4} fontWeight="bold" fontSize={Math.min(size, largest)}>
        {format(total)}
      </text>
      {bottomLabel && (
        <text y={28} fontSize={14}>
          {bottomLabel}
        </text>
      )}
    </g>
  );
}
