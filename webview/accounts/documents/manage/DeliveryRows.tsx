/*
 * Draws label and field pairs as an unmarked list, stacked by default and set in a line from the
 * md breakpoint up.
 */
import type { ReactNode } from 'react';
import { mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

/**
 * From md up the label starts at 9rem and takes the spare width, while the field starts at 13rem
 * and may shrink but not grow. The selectors count on exactly two children in a row. The label may
 * break anywhere, so a long name does not push the field aside.
 */
const useStyles = makeStyles((theme) => ({
  rows: { listStyle: 'none', margin: 0, padding: 0 },
  row: {
    display: 'grid',
    gap: theme.spacing(2),
    alignItems: 'center',
    padding: theme.spacing(3, 0),
    borderBottom: `1px solid ${theme.palette.grey.light}`,
    [mediaQueries.md.min]: {
      'display': 'flex',
      'flexWrap': 'wrap',
      'padding': theme.spacing(2, 0),
      '& > :first-child': { flex: '1 1 9rem' },
      '& > :last-child': { flex: '0 1 13rem' },
    },
  },
  label: { minWidth: 0, overflowWrap: 'anywhere', [mediaQueries.md.max]: { fontWeight: theme.typography.fontWeightBold } },
}));

interface DeliveryRowsProps {
  /**
   * The id is the React key, so it has to be unique within the list.
   */
  rows: { id: number | string; label: ReactNode; field: ReactNode }[];
}

/** What is delivered, and how, side by side; on phones one below the other. */
export function DeliveryRows({ rows }: DeliveryRowsProps) {
  const classes = useStyles();
  return (
    <ul className={classes.rows}>
      {rows.map(({ id, label, field }) => (
        <li key={id} className={classes.row}>
          <Text className={classes.label}>{label}</Text>
          <div>{field}</div>
        </li>
      ))}
    </ul>
  );
}
