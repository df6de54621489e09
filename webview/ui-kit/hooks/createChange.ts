import { eventService } from '@/core/events';
import { useEvent } from './useEvent';

/**
 * A change that several screens show: the function to tell of it, and the hook of those that then read again. They hear
 * it also where they were opened while the change was still on its way.
 */
export const createChange = (name: string) =>
  [
    (): void => eventService.dispatchEvent(name),
    function useChange(reload: () => unknown): void {
      useEvent(name, reload);
    },
  ] as const;
