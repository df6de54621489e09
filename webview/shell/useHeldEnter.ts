import { useEffect } from 'react';

/**
 * A held Enter key presses once. It would otherwise go on pressing whatever takes the
 * focus next: from the amount to the review, and there at once on "Buy now".
 */
export function useHeldEnter(): void {
  useEffect(() => {
    const onKey = (event: KeyboardEvent) => {
      if (event.repeat && event.key === 'Enter' && !(event.target instanceof HTMLTextAreaElement)) event.preventDefault();
    };
    document.addEventListener('keydown', onKey, true);
    return () => document.removeEventListener('keydown', onKey, true);
  }, []);
}
