import { Trash2 } from 'lucide-react';
import { useState } from 'react';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { notifyError } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import type { AccountId } from '../../state/accountRequests';
import { deleteOfflineTransaction } from '../../state/offlineTransactionRequests';
import type { TransactionId } from '../../state/transactionRequests';
import { deleteTransactionTexts } from '../../transactionTexts';

interface DeleteTransactionButtonProps {
  accountId: AccountId;
  transactionId: TransactionId;
  onDeleted(): void;
}

/** For transactions that the customer has entered by hand. */
export function DeleteTransactionButton({ accountId, transactionId, onDeleted }: DeleteTransactionButtonProps) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);

  const remove = async () => {
    try {
      await deleteOfflineTransaction(accountId, transactionId);
      close();
      onDeleted();
    } catch (error) {
      close();
      notifyError({ message: error });
    }
  };

  return (
    <>
      <DangerButton outlined className="delete-transaction-btn" onClick={() => setAsking(true)}>
        <Icon icon={Trash2} /> {deleteTransactionTexts.deleteBtn}
      </DangerButton>
      <ConfirmModal
        isOpen={isAsking}
        title={deleteTransactionTexts.deleteMessage}
        text={deleteTransactionTexts.deleteConfirmText}
        confirmText={deleteTransactionTexts.deleteConfirmBtn}
        cancelText={deleteTransactionTexts.deleteCancelBtn}
        onConfirm={remove}
        onClose={close}
      />
    </>
  );
}
