/*
 * Lays a search form out as a column of wrapping rows, in which a growing item starts at the rem
 * equivalent of 150 pixels and the button beside it never shrinks.
 */
import { mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

export const useSearchStyles = makeStyles((theme) => ({
  container: {
    display: 'flex',
    flexDirection: 'column',
    gap: theme.spacing(2),
    padding: theme.spacing(1, 0, 2),
    [mediaQueries.md.max]: { gap: theme.spacing(1) },
  },
  row: { display: 'flex', flexWrap: 'wrap', alignItems: 'flex-start', gap: theme.spacing(2) },
  grow: { flex: `1 1 ${theme.pxToRem(150)}`, minWidth: 0 },
  // As high as the input beside it.
  button: { flexShrink: 0, width: 'auto', minHeight: theme.pxToRem(44), maxHeight: 'none', whiteSpace: 'nowrap' },
}));
