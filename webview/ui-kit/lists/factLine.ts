import type { AppTheme } from '@/core/theme';

/** A label at the left and its value at the right, one below the other: so every review and receipt is read. */
export const factLine = ({ palette, spacing }: AppTheme): Record<string, any> => ({
  'display': 'flex',
  // In large text the value stands below its label, in whole words.
  'flexWrap': 'wrap',
  'alignItems': 'baseline',
  'justifyContent': 'space-between',
  'gap': spacing(0, 3),
  'padding': spacing(2, 0),
  'overflowWrap': 'anywhere',
  '& > :first-child': { color: palette.grey.dark },
  '& > :last-child': { flex: '1 1 6rem', minWidth: 0, margin: 0, textAlign: 'right' },
  '&:not(:first-child)': { borderTop: `1px solid ${palette.grey.light}` },
});
