/*
 * Turns the criteria of a search into the queries for upcoming payments, for the history and for
 * worksheets. toTransferSearchQuery makes the part they share; each builder spreads it first and
 * then sets its own statuses, sort order and page over it. Where no dates are chosen, the history
 * ends today, past worksheets cover the last two years, and lists of what is to come stay open at
 * both ends.
 */
import dayjs from 'dayjs';
import { TransferStatus, type WorksheetStatus } from '@/api/money-movement-values';
import { getBankToday } from '@/core/session';
import { formatApiDate } from '@/ui-kit/format';
import { readNumericTerm } from '@/ui-kit/search/readNumericTerm';
import { clearSearchFilter, SearchFieldType } from '@/ui-kit/search/searchVocabulary';
import type { TransferType } from '../../model/enumerations';
import { SortOrder, type TransferCriteria } from '../../services/transferServices';
import { futureWorksheetStatuses, pastWorksheetStatuses, type WorksheetCriteria } from '../../services/worksheetServices';

/** What a list is searched by. Its dates are texts: "2024-03-05". */
export interface TransferSearchCriteria {
  searchTerm?: string;
  searchTermType?: string;
  /**
   * For the three lists, an empty choice means the same as none.
   */
  status?: string[];
  startDate?: string | null;
  endDate?: string | null;
}

export const upcomingStatuses: TransferStatus[] = [TransferStatus.Pending, TransferStatus.Unapproved];
/**
 * Derived from the enumeration, so a status added there belongs to the history unless it is named
 * as upcoming.
 */
export const historyStatuses: TransferStatus[] = Object.values(TransferStatus).filter(
  (status) => !upcomingStatuses.includes(status),
);

function termQuery(term: string, type: string | undefined): Record<string, unknown> {
  switch (type) {
    case SearchFieldType.ALL_FIELDS:
      return { keyword: term };
    case SearchFieldType.DESTINATION:
      return { destinationName: term };
    case SearchFieldType.DESCRIPTION:
      return { description: term };
    case SearchFieldType.SOURCE:
      return { sourceName: term };
    case SearchFieldType.AMOUNT: {
      const amount = readNumericTerm(term);
      // Equal bounds match just this amount: "1,025" gives 1025 for both.
      return { minAmount: amount, maxAmount: amount };
    }
    // A term without a known type adds nothing to the query.
    default:
      return {};
  }
}

/**
 * Criteria that aren't set get no key, since spreading undefined, null or an empty text adds
 * nothing. An empty array does pass, as statuses: [], so the builders must put their own choice
 * after this spread.
 */
export const toTransferSearchQuery = ({ searchTerm, searchTermType, status, startDate, endDate }: TransferSearchCriteria) => ({
  ...(searchTerm && termQuery(searchTerm, searchTermType)),
  ...(status && { statuses: status }),
  ...(startDate && { startDate }),
  ...(endDate && { endDate }),
});

/** Today, unless it is moved by some years. */
export function yearsFromToday(years = 0): string {
  // A day that the target year lacks becomes the last of its month: 2024-02-29 and one year more
  // is 2025-02-28.
  return formatApiDate(dayjs(getBankToday()).add(years, 'year'));
}

/** Its status tells what is still to come: a payment that nobody has approved in time waits beyond its day. */
export const toUpcomingQuery = (criteria: TransferSearchCriteria, page: number): TransferCriteria => ({
  ...toTransferSearchQuery(criteria),
  statuses: criteria.status?.length ? criteria.status : upcomingStatuses,
  dateSortOrder: SortOrder.Ascending,
  transferContentType: 'payment',
  page,
});

/**
 * Statuses of the upcoming list are ignored here: PENDING with FAILED asks for FAILED, and PENDING
 * alone asks for the whole history.
 */
export const toHistoryQuery = (criteria: TransferSearchCriteria, type: TransferType, page: number): TransferCriteria => ({
  ...toTransferSearchQuery(criteria),
  statuses: chooseFrom(historyStatuses, criteria.status),
  endDate: criteria.endDate || yearsFromToday(),
  dateSortOrder: SortOrder.Descending,
  transferContentType: type,
  page,
});

export function toWorksheetQuery(criteria: TransferSearchCriteria, future: boolean, page: number): WorksheetCriteria {
  // Worksheets take their choice as status, so the shared statuses key is removed before the rest
  // is spread.
  const { statuses: _statuses, ...query } = toTransferSearchQuery(criteria);
  return {
    ...query,
    status: chooseFrom(future ? futureWorksheetStatuses : pastWorksheetStatuses, criteria.status),
    startDate: criteria.startDate || (future ? undefined : yearsFromToday(-2)),
    endDate: criteria.endDate || (future ? undefined : yearsFromToday()),
    dateSortOrder: future ? SortOrder.Ascending : SortOrder.Descending,
    future,
    page,
  };
}

/** The chosen ones that the list knows, or all of them. */
function chooseFrom<Status extends TransferStatus | WorksheetStatus>(known: readonly Status[], chosen: string[] = []): Status[] {
  // Filtering the known ones, not the chosen, keeps the list's own order and lets no foreign
  // status through.
  const wanted = known.filter((status) => chosen.includes(status));
  // A copy, so that the shared list of statuses isn't handed out itself.
  return wanted.length ? wanted : [...known];
}

/** The criteria without one of their tags; of several statuses only the named one goes. */
export function removeCriterion(criteria: TransferSearchCriteria, type: string, name?: string): TransferSearchCriteria {
  // Without a name the whole status criterion is left to clearSearchFilter, like any other type.
  if (type === 'status' && name) return { ...criteria, status: criteria.status?.filter((status) => status !== name) };
  return clearSearchFilter(type, criteria);
}

/** Whether the customer has narrowed the list. */
export const isFiltered = ({ searchTerm, status, startDate, endDate }: TransferSearchCriteria): boolean =>
  Boolean(searchTerm || status?.length || startDate || endDate);
