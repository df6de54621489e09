import { useEffect, useRef } from 'react';

/** Answers whether the screen is still there: a late reply means nothing to someone who has left it. */
export function useIsMounted(): () => boolean {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
}
