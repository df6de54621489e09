import type { Account } from '@/api/accounts';
import { getState } from '@/core/global';
import { sameId } from '@/ui-kit/forms/sameId';
import { saveAccount } from './accountRequests';
import { accountsSelectors } from './selectors';

/** An answer that never comes must not hold up every later change. */
const PATIENCE = 10_000;

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Saves some fields of an account. The bank takes whole accounts, so each change waits for the one before it and
 * builds on its outcome: two quick ones would undo each other.
 */
export function changeAccount(
  account: Account,
  changes: Partial<Account>,
  updateAccount: (saved: Account) => void,
): Promise<void> {
  const turn = Promise.race([lastChange, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  const change = turn.then(async () => {
    const held = accountsSelectors.getAccountDetails(getState());
    const latest = held && sameId(held.id, account.id) ? held : account;
    updateAccount(await saveAccount(account.id, { ...latest, ...changes }));
  });
  lastChange = change.catch(() => undefined);
  return change;
}
