import { mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

export const useAccountCardStyles = makeStyles(({ palette, pxToRem, shadows, spacing, typography }) => {
  const small = { color: palette.grey.dark, fontSize: pxToRem(14), lineHeight: 1.4 };
  return {
    item: { boxShadow: shadows.sm, '&:not(:last-child)': { borderBottom: `1px solid ${palette.grey.light}` } },
    card: { borderRadius: 'inherit', boxShadow: 'none' },
    link: {
      transition: 'box-shadow 100ms',
      '@media (hover: hover)': {
        '&:hover': { backgroundColor: palette.default.main, boxShadow: `inset 4px 0 ${palette.callToAction.main}` },
      },
    },
    row: {
      display: 'flex',
      alignItems: 'center',
      gap: spacing(3),
      minHeight: pxToRem(72),
      padding: spacing(2, 3),
      // Large text moves the amount below the name.
      [mediaQueries.md.max]: { flexWrap: 'wrap', gap: `${pxToRem(4)} ${pxToRem(12)}` },
    },
    badge: {
      display: 'inline-flex',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 0,
      width: pxToRem(40),
      height: pxToRem(40),
      borderRadius: '50%',
      backgroundColor: palette.primary.light,
      color: palette.primary.main,
      fontSize: pxToRem(14),
      fontWeight: typography.fontWeightBold,
      letterSpacing: '0.02em',
    },
    description: { flex: `1 1 ${pxToRem(84)}`, minWidth: 0, overflowWrap: 'break-word' },
    name: { display: 'block', fontWeight: typography.fontWeightBold, lineHeight: 1.35 },
    detail: { ...small, display: 'block' },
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
