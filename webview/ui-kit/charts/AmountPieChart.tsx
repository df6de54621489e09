import { AnimatedAmountLabel } from './AnimatedAmountLabel';
import { PieChartFrame, type PieChartFrameProps } from './PieChartFrame';

export interface AmountPieChartProps extends Omit<PieChartFrameProps, 'children'> {
  bottomLabel?: string;
  shouldShowLabel: boolean;
}

/** A ring with its total in the middle. */
export function AmountPieChart({ bottomLabel, shouldShowLabel, ...chart }: AmountPieChartProps) {
  const { data, format, animationDuration } = chart;
  return (
    <PieChartFrame {...chart}>
      {shouldShowLabel && <AnimatedAmountLabel {...{ data, format, animationDuration, bottomLabel }} />}
    </PieChartFrame>
  );
}
