import { isEnabled } from '@/core/settings';
import { readNumericTerm } from '@/ui-kit/search/readNumericTerm';
import { clearSearchFilter, exactMatchSearchFields, SearchFieldType, SearchFilterKey } from '@/ui-kit/search/searchVocabulary';

/** One search of an account's transactions; also the values of its forms. */
export interface TransactionSearchValues {
  searchTerm: string;
  /** Where the term is looked for; empty without a term. */
  searchTermType: string;
  /** Days as "YYYY-MM-DD". */
  startDate: string | null;
  endDate: string | null;
  useYesterdayDate: boolean;
  startCheckNumber: string;
  endCheckNumber: string;
  startAmount?: number;
  endAmount?: number;
  type?: string[];
  status?: string[];
  tranCodes?: string[];
  /** Field and direction: "postDate,desc". */
  sort: string;
}

/** Names every member, so that laid over a search it takes everything away. */
export const defaultTransactionSearch: TransactionSearchValues = {
  searchTerm: '',
  searchTermType: '',
  startDate: null,
  endDate: null,
  useYesterdayDate: false,
  startCheckNumber: '',
  endCheckNumber: '',
  startAmount: undefined,
  endAmount: undefined,
  type: undefined,
  status: undefined,
  tranCodes: undefined,
  sort: 'postDate,desc',
};

/** Whether the bank offers the search with type, amounts and order. */
export const isAdvancedTransactionSearch = (): boolean => isEnabled('transactions.advancedTransactions.enabled');

interface Submission {
  /** Picked from the list under the input. */
  chosenType?: string;
  /** The filters are in sight, so what they hold counts. */
  withFilters: boolean;
}

/** The search that follows from what was submitted. */
export function applySubmission(
  current: TransactionSearchValues,
  submitted: TransactionSearchValues,
  { chosenType, withFilters }: Submission,
): TransactionSearchValues {
  const searchTerm = submitted.searchTerm.trim();
  const wanted = chosenType || current.searchTermType || SearchFieldType.ALL_FIELDS;
  const isPossible = !exactMatchSearchFields.includes(wanted) || readNumericTerm(searchTerm) !== undefined;
  const searchTermType = searchTerm && (isPossible ? wanted : SearchFieldType.ALL_FIELDS);
  const isNewTerm = chosenType !== undefined || searchTerm !== current.searchTerm;
  return { ...current, ...(isNewTerm && !withFilters ? {} : submitted), searchTerm, searchTermType };
}

/** Lists of which a tag stands for one value. */
const listFields: Partial<Record<string, 'tranCodes' | 'type' | 'status'>> = {
  [SearchFilterKey.TRANSACTION_CODE]: 'tranCodes',
  [SearchFilterKey.TYPE]: 'type',
  [SearchFilterKey.STATUS]: 'status',
};

/** The search without the filter of one tag. */
export function removeSearchTag(search: TransactionSearchValues, tag: string, value?: string): TransactionSearchValues {
  const field = listFields[tag];
  if (field && value !== undefined) {
    const rest = search[field]?.filter((one) => one !== value);
    return { ...search, [field]: rest?.length ? rest : undefined };
  }
  if (tag === SearchFilterKey.DATE_RANGE) return { ...search, startDate: null, endDate: null, useYesterdayDate: false };
  if (tag === SearchFilterKey.AMOUNT_RANGE) return { ...search, startAmount: undefined, endAmount: undefined };
  return clearSearchFilter(tag, search);
}

const filterFields = [
  'useYesterdayDate',
  'startAmount',
  'startDate',
  'startCheckNumber',
  'type',
  'status',
  'tranCodes',
] as const;

/** Zero is a value; nothing, an empty text, an empty list and a switch that is off are none. */
const holdsValue = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null && value !== '' && value !== false;

const dateOrders = ['postDate,desc', 'postDate,asc'];

/** What the list must know of the search; a term alone leaves it as it is. */
export function describeFilters(search: TransactionSearchValues) {
  const hasFilter = filterFields.some((field) => holdsValue(search[field]));
  return {
    isFiltered: hasFilter || search.sort !== defaultTransactionSearch.sort,
    isFilteredOrSortedByOtherThanDate: hasFilter || !dateOrders.includes(search.sort),
  };
}
