/*
 * Builds the classes for an account's entry in the list. The shared card row styles come first,
 * and the entries below add to them or replace them. The amount keeps to the right edge under a
 * capped width, which is tighter on narrow screens, so the description beside it has room to wrap.
 */
import { mediaQueries } from '@/core/theme';
import { cardRowStyles } from '@/ui-kit/lists/cardRowStyles';
import { makeStyles } from '@/ui-kit/style';

export const useAccountCardStyles = makeStyles((theme) => {
  const { palette, pxToRem, spacing, typography } = theme;
  // Base for the two smaller texts. Both spread it first, so what follows wins: the additional
  // amount ends up in the contrast colour, not in this grey.
  const small = { color: palette.grey.dark, fontSize: pxToRem(14), lineHeight: 1.4 };
  // The row is split off because the object below has a row of its own, and a later key replaces
  // an earlier one whole. Spreading it back in there keeps the shared rules beside the added media
  // query.
  const { row, ...shared } = cardRowStyles(theme);
  return {
    ...shared,
    // Large text moves the amount below the name.
    row: { ...row, [mediaQueries.md.max]: { flexWrap: 'wrap', gap: `${pxToRem(4)} ${pxToRem(12)}` } },
    description: { flex: `1 1 ${pxToRem(84)}`, minWidth: 0, overflowWrap: 'break-word' },
    amount: {
      position: 'relative',
      minWidth: 'min-content',
      maxWidth: '65%',
      marginLeft: 'auto',
      textAlign: 'right',
      [mediaQueries.md.max]: { maxWidth: '44%' },
    },
    amountText: {
      display: 'block',
      fontSize: pxToRem(17),
      fontVariantNumeric: 'tabular-nums',
      fontWeight: typography.fontWeightBold,
      lineHeight: 1.35,
      whiteSpace: 'nowrap',
    },
    amountType: {
      ...small,
      display: 'block',
      textWrap: 'balance',
      '&::first-letter': { textTransform: 'uppercase' },
      '&.sync-error': { color: palette.error.main },
      // The Pay button needs the place.
      [`${mediaQueries.md.min} and (hover: hover)`]: {
        '.account-item:hover &:has(+ .quick-pay-btn), &:has(+ .quick-pay-btn:is(:focus-visible, [aria-busy]))': {
          visibility: 'hidden',
        },
      },
    },
    additional: {
      display: 'flex',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      gap: spacing(1, 4),
      margin: spacing(0, 3),
      // Under the name, so that the full lines part the accounts.
      marginLeft: pxToRem(72),
      padding: spacing(2, 0),
      borderTop: `1px solid ${palette.grey.light}`,
      backgroundColor: 'transparent',
      boxShadow: 'none',
    },
    additionalAmount: { ...small, fontVariantNumeric: 'tabular-nums', color: palette.default.contrastText, marginLeft: spacing(2) },
  };
});
