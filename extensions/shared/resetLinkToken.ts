import { parseLocationQuery, removeQueryParam } from '../host-contract';

/**
 * Takes the token of a reset link out of the address, which is read and reported by what monitors the page. It stays
 * with this entry of the history, as phones drop a page while its customer looks for the code.
 */
export function takeResetLinkToken(): string {
  const { resetLinkToken } = parseLocationQuery();
  if (resetLinkToken !== undefined) {
    window.history.replaceState({ ...window.history.state, resetLinkToken }, '');
    removeQueryParam('resetLinkToken');
  }
  return window.history.state?.resetLinkToken ?? '';
}
