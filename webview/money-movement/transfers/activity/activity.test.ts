/*
 * Checks the plain functions behind the lists: which screen an address leads to, how criteria
 * become queries, how one criterion is taken away and how payments are grouped. Nothing is
 * rendered and no request is sent, so each test compares a returned value with the expected one.
 */
import { expect, test, vi } from 'vitest';
import { getActivityScreen } from './activityScreen';
import { removeCriterion, toHistoryQuery, toUpcomingQuery, toWorksheetQuery } from './activitySearch';
import { groupByMonth, groupByYear } from './groupTransfers';

// A row holds a path, then what a person and what a company get. The texts are the values of the
// returned screen joined by spaces: { name: 'details', id: '7' } reads "details 7".
test.each([
  ['/money-movement/transfers', 'upcoming', 'redirect /money-movement/transfers/direct-deposit'],
  ['/money-movement/transfers/direct-deposit', 'upcoming', 'upcoming direct-deposit'],
  ['/money-movement/transfers/my-payments', 'upcoming', 'upcoming my-payments'],
  ['/money-movement/transfers/my-payments/7', 'details 7', 'details 7'],
  ['/money-movement/transfers/direct-deposit/7', 'upcoming', 'batch 7'],
  ['/money-movement/transfers/7', 'details 7', 'details 7'],
  ['/money-movement/history', 'history payment', 'redirect /money-movement/history/direct-deposit'],
  ['/money-movement/history/my-payments', 'history payment', 'history payment my-payments'],
  ['/transfers/history', 'history transfer', 'history transfer'],
  ['/transfers/history/7', 'details 7', 'details 7'],
])('%s is %s for a person, %s for a company', (path, person, company) => {
  // The values come in the order in which getActivityScreen writes its keys, so another order
  // there changes these texts. An undefined tab is filtered out.
  const describe = (isBusiness: boolean) => Object.values(getActivityScreen(path, isBusiness)).filter(Boolean).join(' ');
  expect([describe(false), describe(true)]).toEqual([person, company]);
});

test('each field of a search has its own parameter, and an empty choice of statuses means all of the list', () => {
  // Default dates are counted from today, so the clock is held at 6 March 2024; two years back is
  // then 2022-03-06.
  vi.setSystemTime('2024-03-06T21:30:00');
  const search = (searchTermType: string, searchTerm = '1,025') => toUpcomingQuery({ searchTerm, searchTermType, status: [] }, 0);
  // The amount is read as the number 1025, while the text fields of the next line keep "1,025" as
  // typed.
  expect(search('amount')).toMatchObject({ minAmount: 1025, maxAmount: 1025, statuses: ['PENDING', 'UNAPPROVED'] });
  expect([search('all-fields').keyword, search('destination').destinationName, search('source').sourceName]).toEqual(['1,025', '1,025', '1,025']);
  // PENDING is no status of the history and is dropped, which leaves FAILED.
  expect(toHistoryQuery({ status: ['PENDING', 'FAILED'] }, 'payment', 1)).toMatchObject({ statuses: ['FAILED'], endDate: '2024-03-06', page: 1 });
  expect(toWorksheetQuery({}, false, 0)).toMatchObject({ startDate: '2022-03-06', endDate: '2024-03-06' });
  vi.useRealTimers();
});

test('what is to come stands soonest first, and stays on its list when its day is over before it is approved', () => {
  const readUpcoming = ({ startDate, dateSortOrder }: { startDate?: unknown; dateSortOrder?: string }) => [startDate, dateSortOrder];
  // Neither query may carry a start date, or an unapproved payment of yesterday would vanish from
  // the list.
  expect([toUpcomingQuery({}, 0), toWorksheetQuery({}, true, 0)].map(readUpcoming)).toEqual([[undefined, 'asc'], [undefined, 'asc']]);
});

test('taking one status away leaves the others', () => {
  expect(removeCriterion({ status: ['FAILED', 'CANCELLED'] }, 'status', 'FAILED')).toEqual({ status: ['CANCELLED'] });
  // A search term takes its type with it, so no type is left without a term.
  expect(removeCriterion({ searchTerm: 'rent', searchTermType: 'source' }, 'searchTerm')).toEqual({ searchTerm: '', searchTermType: '' });
});

test('payments stand under their year or month, whatever the time zone', () => {
  const on = (scheduledDate: string) => ({ id: scheduledDate, scheduledDate });
  // The first two dates are one day apart across the turn of the year: a shift by a time zone
  // would move one of them into the wrong group.
  const dates = ['2025-01-01', '2024-12-31', '2024-12-01'].map(on);
  expect(groupByYear(dates).map(({ date, transfers }) => [date, transfers.length])).toEqual([['2024', 2], ['2025', 1]]);
  expect(groupByMonth(dates).map(({ date }) => date)).toEqual(['January 2025', 'December 2024']);
});
