/*
 * Follows a transaction search through its life: submitted terms and filters become search values,
 * the values become a server query, tags take single filters away, and describeFilters tells the
 * list what it holds. The cases start from the default search, so each names just what matters to
 * it. Several pin down values that are easily lost, such as an amount of zero, an empty list or a
 * field reset to undefined.
 */
import dayjs from 'dayjs';
import { describe, expect, it, test } from 'vitest';
import { clearSearchFilter, withTypedTerm } from '@/ui-kit/search/searchVocabulary';
import { buildTransactionSearchQuery } from './buildTransactionSearchQuery';
import {
  applySubmission,
  defaultTransactionSearch,
  describeFilters,
  removeSearchTag,
  type TransactionSearchValues,
} from './transactionSearchValues';

const search = (values: Partial<TransactionSearchValues> = {}) => ({ ...defaultTransactionSearch, ...values });
/**
 * The default order is in the query of each case, so the table leaves it out and the assertion
 * adds it.
 */
const sort = 'postDate,desc';
const yesterday = dayjs().subtract(1, 'day').format('YYYY-MM-DD');

/**
 * A start without an end: all filters take it for one day and repeat it as the end, the plain ones
 * send no end.
 */
const dates = { startDate: '2026-03-05', endDate: null };

// The optional last column tells whether all filters are on offer, and is true unless given. For
// the amount, "-$1,234.50" is read as -1234.5, loses its sign and goes out as "1234.5".
test.each<[string, Partial<TransactionSearchValues>, object, boolean?]>([
  ['any field', { searchTerm: 'tea', searchTermType: 'all-fields' }, { term: 'tea' }],
  ['a category', { searchTerm: 'tea', searchTermType: 'category' }, { categoryName: 'tea' }],
  ['a check', { searchTerm: '1042', searchTermType: 'check-number' }, { checkNum: '1042' }],
  ['a description', { searchTerm: 'tea', searchTermType: 'description' }, { description: 'tea' }],
  ['a name as phones write it', { searchTerm: 'O’Brien', searchTermType: 'all-fields' }, { term: "O'Brien" }],
  ['an amount without its sign', { searchTerm: '-$1,234.50', searchTermType: 'amount' }, { amount: '1234.5' }],
  ['an amount with a comma before its cents', { searchTerm: '12,50', searchTermType: 'amount' }, { amount: '12.5' }],
  ['one day, with all filters', dates, { startDate: '2026-03-05', endDate: '2026-03-05' }],
  ['from a day on, with the plain filters', dates, { startDate: '2026-03-05' }, false],
  ['yesterday, whatever the dates', { ...dates, useYesterdayDate: true }, { startDate: yesterday, endDate: yesterday }],
  ['one check', { startCheckNumber: '7' }, { checkRange: '7-7' }],
  ['several checks', { startCheckNumber: '7', endCheckNumber: '9' }, { checkRange: '7-9' }],
  ['one amount', { startAmount: 25 }, { minAmount: '25', maxAmount: '25' }],
  ['amounts from zero', { startAmount: 0, endAmount: 10 }, { minAmount: '0', maxAmount: '10' }],
  ['one type', { type: ['debit'] }, { type: ['DEBIT'] }],
  ['both types, which are all', { type: ['credit', 'debit'] }, {}],
  ['both states, which are all', { status: ['pending', 'posted'] }, {}],
  ['code groups', { tranCodes: ['ATM', 'Check'] }, { tranCodes: ['atm', 'check'] }],
])('asks for %s', (_name, values, query, isAdvanced = true) => {
  expect(buildTransactionSearchQuery(search(values), isAdvanced)).toEqual({ ...query, sort });
});

