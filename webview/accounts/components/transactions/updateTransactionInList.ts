import { sameId } from '@/ui-kit/forms/sameId';
import type { TransactionRecord } from '../../state/transactionRecords';

type Categories = NonNullable<TransactionRecord['categories']>;

/** As lists have them: the group, and the name where it says more. */
const shortenCategories = (categories: Categories = []) =>
  categories.map(({ group, name }) => (name && name !== group ? { group, name } : { group })) as Categories;

/** The loaded transactions with the new name, memo and categories of the one that was saved. */
export function updateTransactionInList(
  transactions: TransactionRecord[],
  saved: TransactionRecord,
): TransactionRecord[] {
  if (!transactions.some(({ id }) => sameId(id, saved.id))) return transactions;
  const { name, memo } = saved;
  const categories = shortenCategories(saved.categories);
  return transactions.map((one) => (sameId(one.id, saved.id) ? { ...one, name, memo, categories } : one));
}
