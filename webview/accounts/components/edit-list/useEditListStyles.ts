/*
 * Holds the styles that the form and its account rows share, from the coloured header down to the
 * footer with the buttons.
 */
import { roomToStick, sideRoom } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

export const useEditListStyles = makeStyles(({ palette, pxToRem, shadows, spacing, typography }) => {
  // Spread first into the line for showing all, the account, the star and the toggle, so that what
  // follows can add to it or override it.
  const row = { display: 'flex', alignItems: 'center' };
  // The form is a column at least as high as its container and the body takes the spare height,
  // which keeps the footer at the bottom under a short list. In a row, the description may shrink
  // and break anywhere, so a long name doesn't push the toggle out; if the toggle wraps, its
  // automatic margin keeps it on the right.
  return {
    form: { display: 'flex', flexDirection: 'column', minHeight: '100%' },
    header: {
      backgroundColor: palette.primary.main,
      color: palette.primary.contrastText,
      '& .close-btn': { color: 'inherit' },
      '& .close-btn:hover': { color: palette.grey.dark },
    },
    body: { flex: '1 0 auto', padding: `${spacing(3)} ${sideRoom} ${spacing(4)}` },
    showAll: {
      ...row,
      justifyContent: 'flex-end',
      minHeight: pxToRem(44),
      paddingRight: spacing(3),
      cursor: 'pointer',
    },
    group: { marginBottom: spacing(3) },
    groupName: { padding: spacing(2, 0) },
    account: {
      ...row,
      flexWrap: 'wrap',
      gap: spacing(2),
      minHeight: pxToRem(64),
      padding: spacing(1, 3, 1, 2),
      backgroundColor: palette.common.white,
      boxShadow: shadows.sm,
      '&:not(:last-child)': { borderBottom: `1px solid ${palette.grey.light}` },
    },
    favorite: {
      ...row,
      justifyContent: 'center',
      flexShrink: 0,
      width: pxToRem(44),
      height: pxToRem(44),
      color: palette.callToAction.main,
    },
    description: { flex: '1 1 5rem', minWidth: 0, overflowWrap: 'anywhere' },
    name: { display: 'block', fontWeight: typography.fontWeightBold, lineHeight: 1.35 },
    number: { color: palette.grey.dark, fontSize: pxToRem(14) },
    toggle: { ...row, marginLeft: 'auto', color: palette.grey.dark, fontSize: pxToRem(14), cursor: 'pointer' },
    footer: {
      [roomToStick]: { position: 'sticky' },
      bottom: 0,
      zIndex: 1,
      display: 'flex',
      gap: spacing(3),
      padding: spacing(3),
      // Phones with rounded corners keep the lowest strip for themselves.
      paddingBottom: 'max(1rem, env(safe-area-inset-bottom))',
      backgroundColor: palette.common.white,
      boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.12)',
    },
  };
});
