import type { TransactionRecord } from '../../state/transactionRecords';
import type { CategoryRow } from './splitAmounts';

export interface TransactionFormValues extends Omit<TransactionRecord, 'categories'> {
  /** At least one row, if only an empty one to choose a category in. */
  categories: CategoryRow[];
}

export function toFormValues({ categories = [], ...transaction }: TransactionRecord): TransactionFormValues {
  const [only = { id: '', name: '' }, ...others] = categories;
  return {
    ...transaction,
    name: transaction.name ?? '',
    memo: transaction.memo ?? '',
    categories: others.length > 0 ? categories : [{ ...only, amount: transaction.amount }],
  };
}

/** The whole record, as edited, without what was made for the screen. */
export function toSavedRecord({ originationDetails: _shown, categories, ...transaction }: TransactionFormValues) {
  return {
    ...transaction,
    name: transaction.name?.trim(),
    memo: transaction.memo?.trim(),
    categories: categories.filter(({ id }) => id),
  } as TransactionRecord;
}
