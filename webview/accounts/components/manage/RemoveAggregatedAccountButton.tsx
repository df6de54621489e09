/*
 * Removes an account that came from another bank, along with the others of the same sign-in. A
 * click first loads the accounts concerned, and the dialog opens only once they can be listed in
 * it. After the removal the customer leaves the account; a plain failure shows an error and closes
 * the dialog, so a new try starts by loading the list again.
 */
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import type { MemberAccount } from '@/api/aggregation';
import { isMissing, mayHaveActed } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { shortMaskedNumber } from '@/ui-kit/format';
import { destroyNotifications, notifyError, notifySuccess, ToastType } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { deleteAggregatedAccountL10n } from '../../accountTexts';
import { loadMemberAccounts, removeMemberAccounts } from '../../state/memberAccountRequests';
import { leaveRemovedAccount, leaveUnclearRemoval } from '../details/leaveRemovedAccount';

/** Accounts linked with one sign-in at another bank can only go together. */
export function RemoveAggregatedAccountButton({ account }: { account: Account }) {
  const [isAsking, setAsking] = useState(false);
  const [members, setMembers] = useState<MemberAccount[]>([]);
  const close = () => setAsking(false);
  // The default text is there for calls without an error object, such as the one for an empty
  // list.
  const showError = (error: unknown) => notifyError({ message: error, defaultText: deleteAggregatedAccountL10n.errorText() });

  /** Nobody can agree to what isn't named. */
  const ask = async () => {
    // Clears the errors of an earlier try, so that an old message doesn't stand beside the new
    // outcome.
    destroyNotifications(ToastType.Error);
    try {
      const found = await loadMemberAccounts(account.id);
      // An empty answer counts as a failure: the dialog would have no account to name.
      if (found.length === 0) return showError(undefined);
      setMembers(found);
      setAsking(true);
    } catch (error) {
      showError(error);
    }
  };

  const remove = async () => {
    try {
      await removeMemberAccounts(account.id);
      notifySuccess({ message: deleteAggregatedAccountL10n.successMsg() });
      leaveRemovedAccount(account.id);
    } catch (error) {
      // After these errors the account may be gone already, so the customer is led away as after a
      // removal with an open outcome. With other errors the page stays and shows the message.
      if (mayHaveActed(error) || isMissing(error)) leaveUnclearRemoval(error, account.id);
      else showError(error);
    }
    // Reached after success and failure alike, since the catch above doesn't throw again.
    close();
  };

  return (
    <>
      <AsyncButton raised block className="delete-mx-account-btn" onClick={ask}>
        {deleteAggregatedAccountL10n.buttonText()}
      </AsyncButton>
      <ConfirmModal
        isOpen={isAsking}
        title={deleteAggregatedAccountL10n.modalMxTitle}
        text={deleteAggregatedAccountL10n.modalMxText}
        confirmText={deleteAggregatedAccountL10n.modalConfirmBtn()}
        cancelText={deleteAggregatedAccountL10n.modalCancelBtn()}
        onConfirm={remove}
        onClose={close}
      >
        <ul>
          {members.map(({ name, accountNumber }) => (
            <li key={`${name} ${accountNumber}`}>
              <b>{name}</b> {accountNumber && shortMaskedNumber(accountNumber)}
            </li>
          ))}
        </ul>
      </ConfirmModal>
    </>
  );
}
