import { eventService } from '@/core/events';
import { useEvent } from '@/ui-kit/hooks/useEvent';

const CHANGED = 'zelle:activity:changed';

/** All screens with activity read it again: also one that was opened while the change was still on its way. */
export const tellActivityChange = (): void => eventService.dispatchEvent(CHANGED);

export const useActivityChanges = (reload: () => unknown): void => useEvent(CHANGED, reload);
