import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { quietFocus } from '@/ui-kit/style';
import { useIsFormOnItsWay } from './formState';

/** Around fields: what is typed while the form is being saved would be lost with the bank's answer. */
export function InertWhileSubmitting({ children }: { children: ReactNode }) {
  const isOnItsWay = useIsFormOnItsWay();
  const around = useRef<HTMLDivElement>(null);
  const focused = useRef<Element>(null);
  // Meanwhile the focus waits around the field that had it.
  useLayoutEffect(() => {
    const { activeElement } = document;
    if (isOnItsWay) {
      focused.current = activeElement;
      if (around.current?.contains(activeElement)) around.current.focus({ preventScroll: true });
    } else if (focused.current instanceof HTMLElement && activeElement?.contains(focused.current)) {
      focused.current.focus({ preventScroll: true });
    }
  }, [isOnItsWay]);
  return (
    <div ref={around} tabIndex={-1} className={quietFocus}>
      <div inert={isOnItsWay}>{children}</div>
    </div>
  );
}
