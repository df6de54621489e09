import { useCallback, useEffect, useState } from 'react';

export const QUOTE_SECONDS = 25;

/**
 * Counts down by the clock and not by its own ticks: a phone that sleeps stops timers, and an old price would
 * look valid on waking. While `isHeld`, the seconds shown stand still.
 */
export function useCountdown(isHeld: boolean) {
  const [end, setEnd] = useState(() => Date.now() + QUOTE_SECONDS * 1000);
  const [seconds, setSeconds] = useState(QUOTE_SECONDS);
  const read = useCallback(() => Math.max(0, Math.min(QUOTE_SECONDS, Math.ceil((end - Date.now()) / 1000))), [end]);

  useEffect(() => {
    if (isHeld || seconds === 0) return undefined;
    const timer = setTimeout(() => setSeconds(read()), 1000 - ((QUOTE_SECONDS * 1000 - (end - Date.now())) % 1000));
    return () => clearTimeout(timer);
  }, [isHeld, seconds, end, read]);

  /** Whether time is left at this very moment; if not, that shows from now on. */
  const isValid = () => {
    const left = read();
    if (left === 0) setSeconds(0);
    return left > 0;
  };
  const expire = () => {
    setEnd(0);
    setSeconds(0);
  };
  const restart = () => {
    setEnd(Date.now() + QUOTE_SECONDS * 1000);
    setSeconds(QUOTE_SECONDS);
  };
  return { seconds, isValid, expire, restart };
}
