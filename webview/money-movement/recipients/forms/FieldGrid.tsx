import type { ReactNode } from 'react';
import { mediaQueries } from '@/core/theme';
import { cx, makeStyles } from '@/ui-kit/style';

const GAP = '1.5rem';

const useStyles = makeStyles({
  grid: { display: 'flex', flexWrap: 'wrap', columnGap: GAP },
  cell: { flex: '0 0 100%', minWidth: 0 },
  // Side by side only while there is room for what is typed.
  phoneHalf: { flex: `1 1 calc((100% - ${GAP}) / 2)`, minWidth: '6.5rem' },
  half: { [mediaQueries.md.min]: { flex: `0 0 calc((100% - ${GAP}) / 2)` } },
  third: { [mediaQueries.md.min]: { flex: `0 0 calc((100% - 2 * ${GAP}) / 3)` } },
});

/** The fields of a form, in one column on phones. */
export function FieldGrid({ children }: { children: ReactNode }) {
  return (
    <div className={useStyles().grid} data-field="">
      {children}
    </div>
  );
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
