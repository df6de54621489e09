import { eventService } from '@/core/events';

/** Sticky headers measure their place again. */
export const triggerStickyUpdate = (): void => {
  eventService.dispatchEvent('updateSticky');
};
