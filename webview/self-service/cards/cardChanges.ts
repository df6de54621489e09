import { eventService } from '@/core/events';
import { useEvent } from '@/ui-kit/hooks/useEvent';

const CHANGED = 'cards:changed';

/** All screens with cards read them again: also one that was opened while the change was still on its way. */
export const tellCardChange = (): void => eventService.dispatchEvent(CHANGED);

export const useCardChanges = (reload: () => unknown): void => useEvent(CHANGED, reload);
