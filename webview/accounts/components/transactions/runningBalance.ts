import { getSessionStorageItem, setSessionStorageItem } from '@/core/browser';
import type { AccountId } from '../../state/accountRequests';
import type { TransactionRecord } from '../../state/transactionRecords';

const keyOf = (accountId: AccountId) => `runningBalance-${accountId}`;

/** Shown until the user decides otherwise for this account. */
export const readBalanceChoice = (accountId: AccountId): boolean => getSessionStorageItem(keyOf(accountId)) !== 'false';

export const keepBalanceChoice = (accountId: AccountId, isShown: boolean): void =>
  setSessionStorageItem(keyOf(accountId), isShown);

/** Linked and hand-entered accounts come without running balances. */
export const hasRunningBalance = (transactions: TransactionRecord[]): boolean =>
  transactions.some(({ balance }) => typeof balance === 'number');
