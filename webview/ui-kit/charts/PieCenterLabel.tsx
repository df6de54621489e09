import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx } from '@/ui-kit/style';

interface PieCenterLabelProps {
  /** The chart's height, by which the lines keep their distance. */
  height: number;
  mainLabel: string;
  middleLabel?: string;
  bottomLabel?: string;
  className?: string;
}

/** Up to three lines in the middle of a ring; long ones are smaller. */
export function PieCenterLabel({ height, mainLabel, middleLabel = '', bottomLabel = '', className }: PieCenterLabelProps) {
  const isMobile = useIsMobile();
  const isLong = mainLabel.length > 8;
  const middle = height * 0.12;
  return (
    <g textAnchor="middle" fill="currentColor" className={cx(className && `${className}-label`)}>
      <text fontWeight="bold" fontSize={isMobile ? (isLong ? 16 : 19) : isLong ? 20 : 23}>
        {mainLabel}
      </text>
      <text y={middle} fontSize={middleLabel.length > 14 ? 9 : 13}>
        {middleLabel}
      </text>
      <text y={middle + height * 0.1} fontSize={bottomLabel.length > 9 ? 9 : 13}>
        {bottomLabel}
      </text>
    </g>
  );
}
