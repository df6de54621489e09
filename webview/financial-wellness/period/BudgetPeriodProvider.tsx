import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';
import { currentMonth, periodOfMonths, type ViewedPeriod } from './viewedPeriod';

interface BudgetPeriodRecord extends ViewedPeriod {
  /** Both months in the form "05-2024". */
  updatePeriod: (start: string, end: string) => void;
}

const thisMonth = () => periodOfMonths(currentMonth(), currentMonth());

const BudgetPeriodContext = createContext<BudgetPeriodRecord | undefined>(undefined);

/** The months that the screens inside look at, at first the current one. */
export function BudgetPeriodProvider({ children }: { children?: ReactNode }) {
  const [period, setPeriod] = useState(thisMonth);
  const updatePeriod = useCallback((start: string, end: string) => setPeriod(periodOfMonths(start, end)), []);
  const record = useMemo(() => ({ ...period, updatePeriod }), [period, updatePeriod]);
  return <BudgetPeriodContext value={record}>{children}</BudgetPeriodContext>;
}

export function useBudgetPeriod(): BudgetPeriodRecord {
  const record = useContext(BudgetPeriodContext);
  if (!record) throw new Error('There is no BudgetPeriodProvider around this.');
  return record;
}
