import { mediaQueries, type AppTheme } from '@/core/theme';
import { makeStyles, useComponentTheme } from '@/ui-kit/style';

/** Beside the name; the caller gives it a size. */
export const transactionSign = ({ palette }: AppTheme) =>
  ({
    'flexShrink': 0,
    'borderRadius': '50%',
    'objectFit': 'contain',
    // Quiet, and so that all names begin at one place.
    '&.none': {
      display: 'inline-flex',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.grey.light,
      color: palette.grey.dark,
    },
  }) as const;

const useStyles = makeStyles((theme, { credit, debit }: { credit: string; debit: string }) => ({
  lists: {
    'position': 'relative',
    'containerType': 'inline-size',
    '& .transactions-date-group': { marginBottom: theme.spacing(2) },
    '& .transactions-block': {
      // Blocks out of sight cost nothing, however many there are.
      contentVisibility: 'auto',
      // Room for the shadows, which a block cuts off at its edge.
      margin: '0 -8px',
      padding: '0 8px',
      '&:not(:first-child) > :first-child': { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
      '&:not(:last-child) > :last-child': { borderRadius: 0, borderBottom: `0.5px solid ${theme.palette.grey.light}` },
    },
    '& .transaction-item': {
      containerType: 'inline-size',
      padding: theme.spacing(2, 3, 2, 2),
      '&.disabled': {
        paddingLeft: theme.pxToRem(5),
        borderLeft: `3px dashed ${theme.palette.grey.main}`,
        color: theme.palette.grey.dark,
      },
    },
    '& .transaction-summary': { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing(1, 3) },
    '& .date-display': { flex: `0 0 ${theme.pxToRem(40)}`, lineHeight: 1.2 },
    '& .merchant-logo': { ...transactionSign(theme), width: theme.pxToRem(32), height: theme.pxToRem(32) },
    // As wide as its longest word: where that has no room, the amount stands below.
    '& .description': { flex: `1 1 ${theme.pxToRem(80)}`, maxWidth: '100%' },
    '& .name-row': { display: 'flex', alignItems: 'center', gap: theme.spacing(1) },
    '& .name': {
      display: '-webkit-box',
      WebkitBoxOrient: 'vertical',
      WebkitLineClamp: 2,
      overflow: 'hidden',
      overflowWrap: 'break-word',
    },
    '& .check-image': { flexShrink: 0, color: theme.palette.grey.dark },
    '& .details': {
      display: 'block',
      contain: 'inline-size',
      overflow: 'hidden',
      color: theme.palette.grey.dark,
      fontSize: theme.pxToRem(12),
      whiteSpace: 'nowrap',
      textOverflow: 'ellipsis',
    },
    '& .check-number + .category': {
      marginLeft: theme.spacing(2),
      paddingLeft: theme.spacing(2),
      borderLeft: `1px solid ${theme.palette.grey.main}`,
    },
    '& .figures': { flexShrink: 0, marginLeft: 'auto', textAlign: 'right', fontVariantNumeric: 'tabular-nums', whiteSpace: 'nowrap' },
    '& .amount': { display: 'block', fontWeight: theme.typography.fontWeightBold },
    '& .balance': { display: 'block', color: theme.palette.grey.dark, fontSize: theme.pxToRem(12) },
    '& .posted-transactions-list .amount.credit': { color: credit },
    '& .posted-transactions-list .amount.debit': { color: debit },
    '@container (max-width: 18em)': { '& .name': { WebkitLineClamp: 3 } },
    // With large text the name has a line of its own, and every word is whole.
    '@container (max-width: 14em)': {
      '& .description': { order: 1, flexBasis: '100%' },
      '& .name': { display: 'block' },
      '& .details': { whiteSpace: 'normal', overflowWrap: 'anywhere' },
    },
    // A name that stays in one line leaves room for the next transaction.
    [mediaQueries.md.max]: {
      '& .transaction-item': { paddingRight: theme.spacing(2) },
      '& .transaction-summary': { columnGap: theme.spacing(2) },
    },
    [mediaQueries.sm.max]: {
      '& .transaction-summary': { flexDirection: 'column', alignItems: 'stretch', gap: theme.spacing(1) },
      '& .date-display, & .figures': { textAlign: 'left !important' },
    },
  },
}));

/** The look of all rows at once, in the bank's colours for amounts. */
export function useTransactionStyles() {
  const { credit, debit } = useComponentTheme('postedTransactionAmount');
  return useStyles({ credit, debit });
}
