import { AccountSource, type Account } from '@/api/accounts';
import { createTurns, mayHaveActed } from '@/core/rest';
import { updateAccountPreferences } from '../services/accountPreferenceServices';
import { readAccount, rereadAccount, saveAccount } from './accountRequests';

const inTurn = createTurns();

/**
 * Saves some fields of an account. The bank takes whole accounts, so each change waits for the one before it, and is
 * laid over the account as it is by then: two quick ones, or one on another device, would undo each other.
 */
export const changeAccount = (
  { id }: Account,
  changes: Partial<Account>,
  updateAccount: (saved: Account) => void,
): Promise<void> =>
  inTurn(async () => {
    try {
      const account = { ...(await readAccount(id)), ...changes };
      const { excluded } = changes;
      // Of an account kept by hand, the bank takes this flag among its preferences alone.
      if (account.source === AccountSource.Offline && excluded !== undefined) await updateAccountPreferences(id, { showPlanning: !excluded });
      else await saveAccount(id, account);
      updateAccount(account);
    } catch (failure) {
      // The message sends the customer to the account, which has to show what the bank has done.
      if (mayHaveActed(failure)) void rereadAccount(id).then((latest) => latest && updateAccount(latest));
      throw failure;
    }
  });
