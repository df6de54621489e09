import type { Account } from '@/api/accounts';
import { createTurns } from '@/core/rest';
import { readAccount, saveAccount } from './accountRequests';

const inTurn = createTurns();

/**
 * Saves some fields of an account. The bank takes whole accounts, so each change waits for the one before it, and is
 * laid over the account as it is by then: two quick ones, or one on another device, would undo each other.
 */
export const changeAccount = (
  { id }: Account,
  changes: Partial<Account>,
  updateAccount: (saved: Account) => void,
): Promise<void> => inTurn(async () => updateAccount(await saveAccount(id, { ...(await readAccount(id)), ...changes })));
