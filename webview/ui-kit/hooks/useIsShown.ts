import { useCallback, useEffect, useRef } from 'react';

/** For answers that may come after the customer has left: tells whether the component is still there. */
export function useIsShown(): () => boolean {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useCallback(() => isShown.current, []);
}
