import { useState } from 'react';
import type { Recipient } from '@/api/money-movement';
import { history } from '@/core/router';
import { mayHaveActed } from '@/core/rest';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import type { AddRecipientType } from '../../model/enumerations';
import { getDeleteRecipientConfirmText, getRecipientsRoute } from '../../model/recipient';
import { recipientL10n } from '../../texts/recipientTexts';
import { notifySaveFailure } from '../notifySaveFailure';
import { deleteRecipient } from './recipientChanges';

interface DeleteRecipientButtonProps {
  recipient: Recipient;
  recipientContentType: AddRecipientType;
}

const texts = recipientL10n.delete;

export function DeleteRecipientButton({ recipient, recipientContentType }: DeleteRecipientButtonProps) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);

  const remove = async () => {
    const { pathname } = history.location;
    try {
      await deleteRecipient(recipient);
    } catch (error) {
      if (mayHaveActed(error)) notifySaveFailure(error, recipientContentType);
      else notifyError({ title: texts.errorTitle, message: error });
      return;
    }
    // The way back must not lead to who is gone.
    if (history.location.pathname === pathname) history.replace(getRecipientsRoute(recipientContentType));
    notifySuccess({ message: recipientL10n.deleteSuccess(recipientContentType) });
  };

  return (
    <>
      <DangerButton text className="delete-recipient-btn" onClick={() => setAsking(true)}>
        {texts.button}
      </DangerButton>
      <ConfirmModal
        isOpen={isAsking}
        title={texts.title}
        text={getDeleteRecipientConfirmText(recipient)}
        confirmText={texts.confirm}
        cancelText={texts.cancel}
        onConfirm={remove}
        onClose={close}
      />
    </>
  );
}
