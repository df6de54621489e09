import { useEffect, useRef, type RefObject } from 'react';
import { host } from '../host-contract';

/** A new step begins at its top, with the focus where the customer goes on. */
export function useStepFocus(): RefObject<HTMLDivElement | null> {
  const step = useRef<HTMLDivElement>(null);
  useEffect(() => {
    window.scrollTo(0, 0);
    const chosen = step.current?.querySelector<HTMLElement>('input:checked');
    if (chosen) chosen.focus();
    else host.focusFirstElement(step.current, true);
  }, []);
  return step;
}
