/*
 * Shares the viewed period with the components inside: a call of updatePeriod sets new months, and
 * all readers of the context render with them.
 */
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';
import { periodOfMonths, thisMonth, type ViewedPeriod } from './viewedPeriod';

interface BudgetPeriodRecord extends ViewedPeriod {
  /** Both months in the form "05-2024". */
  updatePeriod: (start: string, end: string) => void;
}

const BudgetPeriodContext = createContext<BudgetPeriodRecord | undefined>(undefined);

/** The months that the screens inside look at, at first the current one. */
export function BudgetPeriodProvider({ children }: { children?: ReactNode }) {
  // Passed as a function, thisMonth runs only for the first render.
  const [period, setPeriod] = useState(thisMonth);
  // Keeps the record the same between renders, so that readers render again only for a new period.
  const record = useMemo(
    () => ({ ...period, updatePeriod: (start: string, end: string) => setPeriod(periodOfMonths(start, end)) }),
    [period],
  );
  return <BudgetPeriodContext value={record}>{children}</BudgetPeriodContext>;
}

export function useBudgetPeriod(): BudgetPeriodRecord {
  const record = useContext(BudgetPeriodContext);
  if (!record) throw new Error('There is no BudgetPeriodProvider around this.');
  return record;
}
