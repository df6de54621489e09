import { useLayoutEffect, type RefObject } from 'react';

/** Had the focus when it was disabled, and gets it back. */
let waiting: Element | null = null;

/** The fields that wait for the bank, by the forms that have the focus in their place. */
export const waitingFields = new WeakMap<Element, HTMLElement>();

/** For whoever gives the focus back to what can't take it yet: it has it as soon as it can be pressed again. */
export function keepFocusFor(element: Element): void {
  if (element.matches(':disabled')) waiting = element;
}

/** Nobody is there: also where the focus is still in a dialog that is closing. */
export function isFocusLost(): boolean {
  const { activeElement } = document;
  return activeElement === document.body || Boolean(activeElement?.closest('[inert], [aria-hidden="true"]'));
}

/** Where the keyboard is: also on what was pressed or typed into and is disabled until the bank has answered. */
export function getFocusPlace(): Element | null {
  const { activeElement } = document;
  if (isFocusLost() && waiting?.isConnected) return waiting;
  return (activeElement && waitingFields.get(activeElement)) ?? activeElement;
}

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
    if (isFocusLost() || activeElement?.id === 'main') own.focus({ preventScroll: true });
  }, [element, isDisabled]);
}
