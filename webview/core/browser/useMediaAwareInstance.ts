import { useEffect, useState } from 'react';
import { mediaQueryConditions } from '@/core/theme/breakpoints';
import { useMediaQuery } from './useMediaQuery';

export interface MediaAwareInstance {
  onUnmount?(): void;
  onMediaChange?(isActive: boolean): void;
}

/**
 * Keeps an object that lives beside the screen, such as a popover anchored to an
 * element, in step with the page's width. The factory must stay the same function
 * for as long as its instance should live.
 */
export function useMediaAwareInstance<Target, Instance extends MediaAwareInstance>(
  target: Target,
  factory: (target: Target, isActive: boolean) => Instance,
  mobileOnly = false,
): Instance | undefined {
  const isPhone = useMediaQuery(mediaQueryConditions.md.max);
  const isActive = !mobileOnly || isPhone;
  const [instance, setInstance] = useState<Instance>();

  useEffect(() => {
    const timer = setTimeout(() => setInstance(factory(target, isActive)));
    return () => clearTimeout(timer);
  }, [factory, target, isActive]);

  useEffect(() => () => instance?.onUnmount?.(), [instance]);
  useEffect(() => {
    instance?.onMediaChange?.(isActive);
  }, [instance, isActive]);

  return instance;
}
