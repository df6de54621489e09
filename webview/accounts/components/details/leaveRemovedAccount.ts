import { dispatch } from '@/core/global';
import { history } from '@/core/router';
import { accountsActions } from '../../state/accountsActions';

/** Back to the overview, which must not show the account until it has read the new list. */
export function leaveRemovedAccount(): void {
  history.replace('/accounts');
  dispatch(accountsActions.clearAccounts());
}
