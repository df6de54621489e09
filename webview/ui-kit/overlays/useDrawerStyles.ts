/*
 * Styles a drawer that slides in from one edge of the window, over an overlay that fades along
 * with it. The placement picks the edge and the slide's direction, the size its limit.
 */
import { makeStyles } from '@/ui-kit/style';

export type DrawerPlacement = 'top' | 'bottom' | 'left' | 'right';
/** `sheet` is as high as its content, also when that grows, and leaves the page in sight. */
export type DrawerSize = 'xs' | 'md' | 'full' | 'contain' | 'sheet';

/**
 * Where the panel starts when entering and ends when exiting: moved by its own full size past its
 * edge.
 */
const away: Record<DrawerPlacement, string> = {
  top: 'translateY(-100%)',
  bottom: 'translateY(100%)',
  left: 'translateX(-100%)',
  right: 'translateX(100%)',
};

/**
 * Limits the width of side drawers and the height of the others. 'full' and 'contain' have no
 * entry and so no limit.
 */
const limits: Partial<Record<DrawerSize, string>> = { xs: '20rem', md: '35rem', sheet: '90%' };

/**
 * 'left' with 'md' gives `top: 0, left: 0, maxWidth: '35rem'`; 'bottom' with 'sheet' gives `left:
 * 0, bottom: 0, maxHeight: '90%'`.
 */
function edges(placement: DrawerPlacement, size: DrawerSize) {
  if (placement === 'left' || placement === 'right') return { top: 0, [placement]: 0, maxWidth: limits[size] };
  const full = size === 'full' && placement === 'bottom' ? { top: 0 } : {};
  return { ...full, left: 0, [placement]: 0, maxHeight: limits[size] };
}

export const useDrawerStyles = makeStyles(
  ({ palette, shadows, zIndex }, { placement, size }: { placement: DrawerPlacement; size: DrawerSize }) => ({
    // One layer each: the overlay of a drawer also covers the drawers below it.
    layer: { position: 'relative', zIndex: zIndex.drawer },
    panel: {
      position: 'fixed',
      zIndex: zIndex.drawer,
      ...edges(placement, size),
      width: '100%',
      height: size === 'sheet' ? 'auto' : '100%',
      overflow: 'auto',
      overscrollBehavior: 'contain',
      backgroundColor: palette.default.main,
      boxShadow: size === 'full' ? undefined : shadows.lg,
      color: palette.default.contrastText,
      transition: 'transform 400ms cubic-bezier(0.65, 0, 0.35, 1)',
      '&.exiting': { transform: away[placement] },
      '@starting-style': { '&.entering': { transform: away[placement] } },
      '&:focus': { outline: 'none' },
    },
    overlay: {
      position: 'fixed',
      zIndex: zIndex.drawer - 1,
      inset: 0,
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
      opacity: 1,
      transition: 'all 400ms',
      '&.exiting': { opacity: 0 },
      '@starting-style': { '&.entering': { opacity: 0 } },
    },
  }),
);
