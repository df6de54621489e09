import { useState } from 'react';
import { boxCorner } from '@/core/theme';
import { AmountPieChart } from '@/ui-kit/charts/AmountPieChart';
import type { ColorScale } from '@/ui-kit/charts/colorScales';
import type { PieSlice } from '@/ui-kit/charts/PieSlice';
import { formatCurrency } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

interface PieChartWithDescriptionProps {
  data: readonly PieSlice[];
  colors: ColorScale;
  className: string;
  /** Stands below the total. */
  bottomLabel: string;
  description: string;
  /** In the middle while the pointer is on a slice. */
  centerText: string;
}

const useStyles = makeStyles((theme) => ({
  // By its width the ring knows how high it may be.
  ring: { containerType: 'inline-size' },
  // Takes no room: the box lies over what follows, so that nothing jumps.
  container: { position: 'relative', zIndex: 1, display: 'flex', justifyContent: 'center', height: 0, marginBottom: theme.spacing(3) },
  box: {
    position: 'absolute',
    top: theme.spacing(2),
    maxWidth: '80%',
    padding: theme.spacing(1, 3),
    borderRadius: boxCorner,
    backgroundColor: theme.palette.common.white,
    boxShadow: theme.shadows.md,
    textAlign: 'center',
    pointerEvents: 'none',
  },
}));

interface ChartDescriptionBoxProps {
  name: string;
  value: number | '';
}

function ChartDescriptionBox({ name, value }: ChartDescriptionBoxProps) {
  const classes = useStyles();
  const size = useIsMobile() ? 'sm' : undefined;
  return (
    <div className={classes.box}>
      <Text as="div" size={size} className="description-name">
        {name}
      </Text>
      <Text as="div" size={size} color="grey.dark" className="description-value">
        {formatCurrency(value)}
      </Text>
    </div>
  );
}

/** A ring with its total; under the pointer a slice tells its name and amount. */
export function PieChartWithDescription({ centerText, ...chart }: PieChartWithDescriptionProps) {
  const classes = useStyles();
  const [slice, setSlice] = useState<ChartDescriptionBoxProps>();
  return (
    <div>
      <div className={classes.ring}>
        <AmountPieChart
          {...chart}
          height={200}
          innerRadius={80}
          outerRadius={100}
          centerText={centerText}
          shouldShowLabel={!slice}
          hideHoverAnimation={false}
          updateShowLabel={(shouldShow, name, value) => setSlice(shouldShow ? undefined : { name, value })}
        />
      </div>
      <div className={`description-container ${classes.container}`}>
        {slice && <ChartDescriptionBox {...slice} />}
      </div>
    </div>
  );
}
