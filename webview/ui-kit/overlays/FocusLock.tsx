import { lazy, Suspense, type ComponentType } from 'react';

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

// Without the lock, which a lost connection may keep away, everything else still works.
const FocusTrap = lazy<ComponentType<FocusLockProps>>(() =>
  import('./FocusTrap').then(
    (module) => ({ default: module.FocusTrap }),
    () => ({ default: () => null }),
  ),
);

/** Keeps the keyboard focus inside the container. Locks stack: only the latest one holds. */
export function FocusLock(props: FocusLockProps) {
  return (
    <Suspense>
      <FocusTrap {...props} />
    </Suspense>
  );
}
