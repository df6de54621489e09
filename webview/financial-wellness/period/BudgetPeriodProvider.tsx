import { createContext, useCallback, useContext, useMemo, useRef, useState, type ReactNode } from 'react';
import { periodOfMonths, thisMonth, type ViewedPeriod } from './viewedPeriod';

type ChosenMonth = 'start' | 'end';

interface BudgetPeriodRecord extends ViewedPeriod {
  /** Both months in the form "05-2024", and which of them the customer has just chosen. */
  updatePeriod: (start: string, end: string, chosen?: ChosenMonth) => void;
  /** That choice, told once: the pickers go while the new months load, and the focus with them. */
  takeChosenMonth: () => ChosenMonth | undefined;
}

const BudgetPeriodContext = createContext<BudgetPeriodRecord | undefined>(undefined);

/** The months that the screens inside look at, at first the current one. */
export function BudgetPeriodProvider({ children }: { children?: ReactNode }) {
  const [period, setPeriod] = useState(thisMonth);
  const lastChosen = useRef<ChosenMonth>(undefined);
  const updatePeriod = useCallback((start: string, end: string, chosen?: ChosenMonth) => {
    lastChosen.current = chosen;
    setPeriod(periodOfMonths(start, end));
  }, []);
  const takeChosenMonth = useCallback(() => {
    const chosen = lastChosen.current;
    lastChosen.current = undefined;
    return chosen;
  }, []);
  const record = useMemo(
    () => ({ ...period, updatePeriod, takeChosenMonth }),
    [period, updatePeriod, takeChosenMonth],
  );
  return <BudgetPeriodContext value={record}>{children}</BudgetPeriodContext>;
}

export function useBudgetPeriod(): BudgetPeriodRecord {
  const record = useContext(BudgetPeriodContext);
  if (!record) throw new Error('There is no BudgetPeriodProvider around this.');
  return record;
}
