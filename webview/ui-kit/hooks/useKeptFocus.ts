import { useLayoutEffect, type RefObject } from 'react';

/** Had the focus when it was disabled, and gets it back. */
let waiting: Element | null = null;

/** Where the keyboard is: also on what was pressed and is disabled until the bank has answered. */
export const getFocusPlace = (): Element | null =>
  document.activeElement === document.body && waiting?.isConnected ? waiting : document.activeElement;

/**
 * Browsers take the focus off what is disabled. Whoever pressed it by keyboard finds
 * the focus there again when the wait is over, unless it has moved on meanwhile.
 */
export function useKeptFocus(element: RefObject<HTMLElement | null>, isDisabled: boolean): void {
  useLayoutEffect(() => {
    const { activeElement } = document;
    const own = element.current;
    if (isDisabled && own && activeElement === own) waiting = own;
    if (isDisabled || !own || waiting !== own) return;
    waiting = null;
    // A dialog that closed meanwhile could give the focus to nobody but the page.
    if (activeElement === document.body || activeElement?.id === 'main') own.focus({ preventScroll: true });
  }, [element, isDisabled]);
}
