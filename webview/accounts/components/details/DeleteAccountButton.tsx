/*
 * Deletes an account once the customer has confirmed the question. What follows depends on whether
 * the account is certainly gone, possibly gone or certainly still there.
 */
import { Trash2 } from 'lucide-react';
import type { Account } from '@/api/accounts';
import { isMissing, mayHaveActed } from '@/core/rest';
import { Icon } from '@/ui-kit/icons/Icon';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { deleteAccountTexts as texts } from '../../accountTexts';
import { deleteAccount } from '../../state/accountRequests';
import { leaveRemovedAccount, leaveUnclearRemoval } from './leaveRemovedAccount';

export function DeleteAccountButton({ account }: { account: Account }) {
  // Catches the request's failure itself, so AskingButton is not handed a rejection for it.
  const remove = async () => {
    try {
      await deleteAccount(account);
      notifySuccess({ message: texts.successMsg() });
      // Runs only after the request has succeeded, since a failed await jumps to the catch.
      leaveRemovedAccount(account.id);
    } catch (error) {
      // When the request may have taken effect, or the account is no longer found, staying on its
      // page makes no sense. Any other error leaves the account in place, and the customer can try
      // again.
      if (mayHaveActed(error) || isMissing(error)) leaveUnclearRemoval(error, account.id);
      else notifyError({ title: texts.errorText(), message: error });
    }
  };

  return (
    <AskingButton
      danger
      raised
      block
      className="delete-account-btn"
      question={{
        title: texts.modalTitle,
        text: texts.modalText,
        confirm: texts.modalConfirmBtn(),
        cancel: texts.modalCancelBtn(),
      }}
      onConfirm={remove}
    >
      <Icon icon={Trash2} /> {texts.buttonText()}
    </AskingButton>
  );
}
