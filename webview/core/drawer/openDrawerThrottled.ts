import { dispatch, getState } from '@/core/global';
import { history } from '@/core/router';
import { getDrawerItems, openDrawer, type DrawerItem } from './slice';

/** The class of what lies over the page while the first drawer is fetched. */
export const DRAWER_COVER = 'drawer-cover';

/** A form on its way. Until it has slid in, Enter still reaches the button below that has asked for it. */
const ARRIVING = `.${DRAWER_COVER}, .velto-drawer.entering`;

const PAUSE = 1000;
let openedAt = -Infinity;

/** How screens open drawers: a second press within a second, or before the first one shows, opens no second drawer. */
export function openDrawerThrottled(component: DrawerItem['component'], className?: string): void {
  const now = performance.now();
  if (now - openedAt < PAUSE || document.querySelector(ARRIVING)) return;
  openedAt = now;
  dispatch(openDrawer(component, className));
}

/**
 * For a drawer that has to be fetched before it opens: remembers where it was asked for, and tells whether the customer
 * is still there, with no other drawer opened since.
 */
export function rememberPlace(): () => boolean {
  const { location } = history;
  const drawers = getDrawerItems(getState());
  return () => history.location === location && getDrawerItems(getState()).every((drawer) => drawers.includes(drawer));
}
