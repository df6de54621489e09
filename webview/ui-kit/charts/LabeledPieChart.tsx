/*
 * Puts a text into the middle of a PieChartFrame: a single centred line, or PieCenterLabel as soon
 * as a second or third text is given. The frame draws either one as its child, around the origin
 * at the ring's centre.
 */
import { PieCenterLabel } from './PieCenterLabel';
import { PieChartFrame, type PieChartFrameProps } from './PieChartFrame';

export interface LabeledPieChartProps extends Omit<PieChartFrameProps, 'children'> {
  /** In the middle of the ring. */
  labelText?: string;
  /** Pixels; three lines have sizes of their own. */
  labelSize?: number;
  /**
   * Needs labelText: without that the middle stays empty.
   */
  middleLabelText?: string;
  bottomLabelText?: string;
}

/** A ring with a text in its middle. */
export function LabeledPieChart({
  labelText,
  labelSize = 16,
  middleLabelText,
  bottomLabelText,
  ...chart
}: LabeledPieChartProps) {
  // Read without being taken out of chart, as the frame needs both too.
  const { className, height } = chart;
  // An empty string counts as no line.
  const isSingleLine = !middleLabelText && !bottomLabelText;
  return (
    <PieChartFrame {...chart}>
      {labelText && isSingleLine && (
        <text
          className={className && `${className}-label`}
          textAnchor="middle"
          dominantBaseline="central"
          fill="currentColor"
          fontSize={labelSize}
        >
          {labelText}
        </text>
      )}
      {labelText && !isSingleLine && (
        <PieCenterLabel
          className={className}
          height={height}
          mainLabel={labelText}
          middleLabel={middleLabelText}
          bottomLabel={bottomLabelText}
        />
      )}
    </PieChartFrame>
  );
}
