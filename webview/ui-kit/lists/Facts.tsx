import type { ReactNode } from 'react';
import { mediaQueries } from '@/core/theme';
import { cx, makeStyles } from '@/ui-kit/style';
import { factLine } from './factLine';

const useStyles = makeStyles((theme) => ({
  list: {
    display: 'grid',
    gridTemplateColumns: 'minmax(0, 1fr)',
    gap: theme.spacing(3, 4),
    margin: 0,
    [mediaQueries.md.min]: { '&:not(.compact)': { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' } },
  },
  lines: { 'margin': 0, '& > *': factLine(theme), '&& dt': { fontWeight: theme.typography.fontWeightRegular } },
  fact: {
    'overflowWrap': 'anywhere',
    '& dt': { fontWeight: theme.typography.fontWeightBold },
    '& dd': { margin: 0 },
    '& p': { margin: 0 },
  },
}));

interface FactsProps {
  /** One below the other at every width. */
  compact?: boolean;
  /** Each value beside its label, as in every review and receipt. */
  lines?: boolean;
  children: ReactNode;
}

/** Labels with their values, two in a row where there is room. */
export function Facts({ compact, lines, children }: FactsProps) {
  const classes = useStyles();
  return <dl className={lines ? classes.lines : cx(classes.list, compact && 'compact')}>{children}</dl>;
}

interface FactProps {
  label?: string;
  className?: string;
  /** Without it nothing is shown. */
  children?: ReactNode;
}

export function Fact({ label, className, children }: FactProps) {
  const classes = useStyles();
  if (children === undefined || children === null || children === '' || children === false) return null;
  return (
    <div className={cx(className, classes.fact)}>
      <dt>{label}</dt>
      <dd>{children}</dd>
    </div>
  );
}
