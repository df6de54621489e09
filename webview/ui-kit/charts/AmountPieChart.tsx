import { AnimatedAmountLabel } from './AnimatedAmountLabel';
import { PieChartFrame, type PieChartFrameProps } from './PieChartFrame';

export interface AmountPieChartProps extends Omit<PieChartFrameProps, 'children' | 'innerRadius'> {
  /** Pixels. */
  innerRadius: number;
  bottomLabel?: string;
  shouldShowLabel: boolean;
}

/** A ring with its total in the middle. */
export function AmountPieChart({ bottomLabel, shouldShowLabel, ...chart }: AmountPieChartProps) {
  const { data, format, animationDuration } = chart;
  return (
    <PieChartFrame {...chart}>
      {/* Hidden and not taken out, or it would count up from zero each time. */}
      <AnimatedAmountLabel
        {...{ data, format, animationDuration, bottomLabel }}
        room={chart.innerRadius * 2}
        isHidden={!shouldShowLabel}
      />
    </PieChartFrame>
  );
}
