/*
 * Styles a dialog as a scrolling layer over the whole window, a dimmed overlay and the box itself.
 * The classes 'entering' and 'exiting' fade the layer with all it holds.
 */
import { boxCorner } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

/**
 * Named sizes; any other `size` is used as the width itself, so 'md' gives 28rem and '30rem' stays
 * 30rem.
 */
const widths: Record<string, string> = {
  xs: '20rem',
  sm: '24rem',
  md: '28rem',
  lg: '32rem',
  xl: '36rem',
  '2xl': '42rem',
  full: '100%',
};

/**
 * 'safe center' falls back to the start when the box is taller than the layer, so its top can
 * still be scrolled to.
 */
export const useDialogStyles = makeStyles(
  ({ palette, shadows, spacing, zIndex }, { size, isCentered }: { size: string; isCentered: boolean }) => ({
    layer: {
      position: 'fixed',
      // Above drawers, which ask their questions in dialogs, and below the toasts.
      zIndex: zIndex.drawer + 5,
      inset: 0,
      display: 'flex',
      justifyContent: 'center',
      alignItems: isCentered ? 'safe center' : 'flex-start',
      // Large text keeps its room on a small screen.
      padding: `min(${spacing(3)}, 4vw)`,
      overflowY: 'auto',
      overscrollBehavior: 'contain',
      transition: 'opacity 200ms',
      '&.exiting': { opacity: 0 },
      '@starting-style': { '&.entering': { opacity: 0 } },
    },
    overlay: { position: 'fixed', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
    content: {
      position: 'relative',
      width: '100%',
      maxWidth: widths[size] ?? size,
      padding: `min(${spacing(4)}, 6vw)`,
      borderRadius: boxCorner,
      backgroundColor: palette.common.white,
      boxShadow: shadows.lg,
      color: palette.common.black,
      overflowWrap: 'break-word',
      '&:focus': { outline: 'none' },
    },
  }),
);
