import { dispatch } from '@/core/global';
import { accountsActions } from './accountsActions';

let isReadAhead = false;

/** Asks for the accounts while the code of their page is still on its way, unless somebody has asked for them just now. */
export function readAccountsAhead(): void {
  if (!isReadAhead) readAccountsOfNewProfile();
}

/** A switch of profile leads to the overview: what is asked for here is what that page will show. */
export function readAccountsOfNewProfile(): void {
  isReadAhead = true;
  dispatch(accountsActions.getAccounts());
}

/** True for the one visit whose accounts were asked for ahead. */
export function takeReadAhead(): boolean {
  const wasReadAhead = isReadAhead;
  isReadAhead = false;
  return wasReadAhead;
}
