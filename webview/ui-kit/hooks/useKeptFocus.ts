import { useLayoutEffect, useRef, type RefObject } from 'react';

/**
 * Browsers take the focus off what is disabled. Whoever pressed it by keyboard finds
 * the focus there again when the wait is over, unless it has moved on meanwhile.
 */
export function useKeptFocus(element: RefObject<HTMLElement | null>, isDisabled: boolean): void {
  const hadFocus = useRef(false);
  useLayoutEffect(() => {
    if (isDisabled) hadFocus.current = document.activeElement === element.current;
    else if (hadFocus.current && document.activeElement === document.body) element.current?.focus({ preventScroll: true });
  }, [element, isDisabled]);
}
