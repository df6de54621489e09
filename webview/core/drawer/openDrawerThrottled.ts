import { dispatch } from '@/core/global';
import { openDrawer, type DrawerItem } from './slice';

const PAUSE = 1000;
let openedAt = -Infinity;

/** How screens open drawers: a second press within a second opens no second drawer. */
export function openDrawerThrottled(component: DrawerItem['component'], className?: string): void {
  const now = performance.now();
  if (now - openedAt < PAUSE) return;
  openedAt = now;
  dispatch(openDrawer(component, className));
}
