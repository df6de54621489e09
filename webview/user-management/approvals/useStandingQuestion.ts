import { useEffect, useRef } from 'react';

/**
 * For a question that can be closed while its press is at work: to be called at the press, it gives the way to tell
 * whether the same question still stands.
 */
export function useStandingQuestion(isOpen: boolean): () => () => boolean {
  const opening = useRef({});
  useEffect(
    () => () => {
      opening.current = {};
    },
    [isOpen],
  );
  return () => {
    const asked = opening.current;
    return () => opening.current === asked;
  };
}
