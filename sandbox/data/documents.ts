/*
 * Builds the papers a customer can open, as lines of fixed-width text, from the transactions and
 * today's bank date. documentsOf serves one account: statementsOf works out the monthly figures
 * and writeStatement lays them out, while noticesOf puts dates on a fixed set of texts.
 * taxDocumentsOf spans the accounts of ownAccounts and takes its year-end balances from the same
 * statements. Sums stay in whole cents until they are printed, and dates are compared as
 * "YYYY-MM-DD" text, which sorts like the calendar.
 */
import type { World } from '../area';
import { bankDate } from '../dates';
import { accountsOf, type BankAccount } from './accounts';
import type { BankTransaction } from './BankTransaction';
import { balanceChange, toCents, transactionsOf } from './transactions';
import { hasRight } from './userRights';

export interface BankDocument {
  /**
   * The date for statements and notices, so it is unique only within one account and type; a tax
   * summary has its year.
   */
  id: string;
  /** "YYYY-MM-DD". */
  date: string;
  name: string;
  /** Of its file, without the ending. */
  fileName: string;
  lines: string[];
}

/**
 * The tax summaries need all 24: in December 2028 the one for 2026 still looks for the statement
 * of December 31, 2026, exactly 24 months back.
 */
const MONTHS_KEPT = 24;

const usDate = (date: string) => date.replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1');
const inDollars = (cents: number) =>
  (cents / 100).toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
/**
 * 76 and 16 characters make 92, the width of the transaction table (12 + 48 + 16 + 16), so the
 * amounts end in the same column.
 */
const row = (label: string, cents: number) => `${label.padEnd(76)}${inDollars(cents).padStart(16)}`;
/** What the customer has elsewhere, others write about. */
export const ownAccounts = (world: World): BankAccount[] =>
  accountsOf(world).filter(({ id, statementPreference }) => statementPreference && hasRight(world, id, 'STATEMENTS'));

const fileNameOf = (kind: string, { accountNumber = '' }: BankAccount, date: string) =>
  [kind, accountNumber.slice(-4), date].join('-');

const nameOf = ({ nickname, name, accountNumber }: BankAccount) =>
  `${nickname ? `${nickname}, ${name}` : name}, account ${accountNumber}`;

/** The last day of the month that lies so many months before this one. */
function monthEnd(today: string, monthsAgo: number): string {
  // The month counts from 1 here but from 0 in Date.UTC, and day 0 is the day before the first.
  // From 2026-03-10, one month ago is Date.UTC(2026, 2, 0), February 28; three months ago is month
  // 0, which gives December 31, 2025.
  const [year, month] = today.split('-').map(Number) as [number, number];
  return new Date(Date.UTC(year, month - monthsAgo, 0)).toISOString().slice(0, 10);
}

export interface Statement {
  end: string;
  /** In cents, like everything here. */
  opening: number;
  closing: number;
  transactions: BankTransaction[];
}

/** What the account's posted transactions come to, month by month since its first; the newest first. */
export function statementsOf(world: World, account: BankAccount): Statement[] {
  const today = bankDate(world.now());
  // Turned round to run from the oldest to the newest, as findLast below needs. The filter has
  // made a new array, so reverse leaves the list it came from alone.
  const history = (transactionsOf(world, account.id) ?? []).filter(({ status }) => status === 'POSTED').reverse();
  const first = history[0];
  if (!first) return [];
  // If the oldest transaction left 150.00 after a change of +50.00, the account began with 10000
  // cents.
  const beforeFirst = toCents(first.balance) - balanceChange(account, first);
  // Counting starts at 1, so the running month has no statement yet.
  return Array.from({ length: MONTHS_KEPT }, (_, index) => monthEnd(today, index + 1))
    .filter((end) => end >= first.date)
    .map((end) => {
      const start = `${end.slice(0, 7)}-01`;
      // Without an earlier transaction the account stands where it began. A month in which nothing
      // happened opens and closes with the same balance.
      const balanceAfter = (last?: BankTransaction) => (last ? toCents(last.balance) : beforeFirst);
      return {
        end,
        opening: balanceAfter(history.findLast(({ date }) => date < start)),
        closing: balanceAfter(history.findLast(({ date }) => date <= end)),
        transactions: history.filter(({ date }) => date >= start && date <= end),
      };
    });
}

