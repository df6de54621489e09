/*
 * Asks the customer before deleting a transaction and tells the parent when it is gone. Only a
 * confirmed question leads to remove, which sends the request and then calls onDeleted. A failure
 * other than a missing transaction is shown as a message and ends there.
 */
import { Trash2 } from 'lucide-react';
import { isMissing, writeFailureMessage } from '@/core/rest';
import { Icon } from '@/ui-kit/icons/Icon';
import { notifyError } from '@/ui-kit/notifications';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import type { AccountId } from '../../state/accountRequests';
import { deleteOfflineTransaction } from '../../state/offlineTransactionRequests';
import type { TransactionId } from '../../state/transactionRequests';
import { deleteTransactionTexts as texts, transactionListTexts } from '../../transactionTexts';

interface DeleteTransactionButtonProps {
  accountId: AccountId;
  transactionId: TransactionId;
  onDeleted(): void;
}

/** For transactions that the customer has entered by hand. */
export function DeleteTransactionButton({ accountId, transactionId, onDeleted }: DeleteTransactionButtonProps) {
  // Handles a failed request itself, so the promise that AskingButton gets is fulfilled in that
  // case as well.
  const remove = async () => {
    try {
      await deleteOfflineTransaction(accountId, transactionId);
    } catch (error) {
      // What is gone already, as after an answer that got lost, leaves the list as well.
      if (!isMissing(error)) {
        notifyError({ message: writeFailureMessage(error, transactionListTexts.place) });
        // Without this return onDeleted would run, and the transaction would leave the list
        // although its deletion has failed.
        return;
      }
    }
    onDeleted();
  };

  return (
    <AskingButton
      danger
      raised
      className="delete-transaction-btn"
      question={{
        title: texts.deleteMessage,
        text: texts.deleteConfirmText,
        confirm: texts.deleteConfirmBtn,
        cancel: texts.deleteCancelBtn,
      }}
      onConfirm={remove}
    >
      <Icon icon={Trash2} /> {texts.deleteBtn}
    </AskingButton>
  );
}
