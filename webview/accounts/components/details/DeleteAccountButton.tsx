import { Trash2 } from 'lucide-react';
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { deleteAccountTexts } from '../../accountTexts';
import { deleteAccount } from '../../state/accountRequests';
import { leaveRemovedAccount } from './leaveRemovedAccount';

export function DeleteAccountButton({ account }: { account: Account }) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);

  const remove = async () => {
    try {
      await deleteAccount(account);
      notifySuccess({ message: deleteAccountTexts.successMsg() });
      leaveRemovedAccount(account.id);
    } catch (error) {
      notifyError({ title: deleteAccountTexts.errorText(), message: error });
    }
    close();
  };

  return (
    <>
      <DangerButton outlined block className="delete-account-btn" onClick={() => setAsking(true)}>
        <Icon icon={Trash2} /> {deleteAccountTexts.buttonText()}
      </DangerButton>
      <ConfirmModal
        isOpen={isAsking}
        title={deleteAccountTexts.modalTitle}
        text={deleteAccountTexts.modalText}
        confirmText={deleteAccountTexts.modalConfirmBtn()}
        cancelText={deleteAccountTexts.modalCancelBtn()}
        onConfirm={remove}
        onClose={close}
      />
    </>
  );
}
