import type { ServerValue } from './frame';

export const OverdraftOptInStatus = {
  OptedIn: 'OPTED_IN',
  OptedOut: 'OPTED_OUT',
  NoSelection: 'NO_SELECTION',
} as const;
export type OverdraftOptInStatus = ServerValue<typeof OverdraftOptInStatus>;

/** What an overdraft may cover; the customer decides on each apart. */
export const OverdraftCoverageType = {
  AtmDebitCardTransactions: 'ATM_DEBIT_CARD_TRANSACTIONS',
  CheckElectronicTransactions: 'CHECK_ELECTRONIC_TRANSACTIONS',
} as const;
export type OverdraftCoverageType = ServerValue<typeof OverdraftCoverageType>;
