import { useRef } from 'react';

/**
 * The bank may refuse a decision because somebody else has decided already. The question stays with what was typed;
 * whoever gives it up after a refusal sees how things stand.
 */
export function useGivingUp(close: () => void, readAgain?: () => unknown) {
  const isRefused = useRef(false);
  return {
    onRefused: () => {
      isRefused.current = true;
    },
    giveUp: () => {
      close();
      if (isRefused.current) readAgain?.();
      isRefused.current = false;
    },
  };
}
