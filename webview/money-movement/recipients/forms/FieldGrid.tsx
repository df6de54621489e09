import type { ReactNode } from 'react';
import { mediaQueries } from '@/core/theme';
import { cx, makeStyles } from '@/ui-kit/style';

const COLUMNS = 6;

const useStyles = makeStyles(({ spacing }) => ({
  grid: { display: 'grid', gridTemplateColumns: `repeat(${COLUMNS}, minmax(0, 1fr))`, columnGap: spacing(4) },
  cell: { gridColumn: 'span 6' },
  phoneHalf: { gridColumn: 'span 3' },
  half: { [mediaQueries.md.min]: { gridColumn: 'span 3' } },
  third: { [mediaQueries.md.min]: { gridColumn: 'span 2' } },
}));

/** The fields of a form, in one column on phones. */
export function FieldGrid({ children }: { children: ReactNode }) {
  return <div className={useStyles().grid}>{children}</div>;
}

export interface FieldCellProps {
  /** How many such fields stand in a row. */
  weight?: 1 | 2 | 3;
  phoneWeight?: 1 | 2;
  children?: ReactNode;
}

export function FieldCell({ weight = 1, phoneWeight = 1, children }: FieldCellProps) {
  const classes = useStyles();
  const wide = { 1: undefined, 2: classes.half, 3: classes.third }[weight];
  return <div className={cx(classes.cell, phoneWeight === 2 && classes.phoneHalf, wide)}>{children}</div>;
}
