import { useEffect, useRef } from 'react';
import type { RefObject } from 'react';

/** Tells, while something is open, whether the last thing the user did was a press or a key. */
export function useLeftByPointer(isOpen: boolean): RefObject<boolean> {
  const leftByPointer = useRef(false);
  useEffect(() => {
    leftByPointer.current = false;
    if (!isOpen) return undefined;
    const note = (event: Event) => {
      leftByPointer.current = event.type === 'pointerdown';
    };
    document.addEventListener('pointerdown', note, true);
    document.addEventListener('keydown', note, true);
    return () => {
      document.removeEventListener('pointerdown', note, true);
      document.removeEventListener('keydown', note, true);
    };
  }, [isOpen]);
  return leftByPointer;
}
