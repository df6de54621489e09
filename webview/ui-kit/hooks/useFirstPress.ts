import { useCallback, useLayoutEffect, useRef } from 'react';
import type { MouseEvent } from 'react';
import { isTap, pressedAt } from './isTap';

/** Milliseconds in which nobody has read what appeared. */
const REACTION_TIME = 300;

/**
 * A double click on "next" or "pay" ends on what appeared in its place: its second
 * half must not press the button that happens to stand there. The handler goes onto
 * the `onClickCapture` of whatever appears, whose name is given.
 */
export function useFirstPress(shown: unknown): (event: MouseEvent) => void {
  const wasPressed = useRef(false);
  const appearedAt = useRef(0);
  useLayoutEffect(() => {
    wasPressed.current = false;
    // Drawn with the next frame, which may take its time.
    appearedAt.current = Infinity;
    const frame = requestAnimationFrame(() => (appearedAt.current = performance.now()));
    return () => cancelAnimationFrame(frame);
  }, [shown]);
  return useCallback((event) => {
    // Phones may call each tap the first one.
    const isTooQuick = isTap(event) && pressedAt(event) - appearedAt.current < REACTION_TIME;
    if ((event.detail < 2 && !isTooQuick) || wasPressed.current) {
      wasPressed.current = true;
      return;
    }
    event.preventDefault();
    event.stopPropagation();
  }, []);
}
