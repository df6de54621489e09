import { makeStyles } from '@/ui-kit/style';

/** Two lists side by side where there is room. */
export const useColumnStyles = makeStyles(({ spacing }) => ({
  columns: {
    display: 'grid',
    // Wide enough for an email address in one line.
    gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 15rem), 1fr))',
    gap: spacing(4),
    overflowWrap: 'anywhere',
  },
  entries: { display: 'grid', gap: spacing(3), alignContent: 'start' },
}));
