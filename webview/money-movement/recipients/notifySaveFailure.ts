import { dispatch, getState } from '@/core/global';
import { tellMoneyChange } from '@/core/orders';
import { isMissing, mayHaveActed } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import { AddRecipientType } from '../model/enumerations';
import { RecipientsActions, RecipientsSelectors } from '../state/recipientsSlice';
import { recipientListL10n } from '../texts/recipientListTexts';

/**
 * Without an answer a change may have been made all the same, and what is missing was deleted on another device: the
 * page below the form then shows what the bank has.
 */
export function notifySaveFailure(error: unknown, contentType: AddRecipientType = AddRecipientType.Payments): void {
  const isUnclear = mayHaveActed(error);
  const isGone = isMissing(error);
  notifyError({ message: isUnclear ? recipientListL10n.mayBeSaved(contentType) : error, failure: error });
  if (!isUnclear && !isGone) return;
  const inView = RecipientsSelectors.getRecipient(getState());
  // It may be the group that is missing.
  if (isGone || !inView) dispatch(RecipientsActions.getRecipientGroups());
  if (inView) tellMoneyChange();
}
