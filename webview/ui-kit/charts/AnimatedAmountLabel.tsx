import { useRef } from 'react';
import { formatCurrency, sumAmounts } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import type { PieSlice } from './PieSlice';
import { useGlide } from './useGlide';

interface AnimatedAmountLabelProps {
  data: readonly PieSlice[];
  bottomLabel?: string;
  format?: (amount: number) => string;
  animationDuration?: number;
}

/** The total of the slices, which counts up or down to its new value. */
export function AnimatedAmountLabel({ data, bottomLabel, format = formatCurrency, animationDuration }: AnimatedAmountLabelProps) {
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
  const isLong = formatCurrency(total).length > 13;
  return (
    <g textAnchor="middle" fill="currentColor">
      <text ref={label} y={4} fontWeight="bold" fontSize={isMobile ? (isLong ? 16 : 19) : isLong ? 20 : 23}>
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
