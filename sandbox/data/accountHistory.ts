/*
 * Puts together what happened on a sample account before the customer first looks. historyOf takes
 * the account's own seeds by its id and adds transfers between own accounts, payments and bitcoin
 * trades, each worked out from the same samples that other pages use, so that the accounts agree
 * with them. Seeds carry a number of days instead of a date; dateOf turns that into a calendar day
 * of the world.
 */
import type { World } from '../area';
import { findCustomer } from '../customers';
import { addDays, bankDate, workday } from '../dates';
import { currentCompany, currentCustomer } from '../session';
import { beganWithBitcoin, findAccount, type BankAccount } from './accounts';
import { figures, PAYS_FOR_TRADES, sampleTrades } from './sampleTrades';
import * as seeds from './transactionSeeds';

/**
 * An empty nickname counts as none, hence || and not ??. An account that was not found still gets
 * a readable name.
 */
const nameOf = (account?: BankAccount) => account?.nickname || account?.name || 'another account';

/** From one account to another, so many times, once a month: both tell of it. */
const ownTransfers: [from: number, to: number, daysAgo: number, amount: number, times: number][] = [
  [1001, 1002, 3, 180, 12],
  [1001, 1002, 12, 350, 1],
  [1001, 1003, 22, 600, 12],
  [1001, 1004, 22, 100, 12],
  [1001, 1005, 22, 8, 12],
  [1001, 1008, 22, 250, 12],
  [2001, 2002, 22, 900, 12],
  [2001, 2003, 22, 1500, 12],
  [3001, 3002, 22, 400, 12],
  [3001, 3003, 22, 800, 12],
];

/**
 * Each row is told from the side of the account asked about. The first one gives 1001 twelve
 * entries of -180 named "Transfer to …", and 1002 twelve of 180 named "Transfer from …".
 */
const transfersOf = (world: World, { id }: BankAccount): seeds.Seed[] =>
  ownTransfers
    .filter(([from, to]) => from === id || to === id)
    .flatMap(([from, to, daysAgo, amount, times]) => {
      const name = from === id ? `Transfer to ${nameOf(findAccount(world, to))}` : `Transfer from ${nameOf(findAccount(world, from))}`;
      // What stands alone was entered among the payments, which know no weekends.
      const entry = { name, category: 'Savings & Transfers', code: 'Transfer', onWorkday: times === 1 };
      return seeds.monthly(daysAgo, entry, seeds.times(times, from === id ? -amount : amount));
    });

/** What the list of payments shows as sent, letters mention, and the network between people shows as paid. */
function paymentsOf(world: World, { id }: BankAccount): seeds.Seed[] {
  // Bills belong to the first account, which is 1001 for a person and firstAccount, such as 2001,
  // for a company. Payments to people need an active enrollment and a private profile; they appear
  // on the account named in the attributes, 1002 for the user "customer", or else on 1001.
  // Attributes are strings, so the id is converted before comparing.
  const company = currentCompany(world);
  const { zelleEnrollmentStatus, zellePaymentUserAccountId = '1001' } = findCustomer(currentCustomer(world).userName)!.profiles[0]!.attributes;
  const isFirst = id === (company?.firstAccount ?? 1001);
  const isForPeople = !company && zelleEnrollmentStatus === 'ACTIVE' && zellePaymentUserAccountId === String(id);
  return [
    ...(isFirst ? [...seeds.refundedFee, ...seeds.sentBills(company ? 'Office & Rent' : 'Electricity & gas')] : []),
    ...(isFirst && !company ? seeds.paidEbill : []),
    ...(isForPeople ? seeds.paidToPeople : []),
  ];
}

/**
 * Trades show on the one account that pays for them, and not at all in a world that did not begin
 * with bitcoin. A purchase takes money out and a sale brings it in; voided trades are left out.
 */
const tradesOf = (world: World, { id }: BankAccount): seeds.Seed[] =>
  id !== PAYS_FOR_TRADES || !beganWithBitcoin(world)
    ? []
    : sampleTrades
        .filter(([, , , status]) => status !== 'VOIDED')
        .map(([daysAgo, type, dollars]) => {
          const { total } = figures(type, dollars * 100);
          const isPurchase = type === 'BUY';
          return { daysAgo, name: `Bitcoin ${isPurchase ? 'purchase' : 'sale'}`, amount: isPurchase ? -total : total, category: 'Savings & Transfers', code: 'Payment' };
        });

/**
 * One month's interest, with the rate in percent. Dividing by 12 gives cents, which are rounded
 * before they become dollars: 1200 at "2.5" is 3000 / 12 = 250 cents, or 2.5.
 */
const interestOf = ({ balance = 0, interestRate = '0' }: BankAccount) => Math.round((balance * parseFloat(interestRate)) / 12) / 100;

/** In dollars. */
const onItsWayOut = ({ balance = 0, balance2 = balance }: BankAccount) => Math.round((balance2 - balance) * 100) / 100;

/**
 * Functions, so that amounts are worked out from the account asked about. An account in
 * ownTransfers needs an entry here too, or its side of the transfers is not shown.
 */
const ownSeeds: Record<number, (account: BankAccount) => seeds.Seed[]> = {
  1001: () => seeds.householdSeeds,
  1002: () => seeds.billsSeeds,
  1003: (account) => seeds.savingsSeeds(interestOf(account)),
  1004: (account) => seeds.savingsSeeds(interestOf(account)),
  1005: () => seeds.savingsSeeds(0),
  1006: () => seeds.loanSeeds(318.4, 'Auto & Transport', 21),
  1007: seeds.busySeeds,
  1008: () => seeds.savingsSeeds(12.4),
  1009: () => seeds.loanSeeds(140.25, 'Bills & Utilities'),
  1012: () => seeds.loanSeeds(812.5, 'Home'),
  1013: () => seeds.creditLineSeeds,
  1014: () => seeds.savingsSeeds(0.21),
  1015: () => seeds.savingsSeeds(0),
  // Passes on by how much balance2 exceeds the balance: 130.25 against 100 gives 30.25, and a
  // missing balance2 gives 0.
  2001: (account) => seeds.companySeeds(seeds.joinery, onItsWayOut(account)),
  2002: () => seeds.savingsSeeds(0),
  2003: (account) => seeds.savingsSeeds(interestOf(account)),
  2004: () => seeds.loanSeeds(742.1, 'Materials & Tools'),
  3001: (account) => seeds.companySeeds(seeds.bakery, onItsWayOut(account)),
  3002: () => seeds.savingsSeeds(0),
  3003: (account) => seeds.savingsSeeds(interestOf(account)),
  3004: () => seeds.loanSeeds(318.4, 'Materials & Tools'),
};

/** What has happened on an account before its customer first looks. Other samples tell of the same. */
export function historyOf(world: World, account: BankAccount): seeds.Seed[] {
  // An account without an entry, such as 1010, has an empty history: transfers, payments and
  // trades are not added either.
  const own = ownSeeds[account.id]?.(account);
  return own ? [...own, ...transfersOf(world, account), ...paymentsOf(world, account), ...tradesOf(world, account)] : [];
}

/** "2026-03-05". */
export function dateOf(world: World, { daysAgo, onWorkday }: Pick<seeds.Seed, 'daysAgo' | 'onWorkday'>): string {
  // Counts back from the world's first day and not from its present time: with a first day of
  // 2026-03-05, three days ago is 2026-03-02.
  const day = addDays(bankDate(world.firstDay()), -daysAgo);
  return onWorkday ? workday(day, 0) : day;
}
