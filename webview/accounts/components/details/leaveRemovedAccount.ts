import { dispatch } from '@/core/global';
import { writeFailureMessage } from '@/core/rest';
import { endPage, history, matchPath } from '@/core/router';
import { notifyError } from '@/ui-kit/notifications';
import { accountFormTexts } from '../../accountTexts';
import type { AccountId } from '../../state/accountRequests';
import { accountsActions } from '../../state/accountsActions';

/** Back to the overview, which must not show the account until it has read the new list. */
export function leaveRemovedAccount(accountId: AccountId): void {
  // The removal may end after the customer has gone on to another page, which then stays in view.
  const path = `/accounts/${accountId}`;
  if (matchPath(history.location.pathname, { path })) {
    endPage('/accounts/overview', history, path);
    dispatch(accountsActions.clearAccounts());
  } else {
    dispatch(accountsActions.getAccounts());
  }
}

/** The answer to a removal got lost, or the account was removed elsewhere before: the overview shows whether it is gone. */
export function leaveUnclearRemoval(error: unknown, accountId: AccountId): void {
  leaveRemovedAccount(accountId);
  notifyError({ message: writeFailureMessage(error, accountFormTexts.offline.place()) });
}
