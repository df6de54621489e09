import { useEffect, useState } from 'react';
import { useLocation } from '@/core/router';

/** A yes or no that something waits for. Whoever leaves the screen has said no. */
export function useQuestion() {
  const [answer, setAnswer] = useState<(isAgreed: boolean) => void>();
  const { key } = useLocation();
  useEffect(() => () => answer?.(false), [answer, key]);

  const ask = () =>
    new Promise<boolean>((resolve) => {
      setAnswer(() => (isAgreed: boolean) => {
        setAnswer(undefined);
        resolve(isAgreed);
      });
    });
  return { ask, isOpen: Boolean(answer), answer: (isAgreed: boolean) => answer?.(isAgreed) };
}
