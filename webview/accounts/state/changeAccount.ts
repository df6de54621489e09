import type { Account } from '@/api/accounts';
import { readAccount, saveAccount } from './accountRequests';

/** An answer that never comes must not hold up every later change. */
const PATIENCE = 10_000;

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Saves some fields of an account. The bank takes whole accounts, so each change waits for the one before it, and is
 * laid over the account as it is by then: two quick ones, or one on another device, would undo each other.
 */
export function changeAccount(
  { id }: Account,
  changes: Partial<Account>,
  updateAccount: (saved: Account) => void,
): Promise<void> {
  const turn = Promise.race([lastChange, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  const change = turn.then(async () => updateAccount(await saveAccount(id, { ...(await readAccount(id)), ...changes })));
  lastChange = change.catch(() => undefined);
  return change;
}
