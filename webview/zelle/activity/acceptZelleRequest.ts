/*
 * Turns a received request into the start of a payment. A requester found among the saved
 * recipients leads to the amount page, an unknown one to the page that creates a recipient, and
 * both ways carry the id that ties the payment to the request.
 */
import type { ZelleActivityRecord } from '@/api/zelle';
import { fromCents, toCents } from '@/ui-kit/format';
import { findRecipientByToken } from '../model/recipient';
import { ZellePaths } from '../paths';
import type { StartPayment } from '../payment/useWorksheet';
import { checkZelleRecipient, loadZelleRecipients } from '../services/recipientServices';
import { ZelleWorksheetType } from '../state/records';

/** Begins the payment that answers a request. Whoever asks and isn't in the list yet is added first. */
export async function acceptZelleRequest({ amount, token, fullName, initialState }: ZelleActivityRecord, start: StartPayment) {
  const recipient = findRecipientByToken(token, await loadZelleRecipients());
  // This is awaited before start, so if the check fails the payment doesn't begin.
  if (recipient) await checkZelleRecipient(recipient);
  const type = ZelleWorksheetType.Send;
  const paymentRequestId = initialState?.id;
  // The amount goes through cents and ends as text with two decimals: 12.5 becomes "12.50".
  const payment = { type, amount: fromCents(toCents(amount)).toFixed(2), paymentRequestId };
  if (recipient) start({ ...payment, recipients: [recipient] }, `${ZellePaths.EnterAmount}?type=${type}`);
  else start(payment, `${ZellePaths.CreateRecipient}?type=${type}`, { newRecipient: token, fullName, previousPath: type, paymentRequestId });
}
