/*
 * Builds the style classes of a payee's card from the shared card-row styles, with sizes and
 * colours of the theme and separate rules for narrow screens.
 */
import { mediaQueries } from '@/core/theme';
import { cardRowStyles } from '@/ui-kit/lists/cardRowStyles';
import { makeStyles } from '@/ui-kit/style';

export const useRecipientCardStyles = makeStyles((theme) => {
  const { palette, pxToRem, spacing, typography } = theme;
  // The shared row is taken out because it is extended below rather than replaced; what stays in
  // shared is spread into the result, and its item also serves as the base of loading.
  const { row, ...shared } = cardRowStyles(theme);
  return {
    ...shared,
    // Large text moves the kind below the name.
    row: { ...row, [mediaQueries.md.max]: { flexWrap: 'wrap', gap: `${pxToRem(4)} ${pxToRem(12)}` } },
    description: { flex: `1 1 ${pxToRem(100)}`, minWidth: 0, overflowWrap: 'anywhere' },
    fact: {
      '&:not(:first-child)': { paddingLeft: spacing(2), borderLeft: `1px solid ${palette.grey.main}` },
      '&:not(:last-child)': { marginRight: spacing(1) },
    },
    kind: { minWidth: 'min-content', marginLeft: 'auto', textAlign: 'right', [mediaQueries.md.max]: { maxWidth: '40%' } },
    balance: { fontSize: pxToRem(17), fontWeight: typography.fontWeightBold, fontVariantNumeric: 'tabular-nums' },
    loading: { ...shared.item, backgroundColor: palette.common.white },
    arrow: { flexShrink: 0, color: palette.grey.main },
  };
});
