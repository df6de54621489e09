import type { Recipient, RecipientProvider } from '@/api/money-movement';
import { getState } from '@/core/global';
import { changingMoney } from '@/core/orders';
import { sameId } from '@/ui-kit/forms/sameId';
import { removeRecipient, saveRecipient, type RecipientChanges } from '../../services/recipientServices';
import { RecipientsActions, RecipientsSelectors } from '../../state/recipientsSlice';
import { storeAnswer } from '../../state/storeAnswer';

export const changeRecipient = (changes: RecipientChanges) =>
  storeAnswer(changingMoney(saveRecipient(changes)), (saved) => [RecipientsActions.updateRecipient(saved)]);

/** `leave` comes first: the page goes with the record that it shows. */
export const deleteRecipient = ({ id }: Recipient, leave: () => void) =>
  storeAnswer(changingMoney(removeRecipient(id).then(leave)), () => [RecipientsActions.deleteRecipient(id)]);

/** Stores what the bank has answered about the recipient's account, while that recipient is in view. */
export const storeProvider = ({ id }: Recipient, answer: Promise<RecipientProvider>) =>
  storeAnswer(answer, (provider) =>
    sameId(RecipientsSelectors.getRecipient(getState())?.id, id) ? [RecipientsActions.updateProvider(provider)] : [],
  );
