import type { World } from '../area';
import { bankDate } from '../dates';
import { accountsOf, type BankAccount } from './accounts';
import type { BankTransaction, CategoryShare } from './BankTransaction';
import { categoriesOf } from './categories';
import { busySeeds, householdSeeds, loanSeeds, savingsSeeds, type Seed } from './transactionSeeds';

export const codeGroups = ['ATM', 'Check', 'Deposit', 'Interest', 'Payment', 'Purchase', 'Transfer'];

export const toCents = (amount: unknown): number => Math.round(Number(amount) * 100);

const daysBefore = (today: string, days: number) =>
  new Date(Date.parse(`${today}T00:00:00Z`) - days * 86_400_000).toISOString().slice(0, 10);

const signed = ({ type, amount }: BankTransaction) => (type === 'DEBIT' ? -toCents(amount) : toCents(amount));

/** Newest first; what happened on one day stays in the bank's order. */
export const byDate = (a: BankTransaction, b: BankTransaction): number => b.date.localeCompare(a.date);

function addBalances(transactions: BankTransaction[], { balance = 0, type }: BankAccount): void {
  let cents = toCents(balance);
  for (const transaction of transactions) {
    if (transaction.status === 'PENDING') continue;
    transaction.balance = cents / 100;
    // What is paid with a card adds to its debt.
    cents -= type === 'LIABILITY' ? -signed(transaction) : signed(transaction);
  }
}

function chooseSeeds({ source, type }: BankAccount, place: number): Seed[] {
  if (source === 'OFFLINE' || source === 'CRYPTO') return [];
  if (place === 0) return householdSeeds;
  if (source === 'BASE') return busySeeds();
  return type === 'LIABILITY' ? loanSeeds : savingsSeeds;
}

function seedAccount(world: World, account: BankAccount, place: number): BankTransaction[] {
  const categories = categoriesOf(world);
  const share = (name: string, amount: number): CategoryShare => {
    const found = categories.find((category) => category.name === name) ?? categories[0]!;
    return { id: found.id, name: found.name, group: found.group, amount };
  };
  const today = bankDate(world.now());
  const transactions = chooseSeeds(account, place).map(
    ({ daysAgo, amount, category = 'Uncategorized', ...seed }, index): BankTransaction => {
      const date = daysBefore(today, daysAgo);
      const shares = typeof category === 'string' ? { [category]: Math.abs(amount) } : category;
      return {
        originalName: seed.name.toUpperCase(),
        code: 'Purchase',
        imagesExist: false,
        status: 'POSTED',
        ...seed,
        id: account.id * 10_000 + index + 1,
        accountId: account.id,
        date,
        amount: Math.abs(amount),
        type: amount < 0 ? 'DEBIT' : 'CREDIT',
        categories: Object.entries(shares).map(([name, part]) => share(name, part)),
        ...(seed.location && { originationDate: daysBefore(date, 1) }),
      };
    },
  );
  transactions.sort(byDate);
  addBalances(transactions, account);
  return transactions;
}

/** The account's transactions as they stand, newest first; undefined for an account that is not the customer's. */
export function transactionsOf(world: World, accountId: unknown): BankTransaction[] | undefined {
  const accounts = accountsOf(world);
  const place = accounts.findIndex(({ id }) => String(id) === String(accountId));
  const account = accounts[place];
  return account && world.part(`transactions-${account.id}`, () => seedAccount(world, account, place));
}

export const allTransactions = (world: World): BankTransaction[] =>
  accountsOf(world).flatMap(({ id }) => transactionsOf(world, id) ?? []);
