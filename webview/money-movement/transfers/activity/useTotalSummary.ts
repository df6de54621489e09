import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { dispatch } from '@/core/global';
import { MoneyMovementActions, MoneyMovementSelectors, noTotalSummary, type TotalSummary } from '../../state/moneyMovementSlice';

/** Leaves nothing to show. */
const unknownTotal: TotalSummary = { ...noTotalSummary, isSearched: false };

/**
 * Shows the list's total above it, and none beside a list that could not be read. Every change of route clears it, also
 * one that leads to the list in view.
 */
export function useTotalSummary(known: TotalSummary | undefined, hasFailed: boolean): void {
  const isCleared = useSelector(MoneyMovementSelectors.getTransfersTotalSummary) === noTotalSummary;
  const total = hasFailed ? unknownTotal : known;
  useEffect(() => {
    if (total) dispatch(MoneyMovementActions.SetTransfersTotalSummary(total));
  }, [total, isCleared]);
}
