import type { FocusTrapProps } from 'focus-trap-react';
import { lazy, Suspense, useMemo, type ComponentType } from 'react';

export interface FocusLockProps {
  container: HTMLElement;
  active: boolean;
  /** Takes the focus back when the lock ends. */
  opener: Element | null;
  /** Escape and a press beside the container end the lock. */
  releasable?: boolean;
}

// Without the lock, which a lost connection may keep away, everything else still works.
const FocusTrap = lazy<ComponentType<FocusTrapProps>>(() =>
  import('focus-trap-react').then(
    (module) => ({ default: module.FocusTrap ?? module.default }),
    () => ({ default: () => null }),
  ),
);

/** A dialog begins at what it asks for: its first field, or the first button of its footer. */
const firstOfDialog = (container: HTMLElement) =>
  container.querySelector<HTMLElement>('.modal-body :is(input, select, textarea):not(:disabled), .modal-footer button') ??
  undefined;

const isOnToast = ({ target }: Event) => (target as Element).closest('.toast-wrapper') !== null;

/** Keeps the keyboard focus inside the container. Locks stack: only the latest one holds. */
export function FocusLock({ container, active, opener, releasable = false }: FocusLockProps) {
  const containers = useMemo(() => [container], [container]);
  return (
    <Suspense>
      <FocusTrap
        active={active}
        containerElements={containers}
        focusTrapOptions={{
          fallbackFocus: container,
          initialFocus: () => (container.contains(document.activeElement) ? undefined : firstOfDialog(container)),
          setReturnFocus: () => (opener instanceof HTMLElement ? opener : false),
          escapeDeactivates: (event) => releasable && !event.defaultPrevented,
          clickOutsideDeactivates: (event) => releasable && !isOnToast(event),
          allowOutsideClick: true,
        }}
      />
    </Suspense>
  );
}
