import type { ZelleActivityRecord } from '@/api/zelle';
import { dispatch } from '@/core/global';
import { findRecipientByToken } from '../model/recipient';
import { ZellePaths } from '../paths';
import { startPayment } from '../payment/startPayment';
import { checkZelleRecipient, loadZelleRecipients } from '../services/recipientServices';
import { ZelleWorksheetType } from '../state/records';
import { ZelleActions } from '../state/zelleSlice';

/** Begins the payment that answers a request. Whoever asks and isn't in the list yet is added first. */
export async function acceptZelleRequest({ amount, token, fullName, initialState }: ZelleActivityRecord, isWanted: () => boolean) {
  const recipients = await loadZelleRecipients();
  const recipient = findRecipientByToken(token, recipients);
  if (recipient) await checkZelleRecipient(recipient);
  if (!isWanted()) return;
  dispatch(ZelleActions.setRecipients(recipients));
  const type = ZelleWorksheetType.Send;
  const start = { type, amount: String(amount), paymentRequestId: initialState?.id };
  if (recipient) startPayment({ ...start, recipients: [recipient] }, `${ZellePaths.EnterAmount}?type=${type}`);
  else startPayment(start, ZellePaths.CreateRecipient, { state: { newRecipient: token, fullName, previousPath: type } });
}
