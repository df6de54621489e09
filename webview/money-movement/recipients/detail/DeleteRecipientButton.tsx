/*
 * Asks for confirmation and then deletes a recipient. A failure is split by mayHaveActed: if the
 * request can't have taken effect, the page stays and shows the error; otherwise the recipient is
 * treated as possibly gone and the page is left for the list.
 */
import type { Recipient } from '@/api/money-movement';
import { mayHaveActed } from '@/core/rest';
import { endPage, useHistory } from '@/core/router';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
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
  const history = useHistory();
  const leave = () => endPage(getRecipientsRoute(recipientContentType), history);
  // Resolves to false only when the deletion surely did not happen, and to true in the two other
  // outcomes.
  const remove = async () => {
    try {
      // Takes leave along, so the success path below doesn't call it a second time; only the
      // uncertain failure has to do so itself.
      await deleteRecipient(recipient, leave);
    } catch (error) {
      if (!mayHaveActed(error)) {
        notifyError({ title: recipientL10n.deleteError(recipientContentType), message: error });
        return false;
      }
      // Who is gone can't be deleted again: the list shows how it stands.
      leave();
      notifySaveFailure(error, recipientContentType);
      return true;
    }
    notifySuccess({ message: recipientL10n.deleteSuccess(recipientContentType) });
    return true;
  };

  return (
    <AskingButton
      danger
      text
      className="delete-recipient-btn"
      question={{ ...texts, title: recipientL10n.deleteTitle(recipientContentType), text: getDeleteRecipientConfirmText(recipient) }}
      onConfirm={remove}
    >
      {texts.button}
    </AskingButton>
  );
}
