import { useEffect, useState } from 'react';

export const QUOTE_SECONDS = 25;

/**
 * Counts down by the clock and not by its own ticks: a phone that sleeps stops timers, and an old price would
 * look valid on waking. While `isHeld`, the seconds shown stand still.
 */
export function useCountdown(isHeld: boolean) {
  const [end, setEnd] = useState(() => Date.now() + QUOTE_SECONDS * 1000);
  // The moment and not the seconds: a tick that comes late would bring back those of a price that has been refused since.
  const [now, setNow] = useState(Date.now);
  const secondsAt = (moment: number) => Math.max(0, Math.min(QUOTE_SECONDS, Math.ceil((end - moment) / 1000)));
  const seconds = secondsAt(now);
  const isOver = seconds === 0;

  useEffect(() => {
    if (isHeld || isOver) return undefined;
    const timer = setTimeout(() => setNow(Date.now()), 1000 - ((QUOTE_SECONDS * 1000 - (end - Date.now())) % 1000));
    return () => clearTimeout(timer);
  }, [isHeld, isOver, end, now]);

  /** Whether time is left at this very moment; if not, that shows from now on. */
  const isValid = () => {
    const moment = Date.now();
    setNow(moment);
    return secondsAt(moment) > 0;
  };
  const expire = () => setEnd(0);
  const restart = () => {
    setEnd(Date.now() + QUOTE_SECONDS * 1000);
    setNow(Date.now());
  };
  return { seconds, isValid, expire, restart };
}
