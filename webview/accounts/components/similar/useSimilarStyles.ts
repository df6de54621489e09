/*
 * Styles for a list of similar transactions: a centred summary, the rows and a centred area below
 * them. The rows class reaches its descendants through plain class names, so the markup has to
 * carry chosen, date, description and the others itself.
 */
import { makeStyles } from '@/ui-kit/style';

/**
 * Each li has its 3px left border from the start, only transparent, so choosing a row changes
 * colours and does not push its content sideways.
 */
export const useSimilarStyles = makeStyles(({ palette, pxToRem, shadows, spacing }) => ({
  summary: { marginBottom: spacing(3), overflowWrap: 'anywhere', textAlign: 'center' },
  rows: {
    'marginTop': spacing(2),
    'backgroundColor': palette.common.white,
    'boxShadow': shadows.sm,
    '& li': { padding: spacing(1, 3), borderLeft: '3px solid transparent' },
    '& li + li': { borderTop: `1px solid ${palette.grey.light}` },
    '& li.chosen': { borderLeftColor: palette.callToAction.main, backgroundColor: palette.default.main },
    '& .similar-transaction': { display: 'flex', flexWrap: 'wrap', gap: spacing(1, 3), padding: spacing(2, 0) },
    '& .date': { flex: `0 0 ${pxToRem(48)}` },
    // Large text moves the amount below the name.
    '& .description': { display: 'flex', flex: `1 1 ${pxToRem(110)}`, flexDirection: 'column', minWidth: 0, overflowWrap: 'anywhere' },
    '& .account': { fontStyle: 'italic' },
    '& .amount': { marginLeft: 'auto', fontVariantNumeric: 'tabular-nums', whiteSpace: 'nowrap' },
  },
  more: { display: 'flex', justifyContent: 'center', padding: spacing(3, 0) },
}));
