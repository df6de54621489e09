import { mediaQueries, zIndices } from './breakpoints';
import { getComponentStyles } from './componentStyles';
import type { AppTheme } from './types';
import { boxCorner, pxToRem, sideRoom, spacing } from './units';

const kinds = ['success', 'error', 'warning', 'info'] as const;

function kindStyles(kind: (typeof kinds)[number], theme: AppTheme): Record<string, any> {
  const { backgroundColor, borderColor, textColor, iconBackgroundColor } = getComponentStyles(`${kind}Notification`, theme);
  return {
    [`.toaster-container.toast-${kind}`]: {
      backgroundColor,
      border: borderColor === '' ? 'none' : `1px solid ${borderColor}`,
      '&, .toast-title, .toast-message, .toast-close, button': { color: textColor },
      '.toast-icon': { color: iconBackgroundColor },
      '&.read-more .toast-body::after': {
        background: `linear-gradient(to bottom, transparent 55%, ${backgroundColor} 90%)`,
      },
    },
  };
}

/**
 * Toasts: one layer per position (`toast-wrapper`, `toast-position-topRight`)
 * holds elements with `toaster-container` and `toast-success` or another kind.
 */
export function toastStyles(theme: AppTheme): Record<string, any> {
  const { palette, typography } = theme;
  return {
    '.toast-wrapper': {
      position: 'fixed',
      zIndex: zIndices.notifications,
      // Below the page's own way back, which wide screens have at the other side, and the one on top of a drawer.
      top: pxToRem(56),
      [mediaQueries.md.max]: { top: 'max(var(--covered-top, 0px), 4rem)' },
      right: 0,
      left: 0,
      // It moves out of the way at once, and is measured right after.
      transition: 'none !important',
      display: 'flex',
      flexDirection: 'column',
      alignItems: 'center',
      pointerEvents: 'none',
      '&.toast-position-topRight': { alignItems: 'flex-end' },
      '&.toast-position-topLeft': { alignItems: 'flex-start' },
    },
    '.toaster-container': {
      position: 'relative',
      display: 'flex',
      flexWrap: 'wrap',
      alignItems: 'flex-start',
      width: `calc(100% - 2 * ${spacing(2)})`,
      minHeight: 50,
      margin: `${spacing(2)} ${spacing(2)} 0`,
      // The close control stays as large as it is.
      padding: `${spacing(3)} 56px ${spacing(3)} ${sideRoom}`,
      borderRadius: boxCorner,
      fontFamily: typography.fontFamily,
      lineHeight: 1.4,
      boxShadow: theme.shadows.lg,
      pointerEvents: 'auto',
      [mediaQueries.md.min]: { width: '50vw' },
      [mediaQueries.lg.min]: { width: '30vw' },
      '.toast-icon': { flex: '0 0 auto', marginRight: pxToRem(12), '& > svg': { width: pxToRem(24), height: pxToRem(24) } },
      '.toast-body': { position: 'relative', flex: '1 1 0', minWidth: 0, overflowWrap: 'anywhere' },
      '.toast-title': { fontWeight: typography.fontWeightBold },
      '.toast-buttons': { flex: '1 0 100%', marginTop: spacing(2) },
      '.toast-close': {
        position: 'absolute',
        top: 3,
        right: 6,
        display: 'inline-flex',
        alignItems: 'center',
        justifyContent: 'center',
        width: 44,
        height: 44,
        padding: 0,
        border: 0,
        borderRadius: '50%',
        background: 'transparent',
        '&:focus': { outlineColor: palette.callToAction.main },
      },
      '.read-more-btn': { minHeight: 44, padding: 0, border: 0, background: 'transparent', textDecoration: 'underline' },
      '&.read-more .toast-body': { maxHeight: 100, overflow: 'hidden' },
      '&.read-more .toast-body::after': { content: '""', position: 'absolute', inset: 0, pointerEvents: 'none' },
    },
    ...Object.assign({}, ...kinds.map((kind) => kindStyles(kind, theme))),
    // After the kinds: the hovered close control has its own ground and colour.
    '.toaster-container .toast-close.toast-close:hover': {
      backgroundColor: palette.grey.light,
      color: palette.grey.dark,
    },
  };
}
