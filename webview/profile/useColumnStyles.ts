import { mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

/** Two lists side by side where there is room. */
export const useColumnStyles = makeStyles(({ spacing }) => ({
  columns: {
    display: 'grid',
    gridTemplateColumns: 'minmax(0, 1fr)',
    gap: spacing(4),
    overflowWrap: 'anywhere',
    [mediaQueries.md.min]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' },
  },
  entries: { display: 'grid', gap: spacing(3), alignContent: 'start' },
}));
