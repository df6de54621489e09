import type { Recipient, RecipientProvider } from '@/api/money-movement';
import { getState } from '@/core/global';
import { sameId } from '@/ui-kit/forms/sameId';
import { removeRecipient, saveRecipient, type RecipientChanges } from '../../services/recipientServices';
import { RecipientsActions, RecipientsSelectors } from '../../state/recipientsSlice';
import { storeAnswer } from '../../state/storeAnswer';

export const changeRecipient = (changes: RecipientChanges) =>
  storeAnswer(saveRecipient(changes), (saved) => [RecipientsActions.updateRecipient(saved)]);

export const deleteRecipient = ({ id }: Recipient) =>
  storeAnswer(removeRecipient(id), () => [RecipientsActions.deleteRecipient(id)]);

/** Stores what the bank has answered about the recipient's account, as long as that one is in view. */
export const storeProvider = ({ id }: Recipient, answer: Promise<RecipientProvider>) =>
  storeAnswer(answer, (provider) =>
    sameId(RecipientsSelectors.getRecipient(getState())?.id, id) ? [RecipientsActions.updateProvider(provider)] : [],
  );
