import { arc } from 'd3-shape';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';

interface PieActiveSectorProps {
  startAngle: number;
  endAngle: number;
  outerRadius: number;
  fill: string;
  centerText?: string;
}

/** Marks the slice under the pointer with a thin line outside, and names it in the middle. */
export function PieActiveSector({ startAngle, endAngle, outerRadius, fill, centerText }: PieActiveSectorProps) {
  const gap = useIsMobile() ? 2 : 3;
  const line = arc<null>()
    .startAngle(startAngle)
    .endAngle(endAngle)
    .innerRadius(outerRadius + gap)
    .outerRadius(outerRadius + gap + 2);
  return (
    <g pointerEvents="none">
      <path d={line(null) ?? ''} fill={fill} />
      <text y={8} textAnchor="middle" fill={fill} fontSize={20} fontWeight="bold">
        {centerText}
      </text>
    </g>
  );
}
