/*
 * Turns the values of a transaction search into the tags that show which filters are set. Dates
 * give one tag at most, a single check and the amounts one each, and codes, types and states one
 * per ticked value. The type of a tag is the key by which removeSearchTag finds the fields to
 * reset, so it must match what the tag shows.
 */
import { translate } from '@/core/l10n';
import { formatDisplayDate, formatNumber } from '@/ui-kit/format';
import type { SearchFilterTag } from '@/ui-kit/search/searchFilters';
import { SearchFilterKey } from '@/ui-kit/search/searchVocabulary';
import { L10n } from '@/ui-kit/text/L10n';
import { getYesterday } from './buildTransactionSearchQuery';
import { getFilterLabel } from './transactionFilterOptions';
import type { TransactionSearchValues } from './transactionSearchValues';

export type FilterTag = SearchFilterTag;

const tag = (type: string, key: string, params: Record<string, unknown>): FilterTag => ({
  type,
  plaintext: translate(`${key}.description`),
  content: <L10n name={key} params={params} size="sm" />,
});

const exactDate = (type: string, day: string) => tag(type, 'search.exact-date', { exactDate: formatDisplayDate(day) });

/** The days of the search, in one tag at most. */
export function transactionDateTags({ useYesterdayDate, startDate, endDate }: TransactionSearchValues): FilterTag[] {
  // The switch wins over the dates, as it does in the query. The range type makes removal reset
  // the switch along with both dates.
  if (useYesterdayDate) return [exactDate(SearchFilterKey.DATE_RANGE, getYesterday())];
  if (!startDate) return [];
  // A start alone has its own type, whose removal resets only that date.
  if (!endDate) return [exactDate(SearchFilterKey.START_DATE, startDate)];
  const params = { startDate: formatDisplayDate(startDate), endDate: formatDisplayDate(endDate) };
  return [tag(SearchFilterKey.DATE_RANGE, 'search.date-range', params)];
}

const valueTags = (type: string, values: string[] = []): FilterTag[] =>
  values.map((name) => {
    const label = getFilterLabel(name);
    // Tags of one list share type and text key, so each also carries its raw value as name, and
    // its label is added to the plain text to tell them apart.
    const { plaintext, ...others } = tag(type, 'search.transaction-type', { type: label });
    return { ...others, name, plaintext: `${plaintext} ${label}` };
  });

/** The tags that only transactions have. */
export function transactionFilterTags(search: TransactionSearchValues): FilterTag[] {
  const { startCheckNumber, endCheckNumber, startAmount, endAmount, tranCodes, type, status } = search;
  const tags: FilterTag[] = [];
  if (startCheckNumber && !endCheckNumber) {
    tags.push(tag(SearchFilterKey.CHECK_RANGE, 'search.check-exact', { exactCheckNumber: startCheckNumber }));
  }
  // Comparing with null also covers undefined but lets zero through: 0 to 10 gives a range, 25
  // alone an exact amount.
  if (startAmount != null) {
    const from = formatNumber(startAmount);
    tags.push(
      endAmount == null
        ? tag(SearchFilterKey.AMOUNT_RANGE, 'search.amount-exact', { exactAmount: from })
        : tag(SearchFilterKey.AMOUNT_RANGE, 'search.amount-range', {
            startAmount: from,
            endAmount: formatNumber(endAmount),
          }),
    );
  }
  return [
    ...tags,
    ...valueTags(SearchFilterKey.TRANSACTION_CODE, tranCodes),
    ...valueTags(SearchFilterKey.TYPE, type),
    ...valueTags(SearchFilterKey.STATUS, status),
  ];
}
