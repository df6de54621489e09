import { useSelector } from 'react-redux';
import { dispatch, getState } from '@/core/global';
import { useHistory, type To } from '@/core/router';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import type { ZelleWorksheet } from '../state/records';
import { getZelleConfig } from '../state/zelleConfig';
import { createDefaultZelleWorksheet, getWorksheet, ZelleActions } from '../state/zelleSlice';
import { isSubmitted } from './worksheet';

export interface PaymentStart extends Partial<Pick<ZelleWorksheet, 'type' | 'recipients' | 'amount' | 'selectedAccount'>> {
  /** The received request that the payment answers. */
  paymentRequestId?: string;
}

export type StartPayment = (start: PaymentStart, to?: To, state?: unknown) => void;

/** A record without anything of the payment before. */
function createWorksheet({ paymentRequestId: _id, ...fields }: PaymentStart = {}): ZelleWorksheet {
  const { p2pMinimumLimit, p2pMaximumLimit, zelleSelectedAccount } = getZelleConfig(getState());
  const limits = { minimum: p2pMinimumLimit, maximum: p2pMaximumLimit };
  return { ...createDefaultZelleWorksheet({ ...limits, selectedAccount: zelleSelectedAccount }), ...fields };
}

/**
 * The payment being prepared, and the only ways to change it or to begin another one. Neither does anything once the
 * screen is gone: by then the customer may be preparing something else.
 */
export function useWorksheet() {
  const worksheet = useSelector(getWorksheet) ?? createWorksheet();
  const history = useHistory();
  const isShown = useIsShown();

  /** Changes the record as it stands now, not as it stood when the screen was drawn or a request went out. */
  const change = (apply: (worksheet: ZelleWorksheet) => ZelleWorksheet): void => {
    const now = getWorksheet(getState());
    if (isShown() && now && !isSubmitted(now)) dispatch(ZelleActions.setWorksheet(apply(now)));
  };

  /**
   * Record, answered request and address change in one tick: the routes react to each of them, and none may be seen
   * with the others as they were.
   */
  const start: StartPayment = (payment, to, state) => {
    if (!isShown()) return;
    const next = createWorksheet(payment);
    dispatch(ZelleActions.paymentRequestAccepted(payment.paymentRequestId ?? null));
    dispatch(ZelleActions.setWorksheet(next));
    if (to) history.push(to, state);
  };
  return { worksheet, change, start };
}