function writeStatement(account: BankAccount, { end, opening, closing, transactions }: Statement): BankDocument {
  const start = `${end.slice(0, 7)}-01`;
  // In the order of the transactions, because the table below finds each amount by its index. A
  // change above zero raises the balance, which for a debt is what the customer owes.
  const changes = transactions.map((one) => balanceChange(account, one));
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
  const isDebt = account.type === 'LIABILITY';
  return {
    id: end,
    date: end,
    name: `Statement ${usDate(start)} to ${usDate(end)}`,
    fileName: fileNameOf('statement', account, end),
    lines: [
      'Quorvan Bank',
      `Statement for ${nameOf(account)}`,
      `${usDate(start)} to ${usDate(end)}`,
      '',
      row(isDebt ? 'You owed at the start' : 'Balance at the start', opening),
      row(isDebt ? 'Purchases and charges' : 'Money in', sum(changes.filter((cents) => cents > 0))),
      row(isDebt ? 'Payments and credits' : 'Money out', sum(changes.filter((cents) => cents < 0))),
      row(isDebt ? 'You owed at the end' : 'Balance at the end', closing),
      '',
      `${'Date'.padEnd(12)}${'Description'.padEnd(48)}${'Amount'.padStart(16)}${'Balance'.padStart(16)}`,
      ...(transactions.length === 0 ? ['There were no transactions.'] : []),
      ...transactions.map(
        ({ date, originalName, checkNum, balance }, index) =>
          usDate(date).padEnd(12) +
          [originalName, checkNum].filter(Boolean).join(' ').slice(0, 46).padEnd(48) +
          inDollars(changes[index]!).padStart(16) +
          inDollars(toCents(balance)).padStart(16),
      ),
    ],
  };
}

/**
 * The latest day of the year comes first: noticesOf keeps this order and doesn't sort.
 */
const yearlyNotices: [monthAndDay: string, name: string, text: string][] = [
  ['09-01', 'Changes to your account agreement', 'From October 1 on, you can cancel a scheduled transfer until 11 p.m.'],
  ['06-10', 'Change of the interest rate', 'The rate follows the market and may change again without notice.'],
  ['01-15', 'Privacy notice', 'We share your information only to run your account, and never sell it.'],
];

function noticesOf(world: World, account: BankAccount): BankDocument[] {
  const today = bankDate(world.now());
  const year = Number(today.slice(0, 4));
  // On 2026-07-01 this year gives June 10 and January 15, as September 1 is still to come, and
  // last year gives all three.
  return [year, year - 1].flatMap((one) =>
    yearlyNotices
      .map(([day, name, text]) => ({
        id: `${one}-${day}`,
        date: `${one}-${day}`,
        name,
        fileName: fileNameOf('notice', account, `${one}-${day}`),
        lines: ['Quorvan Bank', name, `About ${nameOf(account)}`, '', text],
      }))
      .filter(({ date }) => date <= today),
  );
}

export const documentsOf = (world: World, account: BankAccount, type: string): BankDocument[] =>
  type === 'STATEMENT'
    ? statementsOf(world, account).map((statement) => writeStatement(account, statement))
    : noticesOf(world, account);

/** One summary for each of the last two full years in which the customer had accounts, from the end of January on. */
export function taxDocumentsOf(world: World): BankDocument[] {
  const today = bankDate(world.now());
  const thisYear = Number(today.slice(0, 4));
  return [thisYear - 1, thisYear - 2].flatMap((year) => {
    const date = `${year + 1}-01-31`;
    if (date > today) return [];
    const rows = ownAccounts(world).flatMap((account) => {
      // An account whose history starts after that December has no such statement and is left out;
      // if that goes for all of them, the year gets no summary.
      const last = statementsOf(world, account).find(({ end }) => end === `${year}-12-31`);
      if (!last) return [];
      const interest = (transactionsOf(world, account.id) ?? []).filter(
        ({ code, date }) => code === 'Interest' && date.startsWith(String(year)),
      );
      const paid = interest.reduce((total, { amount }) => total + toCents(amount), 0);
      return [nameOf(account), row('  Balance on December 31', last.closing), row('  Interest paid to you', paid), ''];
    });
    const name = `Tax summary ${year}`;
    return rows.length === 0
      ? []
      : [{ id: String(year), date, name, fileName: `tax-summary-${year}`, lines: ['Quorvan Bank', name, '', ...rows] }];
  });
}
