/*
 * Draws a titled box around one sample, with spacing, colours and shadow from the theme. The
 * children stand in normal flow unless `row` is set.
 */
import type { ReactNode } from 'react';
import { boxCorner } from '@/core/theme';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

interface ExhibitProps {
  title: string;
  /** Puts the children in a row that wraps. */
  row?: boolean;
  className?: string;
  children: ReactNode;
}

/**
 * As a grid or flex item the box would refuse to get narrower than its content; `minWidth: 0`
 * lifts that limit, so wide samples can scroll or be cut inside it.
 */
const useStyles = makeStyles((theme) => ({
  exhibit: {
    minWidth: 0,
    padding: theme.spacing(4),
    marginBottom: theme.spacing(4),
    backgroundColor: theme.palette.background.paper,
    borderRadius: boxCorner,
    boxShadow: theme.shadows.sm,
  },
  title: { display: 'block', marginBottom: theme.spacing(3) },
  row: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing(3) },
}));

/** One case of the shop window. */
export function Exhibit({ title, row = false, className, children }: ExhibitProps) {
  const classes = useStyles();
  return (
    <div className={cx('exhibit', className, classes.exhibit)}>
      <Text as="h3" size="sm" weight="bold" color="grey.dark" className={classes.title}>
        {title}
      </Text>
      <div className={row ? classes.row : undefined}>{children}</div>
    </div>
  );
}
