import { useEffect, useEffectEvent } from 'react';

const openDialogs: object[] = [];

/** Calls `onEscape` for the Escape key while no dialog above this one is open. */
export function useEscapeKey(isOpen: boolean, onEscape: () => void): void {
  const escape = useEffectEvent(onEscape);
  useEffect(() => {
    if (!isOpen) return undefined;
    const dialog = {};
    openDialogs.push(dialog);
    const listener = (event: KeyboardEvent) => {
      // A list or tooltip inside the dialog has used the key for itself.
      if (event.key === 'Escape' && !event.defaultPrevented && openDialogs.at(-1) === dialog) escape();
    };
    document.addEventListener('keydown', listener);
    return () => {
      openDialogs.splice(openDialogs.indexOf(dialog), 1);
      document.removeEventListener('keydown', listener);
    };
  }, [isOpen]);
}