describe('a submitted search', () => {
  // The amount of 5 is the filter whose survival or loss the cases below look at.
  const current = search({ searchTerm: 'tea', searchTermType: 'category', startAmount: 5 });
  const submit = (values: Partial<TransactionSearchValues>, chosenType?: string, withFilters = false) =>
    applySubmission(current, search(values), { chosenType, withFilters });

  it('keeps the filters when only the term is new', () => {
    // The submitted values hold defaults for all filters. The amount of 5 stays only because, for
    // a new term without filters in sight, they are not laid over the current search.
    expect(submit({ searchTerm: 'milk ' })).toEqual({ ...current, searchTerm: 'milk' });
  });
  it('takes the filters that are in sight', () => {
    // Here the submitted filters do count, so their undefined amount replaces the 5. The kind
    // still comes from the current search, as none was chosen.
    expect(submit({ searchTerm: 'milk', startCheckNumber: '7' }, undefined, true)).toEqual(
      search({ searchTerm: 'milk', searchTermType: 'category', startCheckNumber: '7' }),
    );
  });
  // Amounts and check numbers need a term that reads as a number, so "milk" falls back to all
  // fields while "25" keeps the chosen kind. An empty term has no kind, even though the current
  // search has one.
  it.each([
    ['milk', 'amount', 'all-fields'],
    ['milk', 'check-number', 'all-fields'],
    ['25', 'amount', 'amount'],
    ['', undefined, ''],
  ])('looks for "%s" as %s in %s', (searchTerm, chosenType, searchTermType) => {
    expect(submit({ searchTerm }, chosenType).searchTermType).toBe(searchTermType);
  });
  it('is empty again after the defaults', () => {
    expect(submit({}, undefined, true)).toEqual(defaultTransactionSearch);
  });
});

test('a tag takes away its own filter only', () => {
  const full = search({
    searchTerm: 'tea',
    searchTermType: 'memo',
    startDate: '2026-01-01',
    useYesterdayDate: true,
    startCheckNumber: '1',
    endCheckNumber: '2',
    startAmount: 0,
    type: ['credit', 'debit'],
    tranCodes: ['ATM'],
  });
  // Lists the fields that a removal changed. They are compared by identity, so a list that was
  // copied without need would show up as a change.
  const changes = (tag: string, value?: string) => {
    const after = removeSearchTag(full, tag, value);
    return Object.fromEntries(Object.entries(after).filter(([name, now]) => now !== (full as any)[name]));
  };
  expect(changes('searchTerm')).toEqual({ searchTerm: '', searchTermType: '' });
  // The end date is reset as well, but it was null before and so is no change.
  expect(changes('dateRange')).toEqual({ startDate: null, useYesterdayDate: false });
  expect(changes('startDate')).toEqual({ startDate: null });
  expect(changes('checkRange')).toEqual({ startCheckNumber: '', endCheckNumber: '' });
  expect(changes('amountRange')).toEqual({ startAmount: undefined });
  expect(changes('type', 'credit')).toEqual({ type: ['debit'] });
  // Once its last value is gone the list becomes undefined, as in the default search, and not an
  // empty list.
  expect(changes('transactionCode', 'ATM')).toEqual({ tranCodes: undefined });
  expect(clearSearchFilter('type', full).type).toBeUndefined();
});

// A new term starts again in all fields, an unchanged one keeps its kind, and an empty input
// leaves the earlier term in force.
test.each([
  ['Water ', { searchTerm: 'Water', searchTermType: 'all-fields' }],
  ['Grid', { searchTerm: 'Grid', searchTermType: 'recipient' }],
  ['', { searchTerm: 'Grid', searchTermType: 'recipient' }],
])('filters also apply to "%s", typed without a kind', (typed, searched) =>
  expect(withTypedTerm({ searchTerm: 'Grid', searchTermType: 'recipient' }, typed)).toEqual(searched));

// Ascending dates differ from the default and count as filtered, yet the list is still in the
// order of dates.
test.each<[Partial<TransactionSearchValues>, boolean, boolean]>([
  [{ searchTerm: 'tea' }, false, false],
  [{ sort: 'postDate,asc' }, true, false],
  [{ sort: 'amount,desc' }, true, true],
  [{ startAmount: 0 }, true, true],
  [{ type: [] }, false, false],
])('%j counts as filtered: %s, out of the order of dates: %s', (values, isFiltered, isOutOfOrder) => {
  expect(describeFilters(search(values))).toEqual({ isFiltered, isFilteredOrSortedByOtherThanDate: isOutOfOrder });
});
