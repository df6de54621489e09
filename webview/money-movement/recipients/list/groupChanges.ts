import type { RecipientGroup } from '@/api/money-movement';
import { fetchRecipient, saveRecipient, saveRecipientWithoutGroup } from '../../services/recipientServices';
import { removeRecipientGroup, saveRecipientGroup } from '../../services/recipientGroups';
import { RecipientsActions } from '../../state/recipientsSlice';
import { storeAnswer } from '../../state/storeAnswer';

// Each asks the bank first and tells the store afterwards. A failure is for the caller to show.

const { updateRecipient, updateRecipientGroup, deleteRecipientGroup, updateRecipientGroupings } = RecipientsActions;

export const changeGroup = ({ id, name, hidden }: RecipientGroup) =>
  storeAnswer(saveRecipientGroup({ id, name, hidden }), (saved) =>
    saved ? [updateRecipientGroup(saved), updateRecipientGroupings()] : [],
  );

export const deleteGroup = (id: RecipientGroup['id']) =>
  storeAnswer(removeRecipientGroup(id), () => [deleteRecipientGroup(id), updateRecipientGroupings()]);

/** The list holds no details; the save needs the whole record. */
export const addToGroup = async (recipientId: string, { id, name, hidden }: RecipientGroup) =>
  storeAnswer(saveRecipient({ recipient: await fetchRecipient(recipientId), group: { id, name, hidden } }), (saved) => [
    updateRecipient(saved),
  ]);

export const removeFromGroup = async (recipientId: string) =>
  storeAnswer(saveRecipientWithoutGroup({ recipient: await fetchRecipient(recipientId) }), (saved) => [
    updateRecipient(saved),
  ]);
