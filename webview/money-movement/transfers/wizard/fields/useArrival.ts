import { useEffect, useEffectEvent, useState } from 'react';
import { useMoneyChanges } from '@/core/orders';
import { tellOldMoney } from '@/ui-kit/hooks/useMoneyAsync';

export interface ArrivalProgress {
  /** Nothing is there yet. */
  isLoading: boolean;
  /** What is there is read again, since money has moved. */
  isRereading: boolean;
  hasFailed: boolean;
  /** Another number with each answer. */
  readings: number;
  reload: () => void;
}

interface Expected<Value> {
  /** Names what is wanted now; without it nothing is. */
  question: string | undefined;
  /** The question that was answered last. */
  answered: string | undefined;
  /** The count of money changes by then: see `useMoneyChanges`. Left out by what they don't touch. */
  readAt?: number;
  load: () => Promise<Value>;
  onArrival: (value: Value, question: string, readAt: number) => void;
  /** For what the form can do without. */
  onFailure?: (error: unknown) => void;
}

/** Loads what a form needs for its present choice. The answer to a question that no longer stands is dropped. */
export function useArrival<Value>({ question, answered, readAt, load, onArrival, onFailure }: Expected<Value>): ArrivalProgress {
  const changes = useMoneyChanges();
  const [failed, setFailed] = useState<string>();
  /** What could not be read again stays as it was. */
  const [keptAt, setKeptAt] = useState<number>();
  const [attempt, setAttempt] = useState(0);
  const [readings, setReadings] = useState(0);
  const isOpen = question !== undefined && question !== answered;
  const isOld = question !== undefined && !isOpen && readAt !== undefined && readAt !== changes && keptAt !== changes;

  const start = useEffectEvent(() => (isOld ? load().catch(load) : load()));
  const take = useEffectEvent((value: Value, wanted: string) => {
    setReadings(readings + 1);
    onArrival(value, wanted, changes);
  });
  const fail = useEffectEvent((error: unknown) => {
    if (isOld) {
      setKeptAt(changes);
      tellOldMoney(error);
      return;
    }
    setFailed(question);
    onFailure?.(error);
  });

  useEffect(() => {
    if (!isOpen && !isOld) return undefined;
    let isWanted = true;
    start().then(
      (value) => isWanted && take(value, question),
      (error: unknown) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [isOpen, isOld, question, attempt, changes]);

  const hasFailed = isOpen && failed === question;
  const reload = () => {
    setFailed(undefined);
    setAttempt(attempt + 1);
  };
  return { isLoading: isOpen && !hasFailed, isRereading: isOld, hasFailed, readings, reload };
}
