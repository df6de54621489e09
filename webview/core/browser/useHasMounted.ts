import { useEffect, useRef } from 'react';

/** False while the screen renders for the first time. */
export function useHasMounted(): boolean {
  const hasMounted = useRef(false);
  useEffect(() => {
    hasMounted.current = true;
  }, []);
  return hasMounted.current;
}
