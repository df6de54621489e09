/*
 * Turns the pending question of the list into a dialog. It is open as long as there is a question;
 * closing withdraws the question, confirming passes it to `act`.
 */
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { countChosen } from '../state/messagePages';
import { useMessageList } from './MessageListContext';

/** Asks before messages are deleted or many are marked as read. */
export function MessageConfirmation() {
  const { texts, pages, question, ask, act } = useMessageList();
  // The dialog keeps its texts while it goes.
  const isDelete = question?.action !== 'read';
  // The total number of hits is passed along because a choice with `selectAll` cannot be counted
  // from its messages alone.
  const several = question && countChosen(question.choice, pages.page?.total.hits ?? 0) > 1;
  const { confirmationConfirmBtn, confirmationCancelBtn } = isDelete ? texts.delete : texts.read;
  // Deleting three messages takes title and text from `deleteAll`, but the button labels still
  // come from `delete`.
  const { confirmationTitle, confirmationText } = isDelete && several ? texts.deleteAll : isDelete ? texts.delete : texts.read;
  return (
    <ConfirmModal
      className={isDelete ? 'confirm-delete-modal' : 'confirm-read-all-modal'}
      isOpen={Boolean(question)}
      onClose={() => ask(undefined)}
      title={confirmationTitle}
      text={confirmationText}
      confirmText={confirmationConfirmBtn}
      cancelText={confirmationCancelBtn}
      onConfirm={() => question && act(question)}
    />
  );
}
