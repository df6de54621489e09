import { useSelector } from 'react-redux';
import { dispatch, getState } from '@/core/global';
import { history, type To } from '@/core/router';
import type { ZelleWorksheet } from '../state/records';
import { getZelleConfig } from '../state/zelleConfig';
import { createDefaultZelleWorksheet, getWorksheet, ZelleActions } from '../state/zelleSlice';
import { isSubmitted } from './worksheet';

export interface PaymentStart extends Partial<Pick<ZelleWorksheet, 'type' | 'recipients' | 'amount' | 'selectedAccount'>> {
  /** The received request that the payment answers. */
  paymentRequestId?: string;
}

/** A record without anything of the payment before. */
export function createWorksheet({ paymentRequestId: _id, ...fields }: PaymentStart = {}): ZelleWorksheet {
  const { p2pMinimumLimit, p2pMaximumLimit, zelleSelectedAccount } = getZelleConfig(getState());
  const limits = { minimum: p2pMinimumLimit, maximum: p2pMaximumLimit };
  return { ...createDefaultZelleWorksheet({ ...limits, selectedAccount: zelleSelectedAccount }), ...fields };
}

/**
 * The only way in which a payment, a request or a split begins. Record, answered request and address change in one
 * tick: the routes react to each of them, and none may be seen with the others as they were.
 */
export function startPayment(start: PaymentStart, to?: To, { replace = false, state }: { replace?: boolean; state?: unknown } = {}): void {
  const worksheet = createWorksheet(start);
  dispatch(ZelleActions.paymentRequestAccepted(start.paymentRequestId ?? null));
  dispatch(ZelleActions.setWorksheet(worksheet));
  if (to) history[replace ? 'replace' : 'push'](to, state);
}

/** Changes the record as it stands now, not as it stood when the screen was drawn or a request went out. */
export function changeWorksheet(change: (worksheet: ZelleWorksheet) => ZelleWorksheet): void {
  const worksheet = getWorksheet(getState());
  if (!worksheet || isSubmitted(worksheet)) return;
  const changed = change(worksheet);
  if (changed !== worksheet) dispatch(ZelleActions.setWorksheet(changed));
}

/** The payment being prepared, for screens that stand only while there is one. */
export const useWorksheet = (): ZelleWorksheet => useSelector(getWorksheet) ?? createWorksheet();
