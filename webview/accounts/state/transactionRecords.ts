import type { TransactionDetail } from '@/api/transactions';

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
