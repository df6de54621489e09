import { lazy, Suspense, useEffect, type ComponentType } from 'react';

export interface FocusLockProps {
  container: HTMLElement;
  active: boolean;
  /** Takes the focus back when the lock ends. */
  opener: Element | null;
  /** A press beside the container ends the lock. */
  releasable?: boolean;
  /** So does Escape. */
  escapable?: boolean;
}

/** Until the lock is there: Enter would go on pressing the button behind. */
function FocusTaker({ container, active }: FocusLockProps) {
  useEffect(() => {
    if (active && !container.contains(document.activeElement)) container.focus({ preventScroll: true });
  }, [container, active]);
  return null;
}

// Without the lock, which a lost connection may keep away, everything else still works.
const FocusTrap = lazy<ComponentType<FocusLockProps>>(() =>
  import('./FocusTrap').then(
    (module) => ({ default: module.FocusTrap }),
    () => ({ default: FocusTaker }),
  ),
);

/** Keeps the keyboard focus inside the container. Locks stack: only the latest one holds. */
export function FocusLock(props: FocusLockProps) {
  return (
    <Suspense fallback={<FocusTaker {...props} />}>
      <FocusTrap {...props} />
    </Suspense>
  );
}
