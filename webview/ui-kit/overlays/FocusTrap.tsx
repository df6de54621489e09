import { FocusTrap as Trap } from 'focus-trap-react';
import { useMemo } from 'react';
import type { FocusLockProps } from './FocusLock';
import { getReturnFocus } from './useOpener';

/** A dialog begins at what it asks for: its first field, or the first button of its footer. */
const firstOfDialog = (container: HTMLElement) =>
  container.querySelector<HTMLElement>('.modal-body :is(input, select, textarea, .select-btn):not(:disabled), .modal-footer button') ??
  undefined;

const isOnToast = ({ target }: Event) => (target as Element).closest('.toast-wrapper') !== null;

const holding = new Set<HTMLElement>();

/** Whatever lies below a container that holds the focus is out of reach: screen readers skip it as well. */
function hideWhatLiesBelow() {
  let isBelow = false;
  for (const layer of [...(document.getElementById('root')?.children ?? [])].reverse()) {
    if (isBelow) layer.setAttribute('aria-hidden', 'true');
    else layer.removeAttribute('aria-hidden');
    isBelow ||= [...holding].some((container) => layer.contains(container));
  }
}

/** Asked for when the focus comes into the container, and again when what had it there is gone. */
function placeToBegin(container: HTMLElement): HTMLElement | false | undefined {
  // A sheet has the focus itself until it has opened.
  if (document.activeElement === container && !holding.has(container)) container.blur();
  if (container.contains(document.activeElement)) return undefined;
  // A drawer's next step is not read from its close button on: the page's watcher finds the place where the last one stood.
  return firstOfDialog(container) ?? (holding.has(container) ? false : undefined);
}

export function FocusTrap({ container, active, opener, releasable = false, escapable = false }: FocusLockProps) {
  const containers = useMemo(() => [container], [container]);
  return (
    <Trap
      active={active}
      containerElements={containers}
      focusTrapOptions={{
        fallbackFocus: container,
        initialFocus: () => placeToBegin(container),
        setReturnFocus: () => getReturnFocus(opener) ?? false,
        escapeDeactivates: (event) => escapable && !event.defaultPrevented,
        clickOutsideDeactivates: (event) => releasable && !isOnToast(event),
        allowOutsideClick: true,
        onPostActivate: () => {
          holding.add(container);
          hideWhatLiesBelow();
        },
        onDeactivate: () => {
          holding.delete(container);
          hideWhatLiesBelow();
        },
      }}
    />
  );
}
