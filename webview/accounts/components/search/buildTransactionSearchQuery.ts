import dayjs from 'dayjs';
import { apiDateFormat } from '@/core/rest';
import { getBankToday } from '@/core/session';
import { readNumericTerm } from '@/ui-kit/search/readNumericTerm';
import { SearchFieldType } from '@/ui-kit/search/searchVocabulary';
import { isAdvancedTransactionSearch, type TransactionSearchValues } from './transactionSearchValues';

/** The query of a transaction list; what has no value is not in it. */
export type TransactionSearchQuery = Record<string, string | string[] | undefined>;

/** Terms whose parameter is not named like their kind. */
const termParameters: Partial<Record<string, string>> = {
  [SearchFieldType.ALL_FIELDS]: 'term',
  [SearchFieldType.CATEGORY]: 'categoryName',
  [SearchFieldType.CHECK_NUMBER]: 'checkNum',
};

function termQuery({ searchTerm, searchTermType }: TransactionSearchValues): TransactionSearchQuery {
  if (!searchTerm || !searchTermType) return {};
  const value =
    searchTermType === SearchFieldType.AMOUNT
      ? // Amounts are stored without a sign; the type tells money in from money out.
        String(Math.abs(readNumericTerm(searchTerm) ?? 0))
      : // Phones write a curly apostrophe, and banks a straight one.
        searchTerm.replace(/[‘’]/g, "'");
  return { [termParameters[searchTermType] ?? searchTermType]: value };
}

export const getYesterday = (): string => dayjs(getBankToday()).subtract(1, 'day').format(apiDateFormat);

function dateQuery(search: TransactionSearchValues, isAdvanced: boolean): TransactionSearchQuery {
  if (search.useYesterdayDate) return { startDate: getYesterday(), endDate: getYesterday() };
  const startDate = search.startDate || undefined;
  return { startDate, endDate: search.endDate || (isAdvanced ? startDate : undefined) };
}

/** The server takes one value or none; with all of them ticked, everything is wanted. */
const onlyValue = (values: string[] | undefined) => (values?.length === 1 ? [values[0]!.toUpperCase()] : undefined);

export function buildTransactionSearchQuery(
  search: TransactionSearchValues,
  isAdvanced = isAdvancedTransactionSearch(),
): TransactionSearchQuery {
  const { startCheckNumber, endCheckNumber, startAmount, endAmount, type, status, tranCodes, sort } = search;
  const query: TransactionSearchQuery = {
    ...termQuery(search),
    ...dateQuery(search, isAdvanced),
    checkRange: startCheckNumber ? `${startCheckNumber}-${endCheckNumber || startCheckNumber}` : undefined,
    minAmount: startAmount?.toString(),
    maxAmount: (startAmount === undefined ? undefined : (endAmount ?? startAmount))?.toString(),
    type: onlyValue(type),
    status: onlyValue(status),
    tranCodes: tranCodes?.length ? tranCodes.map((code) => code.toLowerCase()) : undefined,
    sort: sort || undefined,
  };
  return Object.fromEntries(Object.entries(query).filter(([, value]) => value !== undefined));
}
