/*
 * Filters, sorts and pages lists by the parameters of a query. A transaction is kept only if it
 * passes the test of each parameter that has a value; the rest of the query is ignored, so a new
 * filter needs just an entry in the table of tests. Filtering makes a new array, which is then
 * sorted, so the caller's list keeps its order. Paging is separate and works on any list.
 */
import type { BankTransaction } from './BankTransaction';
import { byDate, toCents } from './transactions';

const PAGE_SIZE = 25;

type Test = (transaction: BankTransaction, value: string) => boolean;

const contains = (text: string | undefined, part: string) => (text ?? '').toLowerCase().includes(part.toLowerCase());

const inCategories: Test = ({ categories }, value) =>
  categories.some(({ name, group }) => contains(name, value) || contains(group, value));

/** A comma before the last two digits stands before cents. */
const hasAmount: Test = ({ amount }, value) =>
  toCents(amount) === toCents(value.replace(/,(?=\d{1,2}$)/, '.').replace(/[$,-]/g, ''));

/** One parameter of a search, and what it keeps. Parameters that are not here change nothing. */
const tests: Record<string, Test> = {
  // Also finds amounts: "4,75" and "$4.75" both match 4.75, while "1,200" is read as 1200. A word
  // becomes NaN, which equals no amount.
  term: (one, value) =>
    [one.name, one.originalName, one.memo, one.checkNum].some((text) => contains(text, value)) ||
    inCategories(one, value) ||
    hasAmount(one, value),
  description: (one, value) => contains(one.name, value) || contains(one.originalName, value),
  memo: (one, value) => contains(one.memo, value),
  categoryName: inCategories,
  checkNum: (one, value) => one.checkNum === value.trim(),
  amount: hasAmount,
  // Dates are YYYY-MM-DD, so comparing them as text follows the calendar. Both end days are
  // included.
  startDate: ({ date }, value) => date >= value,
  endDate: ({ date }, value) => date <= value,
  // Amounts have no sign, so a minimum of 50 keeps money in and money out alike. Whole cents avoid
  // fractions that differ by rounding.
  minAmount: ({ amount }, value) => toCents(amount) >= toCents(value),
  maxAmount: ({ amount }, value) => toCents(amount) <= toCents(value),
  type: ({ type }, value) => type === value,
  status: ({ status }, value) => status === value,
  // "1038-1041" keeps both ends and all between. Without a dash `last` is undefined, and nothing
  // matches.
  checkRange: ({ checkNum }, value) => {
    const [first, last] = value.split('-').map(Number);
    return Boolean(checkNum) && Number(checkNum) >= first! && Number(checkNum) <= last!;
  },
};

/**
 * Each order is ascending; `byDate` puts the newest first, so it is turned round here.
 */
const orders: Record<string, (a: BankTransaction, b: BankTransaction) => number> = {
  postDate: (a, b) => -byDate(a, b),
  amount: (a, b) => a.amount - b.amount,
  description: (a, b) => a.name.localeCompare(b.name),
  type: (a, b) => a.type.localeCompare(b.type),
};

/** The transactions that a search asks for, in its order. */
export function searchTransactions(transactions: BankTransaction[], query: URLSearchParams): BankTransaction[] {
  // Codes are compared with the lower-case form, so the query must send them in lower case.
  const codes = query.getAll('tranCodes');
  const found = transactions.filter(
    (transaction) =>
      Object.entries(tests).every(([name, test]) => !query.get(name) || test(transaction, query.get(name)!)) &&
      (codes.length === 0 || codes.includes(transaction.code.toLowerCase())),
  );
  // A missing sort means newest first, an unknown field falls back to the date, and a field
  // without a direction ascends.
  const [field = '', direction] = (query.get('sort') || 'postDate,desc').split(',');
  const order = orders[field] ?? orders.postDate!;
  // Negating the order, instead of reversing the result, leaves equal entries in their given
  // sequence.
  return found.sort((a, b) => (direction === 'desc' ? -order(a, b) : order(a, b)));
}

/** One page of a list; its "next" link leads to the following one. */
export function pageOf<Item>(items: Item[], path: string, query: URLSearchParams) {
  // Page 2 ends at 50 and shows entries 25 to 49 counted from 0. Of 60 items, page 3 is the last,
  // as its end of 75 is past them.
  const page = Number(query.get('page') ?? 1);
  const end = page * PAGE_SIZE;
  // A copy keeps the filters and the sort in the link without changing the caller's query.
  const next = new URLSearchParams(query);
  next.set('page', String(page + 1));
  return {
    results: items.slice(end - PAGE_SIZE, end),
    links: end < items.length ? [{ rel: 'next', type: 'GET', href: `${path}?${next}` }] : [],
    total: items.length,
  };
}
