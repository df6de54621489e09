import { TransactionType, type TransactionDetail } from '@/api/transactions';
import { formatCurrency } from '@/ui-kit/format';

/** Where the money was spent; what is not known reads so. */
export interface OriginationDetails {
  date: string;
  city: string;
  state: string;
  zip: string;
  merchantCategoryDescription: string;
}

/** A transaction as the server lists it, and with its detail once that has been read. */
export interface TransactionRecord extends TransactionDetail {
  /** The running balance after the transaction. */
  balance?: number;
  /** Masked; lists over several accounts tell it. */
  accountNumber?: string;
  /** Made here for the screen; the server does not know it. */
  originationDetails?: OriginationDetails;
}

/** "-$12.50" for money out, whether or not the bank sends a sign of its own. */
export const formatTransactionAmount = ({ type, amount }: Partial<TransactionDetail>): string =>
  type === TransactionType.Debit ? `-${formatCurrency(Math.abs(amount ?? 0))}` : formatCurrency(amount);
