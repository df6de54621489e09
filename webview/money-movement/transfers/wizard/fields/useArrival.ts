import { useEffect, useEffectEvent, useState } from 'react';

export interface ArrivalProgress {
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => void;
}

interface Expected<Value> {
  /** Names what is wanted now; without it nothing is. */
  question: string | undefined;
  /** The question that was answered last. */
  answered: string | undefined;
  load: () => Promise<Value>;
  onArrival: (value: Value, question: string) => void;
  /** For what the form can do without. */
  onFailure?: (error: unknown) => void;
}

/** Loads what a form needs for its present choice. The answer to a question that no longer stands is dropped. */
export function useArrival<Value>({ question, answered, load, onArrival, onFailure }: Expected<Value>): ArrivalProgress {
  const [failed, setFailed] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const start = useEffectEvent(load);
  const take = useEffectEvent(onArrival);
  const fail = useEffectEvent((error: unknown) => {
    setFailed(question);
    onFailure?.(error);
  });
  const isOpen = question !== undefined && question !== answered;

  useEffect(() => {
    if (!isOpen) return undefined;
    let isWanted = true;
    start().then(
      (value) => isWanted && take(value, question),
      (error: unknown) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [isOpen, question, attempt]);

  const hasFailed = isOpen && failed === question;
  const reload = () => {
    setFailed(undefined);
    setAttempt(attempt + 1);
  };
  return { isLoading: isOpen && !hasFailed, hasFailed, reload };
}
