import { AccountsApi, type Account } from '@/api/accounts';
import { TransactionDisputesApi, type TransactionDisputeRecord } from '@/api/transaction-disputes';
import { TransactionsApi } from '@/api/transactions';
import { createApiClient } from '@/core/rest';

const accountsApi = createApiClient(AccountsApi);
const transactionsApi = createApiClient(TransactionsApi);
const disputesApi = createApiClient(TransactionDisputesApi);

export interface DisputedTransaction {
  /** Absent when the customer has described it. */
  id?: number | string;
  name?: string;
  amount?: number;
  /** "YYYY-MM-DD". */
  date?: string;
  type?: string;
}

/** The answers of the third step as they stand there, whether they were handed on or not. */
export interface DisputeDraft {
  reason: string;
  /** One for each reason. */
  memos: string[];
}

/** What the steps hand on. Nothing derived is kept in it, so that a corrected answer counts everywhere. */
export interface DisputeData {
  account: Account;
  /** Absent for a transaction that the customer describes. */
  disputeType?: string;
  transaction?: DisputedTransaction;
  isAuthorized?: boolean;
  draft?: DisputeDraft;
  /** The text key. */
  reason?: string;
  reasonAdditionalInfo?: string;
  /** Of this dispute, or of the one that was sent before. */
  confirmationNumber?: string;
}

/** Whether leaving now would lose what was typed in any step. */
export const hasTyped = ({ draft, transaction }: DisputeData): boolean =>
  Boolean(draft?.reason || (transaction && transaction.id === undefined));

export interface DisputeStart {
  isAllowed: boolean;
  data: DisputeData;
}

/** Everything that must be known before the first question. */
export async function startDispute(accountId: string, transactionId?: string): Promise<DisputeStart> {
  const readAccount = accountsApi.getUserAccount(accountId);
  if (!transactionId) return { isAllowed: true, data: { account: (await readAccount).data } };
  const [account, transaction, eligibility] = await Promise.all([
    readAccount,
    transactionsApi.getUserTransaction(accountId, transactionId),
    disputesApi.checkDisputeAllowed(accountId, transactionId),
  ]);
  const { allowed, disputeType = '', confirmationNumber } = eligibility.data;
  return {
    isAllowed: allowed,
    data: { account: account.data, disputeType, transaction: transaction.data, confirmationNumber },
  };
}

function toDisputeRecord(data: DisputeData): TransactionDisputeRecord {
  const { account, disputeType, transaction = {}, reason = '', reasonAdditionalInfo = '' } = data;
  const { id, name, amount, date, type = '' } = transaction;
  return {
    attributes: { amount, type, date },
    description: name,
    disputeType,
    reason,
    reasonAdditionalInfo,
    userAccountId: account.id,
    transactionId: id,
  };
}

/** Resolves with the number under which the bank keeps the dispute. */
export async function submitTransactionDispute(data: DisputeData): Promise<string | undefined> {
  const record = toDisputeRecord(data);
  const { transactionId } = record;
  const { data: receipt } = await (transactionId === undefined
    ? disputesApi.submitUnlistedDispute(record)
    : disputesApi.submitTransactionDispute(transactionId, record));
  return receipt.confirmationNumber;
}
