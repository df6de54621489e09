import { dispatch } from '@/core/global';
import { accountsActions } from './accountsActions';

let isReadAhead = false;

/** Asks for the accounts while the code of their page is still on its way. */
export function readAccountsAhead(): void {
  isReadAhead = true;
  dispatch(accountsActions.getAccounts());
}

/** True for the one visit whose accounts were asked for ahead. */
export function takeReadAhead(): boolean {
  const wasReadAhead = isReadAhead;
  isReadAhead = false;
  return wasReadAhead;
}
