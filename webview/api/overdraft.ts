import { answer, body, get, post, serviceClass, type PathValue, type ServerValue } from './frame';

export class OverdraftApi extends serviceClass({
  getPreferences: get('/v3/accounts/{accountId}/overdraft-preferences', answer<{ preferences?: OverdraftPreference[] }>()),
  savePreferences: post('/v3/accounts/{accountId}/overdraft-preferences', body<OverdraftChoices>(), answer<OverdraftAnswer>()),
  validateEnrollCode: post('/v3/accounts/overdraftprotection/enrollcode/validate', body<{ enrollCode: string }>(), answer<boolean>()),
}) {}

/** A file, which the browser or the phone fetches. */
export const overdraftTermsUrl = '/accounts/overdraftprotection/disclosure';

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

/** What the bank asks about one kind of overdraft; the texts are its own. */
export interface OverdraftPreference {
  overdraftType: OverdraftCoverageType;
  status: OverdraftOptInStatus;
  title: string;
  optInL10n: string;
  optOutL10n: string;
}

export interface OverdraftChoices {
  userAccountId: PathValue;
  preferences: Partial<OverdraftPreference>[];
}

export interface OverdraftAnswer {
  success?: boolean;
  statusText?: string;
}
