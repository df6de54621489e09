/** The field in which a search term is looked for. */
export const SearchFieldType = {
  ALL_FIELDS: 'all-fields',
  TERM: 'term',
  DESCRIPTION: 'description',
  MEMO: 'memo',
  CATEGORY: 'category',
  CHECK_NUMBER: 'check-number',
  AMOUNT: 'amount',
  SOURCE: 'source',
  DESTINATION: 'destination',
  STATUS: 'status',
  RECIPIENT: 'recipient',
} as const;
export type SearchFieldType = (typeof SearchFieldType)[keyof typeof SearchFieldType];

/** Kinds of term that must be met as a whole. */
export const exactMatchSearchFields: string[] = [SearchFieldType.CHECK_NUMBER, SearchFieldType.AMOUNT];

export const SearchFilterKey = {
  TERM: 'term',
  SEARCH_TERM: 'searchTerm',
  START_DATE: 'startDate',
  END_DATE: 'endDate',
  DATE_RANGE: 'dateRange',
  CHECK_RANGE: 'checkRange',
  AMOUNT_RANGE: 'amountRange',
  TRANSACTION_CODE: 'transactionCode',
  TYPE: 'type',
  STATUS: 'status',
  displayGroup: 'displayGroup',
} as const;
export type SearchFilterKey = (typeof SearchFilterKey)[keyof typeof SearchFilterKey];

export type SearchValues = Record<string, any>;

const emptyValues: Partial<Record<string, SearchValues>> = {
  [SearchFilterKey.SEARCH_TERM]: { searchTerm: '', searchTermType: '' },
  [SearchFilterKey.TERM]: { term: '' },
  [SearchFilterKey.START_DATE]: { startDate: null },
  [SearchFilterKey.END_DATE]: { endDate: null },
  [SearchFilterKey.CHECK_RANGE]: { startCheckNumber: '', endCheckNumber: '' },
};

/** Filters are laid over the text that stands beside them, also when nobody has chosen yet where to look for it. */
export function withTypedTerm<Values extends { searchTerm?: string; searchTermType?: string }>(criteria: Values, typed: string): Values {
  const searchTerm = typed.trim();
  if (!searchTerm || searchTerm === criteria.searchTerm) return criteria;
  return { ...criteria, searchTerm, searchTermType: SearchFieldType.ALL_FIELDS };
}

/** The search without one of its filters. Ranges of a list's own and values of a list are up to the caller. */
export const clearSearchFilter = <Values extends object>(key: string, values: Values): Values => ({
  ...values,
  ...(emptyValues[key] ?? { [key]: undefined }),
});
