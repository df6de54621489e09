import { useCallback, useLayoutEffect, useRef } from 'react';
import type { MouseEvent } from 'react';

/**
 * A double click on "next" or "pay" ends on what appeared in its place: its second
 * half must not press the button that happens to stand there. The handler goes onto
 * the `onClickCapture` of whatever appears, whose name is given.
 */
export function useFirstPress(shown: unknown): (event: MouseEvent) => void {
  const wasPressed = useRef(false);
  useLayoutEffect(() => {
    wasPressed.current = false;
  }, [shown]);
  return useCallback((event) => {
    if (event.detail < 2 || wasPressed.current) {
      wasPressed.current = true;
      return;
    }
    event.preventDefault();
    event.stopPropagation();
  }, []);
}
