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

/** How the transfer ended that was to cover an overdraft. */
export const OverdraftTransferResult = {
  Success: 'SUCCESS',
  TransferSuccessNsf: 'TRANSFER_SUCCESS_NSF',
  TransactionRejected: 'TRANSACTION_REJECTED',
  TransferRejected: 'TRANSFER_REJECTED',
  TransferRejectedNsf: 'TRANSFER_REJECTED_NSF',
  TransferRejectedLoan: 'TRANSFER_REJECTED_LOAN',
  BadRequest: 'BAD_REQUEST',
  XmlParsingError: 'XML_PARSING_ERROR',
  SystemFailure: 'SYSTEM_FAILURE',
  FileAccessError: 'FILE_ACCESS_ERROR',
} as const;
export type OverdraftTransferResult = ServerValue<typeof OverdraftTransferResult>;
