import { useEffect, useRef } from 'react';

/** False while the screen renders for the first time. */
export function useHasMounted(): boolean {
  const hasMounted = useRef(false);
  useEffect(() => {
    hasMounted.current = true;
  }, []);
  // A state would cause the very render that this hook must not cause.
  // oxlint-disable-next-line react/refs
  return hasMounted.current;
}
