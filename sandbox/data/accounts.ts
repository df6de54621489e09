import type { Account } from '../../webview/api/accounts';
import type { World } from '../area';
import { bankDateTime } from '../dates';
import { currentProfile, selectedProfileIndex } from '../session';

/** The group of the accounts that the customer wants to see first. */
export const FAVORITES = 'FAVORITES';

export interface BankAccount extends Omit<Account, 'links'> {
  /** Where the account stands unless it is a favourite. */
  defaultGroup: string;
  fullNumber?: string;
  /** What the running synchronisation will find. */
  nextBalance?: number;
  openedOn?: string;
  interestRate?: string;
}

type Seed = Partial<BankAccount> & Pick<BankAccount, 'name' | 'defaultGroup'>;

const household: Seed[] = [
  {
    name: 'Harbor Checking',
    nickname: 'Everyday',
    defaultGroup: 'Checking',
    fullNumber: '4417820093154821',
    balance: 4218.37,
    balance2: 4356.12,
    balance2Type: 'LEDGER',
    balance3: 500,
    balance3Type: 'ADDITIONAL',
    interestRate: '0.10%',
    overdraft: true,
  },
  {
    name: 'Harbor Checking',
    nickname: 'Rent & Utilities',
    defaultGroup: 'Checking',
    fullNumber: '4417820093157306',
    balance: 1860.05,
    balance2: 1935.5,
    balance2Type: 'LEDGER',
    interestRate: '0.10%',
  },
  {
    name: 'Lighthouse Savings',
    nickname: 'Rainy Day',
    defaultGroup: 'Savings',
    fullNumber: '4417820093159940',
    balance: 23750.8,
    interestRate: '3.85%',
  },
  {
    name: 'Lighthouse Savings',
    nickname: 'Iceland, 2027',
    defaultGroup: 'Savings',
    fullNumber: '4417820093152218',
    balance: 2415.6,
    interestRate: '3.85%',
  },
  {
    name: 'Holiday Club',
    defaultGroup: 'Savings',
    fullNumber: '4417820093150067',
    balance: 120,
    removedFromAccounts: true,
  },
  {
    name: 'Auto Loan',
    defaultGroup: 'Loans',
    fullNumber: '880021457703',
    type: 'LIABILITY',
    quickPay: true,
    balance: 12480.55,
    balanceType: 'LEDGER',
    interestRate: '5.49%',
  },
  {
    name: 'Tidewater Rewards Card',
    defaultGroup: 'Debts',
    source: 'BASE',
    fullNumber: '5412750188346672',
    type: 'LIABILITY',
    balance: 642.18,
    balanceType: 'LEDGER',
    balance2: 7357.82,
    balance2Type: 'AVAILABLE',
  },
  {
    name: 'Summit Brokerage',
    defaultGroup: 'Assets',
    source: 'MX',
    fullNumber: '77120459',
    accountSyncStatus: 'PENDING',
    status: 'SUCCESS',
    balance: 48210.44,
    nextBalance: 48902.17,
    balanceType: 'LEDGER',
  },
  {
    name: 'Ridgeway Student Loan',
    defaultGroup: 'Debts',
    source: 'MX',
    fullNumber: '300558142',
    accountSyncStatus: 'UPDATE_REQUIRED',
    status: 'INVALID_PASSWORD',
    type: 'LIABILITY',
    balance: 8915.2,
    balanceType: 'LEDGER',
  },
  {
    name: 'Upright piano',
    defaultGroup: 'Assets',
    source: 'OFFLINE',
    accountProduct: 'Other asset',
    balance: 3200,
    balanceType: 'LEDGER',
  },
  {
    name: 'Bitcoin',
    defaultGroup: 'Assets',
    source: 'CRYPTO',
    accountProduct: 'Bitcoin',
    balance: 1806.9,
    balanceType: 'LEDGER',
    cryptoAmount: 0.0214,
    cryptoCurrencyCode: 'BTC',
  },
];

const company: Seed[] = [
  {
    name: 'Business Checking',
    nickname: 'Workshop',
    defaultGroup: 'Checking',
    fullNumber: '6620017745108830',
    balance: 61204.9,
    balance2: 64880.15,
    balance2Type: 'LEDGER',
  },
  { name: 'Business Checking', nickname: 'Payroll', defaultGroup: 'Checking', fullNumber: '6620017745103317', balance: 18450 },
  { name: 'Tax Reserve', defaultGroup: 'Savings', fullNumber: '6620017745109952', balance: 27300.25, interestRate: '2.90%' },
  {
    name: 'Equipment Loan',
    defaultGroup: 'Loans',
    fullNumber: '880099120456',
    type: 'LIABILITY',
    quickPay: true,
    balance: 38116.4,
    balanceType: 'LEDGER',
  },
];

const mask = (number?: string) => number && `*${number.slice(-4)}`;

function fromSeed(world: World, id: number, seed: Seed): BankAccount {
  const source = seed.source ?? 'INTERNAL';
  const isOwn = source === 'INTERNAL' || source === 'BASE';
  const hour = 3_600_000;
  return {
    source,
    type: 'ASSET',
    status: 'OPEN',
    accountSyncStatus: 'SUCCESS',
    balanceType: 'AVAILABLE',
    currencyCode: 'USD',
    accountProduct: seed.name,
    sourceProductId: `${source}_${seed.defaultGroup.toUpperCase()}`,
    profileType: currentProfile(world).profileType,
    group: seed.defaultGroup,
    accountNumber: mask(seed.fullNumber),
    hidden: false,
    excluded: false,
    removedFromAccounts: false,
    statementPreference: 'PAPER',
    noticePreference: 'PAPER',
    lastSyncTime: bankDateTime(new Date(world.now().getTime() - hour)),
    ...(source === 'MX' && { balanceAsOfDate: bankDateTime(new Date(world.now().getTime() - 26 * hour)) }),
    ...(isOwn && { openedOn: '2019-03-14' }),
    ...seed,
    id,
  };
}

/** The accounts of the profile in use, as they stand; whoever changes one changes it for everybody. */
export function accountsOf(world: World): BankAccount[] {
  const profile = selectedProfileIndex(world);
  const seeds = currentProfile(world).profileType === 'BUSINESS' ? company : household;
  return world.part(`accounts-${profile}`, () =>
    seeds.map((seed, index) => fromSeed(world, 1001 + profile * 1000 + index, seed)),
  );
}

export const findAccount = (world: World, id: unknown): BankAccount | undefined =>
  accountsOf(world).find((account) => String(account.id) === String(id));

export function addOfflineAccount(world: World, values: Partial<BankAccount>): BankAccount {
  const accounts = accountsOf(world);
  const account = fromSeed(world, Math.max(...accounts.map(({ id }) => id)) + 1, {
    name: values.name || 'Account',
    nickname: values.nickname,
    balance: Number(values.balance) || 0,
    defaultGroup: 'Assets',
    source: 'OFFLINE',
    balanceType: 'LEDGER',
  });
  accounts.push(account);
  return account;
}
