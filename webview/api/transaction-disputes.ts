import { answer, body, get, post, serviceClass } from './frame';

export class TransactionDisputesApi extends serviceClass({
  checkDisputeAllowed: get(
    '/v4/transaction-disputes/accounts/{accountId}/transactions/{transactionId}/allowed',
    answer<DisputeEligibility>(),
  ),
  submitTransactionDispute: post(
    '/v4/transaction-disputes/{transactionId}',
    body<TransactionDisputeRecord>(),
    answer<DisputeReceipt>(),
  ),
  submitUnlistedDispute: post('/v4/transaction-disputes', body<TransactionDisputeRecord>(), answer<DisputeReceipt>()),
}) {}

export interface DisputeEligibility {
  allowed: boolean;
  /** Chooses the questions and reasons, such as "CARD"; empty where the general ones will do. */
  disputeType?: string;
  /** Of the dispute that is under way already. */
  confirmationNumber?: string;
}

export interface TransactionDisputeRecord {
  attributes: {
    amount?: number;
    type: string;
    /** "YYYY-MM-DD". */
    date?: string;
  };
  description?: string;
  disputeType?: string;
  /** The text key of the reason. */
  reason: string;
  reasonAdditionalInfo: string;
  userAccountId: number;
  /** Absent for a transaction that isn't in the customer's list. */
  transactionId?: number | string;
}

export interface DisputeReceipt {
  confirmationNumber?: string;
}
