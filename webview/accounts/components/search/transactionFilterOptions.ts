import { translate } from '@/core/l10n';
import type { SortOption } from '@/ui-kit/search/AdvancedSearchHeader';

/** Values of the filters by status and type, in capitals those of the server. */
export const statusOptions = ['pending', 'posted'];
export const typeOptions = ['credit', 'debit'];

const labels: Partial<Record<string, () => string>> = {
  pending: () => translate('search.status.pending'),
  posted: () => translate('search.status.posted'),
  credit: () => translate('search.type.credit'),
  debit: () => translate('search.type.debit'),
};

/** Groups of transaction codes come with their names. */
export const getFilterLabel = (value: string): string => labels[value]?.() ?? value;

export const getSortOptions = (): SortOption[] => [
  { id: 'postDate,desc', value: translate('sort.date.desc') },
  { id: 'postDate,asc', value: translate('sort.date.asc') },
  { id: 'amount,desc', value: translate('sort.amount.desc') },
  { id: 'amount,asc', value: translate('sort.amount.asc') },
  { id: 'type,asc', value: translate('sort.type') },
  { id: 'description,asc', value: translate('sort.description.asc') },
  { id: 'description,desc', value: translate('sort.description.desc') },
];
