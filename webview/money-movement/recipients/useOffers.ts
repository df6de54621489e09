import { useCallback, useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useAction } from '@/core/actions';
import { MoneyMovementActions, MoneyMovementSelectors } from '../state/moneyMovementSlice';

/** What the bank offers is asked for with the session. Where that has failed, pages that can't do without ask again. */
export function useOffers() {
  const { props, propsFailure } = useSelector(MoneyMovementSelectors.getMoneyMovementState);
  const fetchProps = useAction(MoneyMovementActions.fetchMMProps);
  const reload = useCallback(() => void fetchProps(), [fetchProps]);
  const askAgain = useEffectEvent(() => {
    if (propsFailure) reload();
  });
  useEffect(() => askAgain(), []);
  return { isKnown: Boolean(props), failure: props ? undefined : propsFailure, reload };
}
