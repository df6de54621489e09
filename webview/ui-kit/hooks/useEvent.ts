import { useEffect, useEffectEvent } from 'react';
import { eventService } from '@/core/events';

/** Hears an event for as long as the component is there. */
export function useEvent(name: string, listener: (detail: unknown) => unknown): void {
  const hear = useEffectEvent(listener);
  useEffect(() => {
    const own = (detail: unknown) => void hear(detail);
    eventService.addEventListener(name, own);
    return () => eventService.removeEventListener(name, own);
  }, [name]);
}
