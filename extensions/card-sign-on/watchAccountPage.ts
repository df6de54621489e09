import { velto } from '../host-contract';
import { getAccountsState } from '../shared/pageState';
import { registerPageWatcher } from '../shared/pageWatcher';
import { currentRoute, isAccountPage } from '../shared/routes';

/** Other companies' systems look after some cards; the bank tells so in the account's attributes. */
export const isCardPortalAccount = (): boolean =>
  document.querySelector('.account-details') !== null &&
  Boolean(getAccountsState().attributes?.some(({ name }) => name === 'TS2CustID' || name === 'T s2 cust i d'));

/** Runs the patch on an account's page while `filter` holds, whichever comes last: the page, or what the bank tells. */
export function watchAccountPage(eventName: string, filter: () => boolean, patch: () => void): void {
  registerPageWatcher({ eventName, callOncePerPage: false, isTargetPage: isAccountPage, filter, eventCallback: patch });

  let seen: unknown;
  velto.store?.subscribe(() => {
    const { attributes } = getAccountsState();
    if (attributes === seen) return;
    seen = attributes;
    // The manage page has the same header.
    if (isAccountPage(currentRoute()) && filter()) patch();
  });
}
