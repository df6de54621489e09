import { isMobileApp, requestNative } from '@/core/bridge';
import { HOME } from '@/core/navigation/home';
import type { History } from '@/core/router';

/** In place of an address: the native app shows the area in a window of its own and closes that. */
export const CLOSE_ZELLE_MODAL = 'closeZelleModal';

/**
 * Where the address says that leaving leads to. Anybody can write an address, so it counts only as a page of this
 * application: with one slash in front, else the start.
 */
export const readEntryPoint = (goBack: string): string => (/^\/(?![/\\])/.test(goBack) ? goBack : '/');

/** Leaves a screen, or the whole area, for that place. */
export function goTo(history: History, place: string): void {
  if (place === CLOSE_ZELLE_MODAL && isMobileApp()) void requestNative(CLOSE_ZELLE_MODAL);
  else history.goUpTo(place === CLOSE_ZELLE_MODAL || place === '/' ? HOME : place);
}
