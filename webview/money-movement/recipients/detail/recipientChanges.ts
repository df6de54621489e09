import type { Recipient, RecipientProvider } from '@/api/money-movement';
import { getState } from '@/core/global';
import { sameId } from '@/ui-kit/forms/sameId';
import { removeRecipient, saveRecipient, type RecipientChanges } from '../../services/recipientServices';
import { RecipientsActions, RecipientsSelectors } from '../../state/recipientsSlice';
import { storeAnswer } from '../../state/storeAnswer';

/** Whoever has gone on to another recipient meanwhile must keep that one in view. */
function isOtherInView(id: string): boolean {
  const inView = RecipientsSelectors.getRecipient(getState());
  return inView !== undefined && !sameId(inView.id, id);
}

export const changeRecipient = (changes: RecipientChanges) =>
  storeAnswer(saveRecipient(changes), (saved) =>
    isOtherInView(saved.id) ? [] : [RecipientsActions.updateRecipient(saved)],
  );

export const deleteRecipient = ({ id }: Recipient) =>
  storeAnswer(removeRecipient(id), () => (isOtherInView(id) ? [] : [RecipientsActions.deleteRecipient(id)]));

/** Stores what the bank has answered about the recipient's account. */
export const storeProvider = ({ id }: Recipient, answer: Promise<RecipientProvider>) =>
  storeAnswer(answer, (provider) => (isOtherInView(id) ? [] : [RecipientsActions.updateProvider(provider)]));
