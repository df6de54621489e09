import type { TransactionRecord } from '../../state/transactionRecords';
import type { CategoryRow } from './splitAmounts';

export interface TransactionFormValues extends Omit<TransactionRecord, 'categories'> {
  /** At least one row, if only an empty one to choose a category in. */
  categories: CategoryRow[];
}

export const toFormValues = ({ categories, ...transaction }: TransactionRecord): TransactionFormValues => ({
  ...transaction,
  name: transaction.name ?? '',
  memo: transaction.memo ?? '',
  categories: categories?.length ? categories : [{ id: '', name: '', amount: transaction.amount }],
});

/** The whole record, as edited, without what was made for the screen. */
export function toSavedRecord({ originationDetails: _shown, categories, ...transaction }: TransactionFormValues) {
  return { ...transaction, categories: categories.filter(({ id }) => id) } as TransactionRecord;
}
