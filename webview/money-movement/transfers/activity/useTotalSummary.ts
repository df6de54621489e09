import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { dispatch } from '@/core/global';
import { MoneyMovementActions, MoneyMovementSelectors, noTotalSummary, type TotalSummary } from '../../state/moneyMovementSlice';

/** Shows the list's total above it. Every change of route clears it, also one that leads to the list in view. */
export function useTotalSummary(total: TotalSummary | undefined): void {
  const isCleared = useSelector(MoneyMovementSelectors.getTransfersTotalSummary) === noTotalSummary;
  useEffect(() => {
    if (total) dispatch(MoneyMovementActions.SetTransfersTotalSummary(total));
  }, [total, isCleared]);
}
