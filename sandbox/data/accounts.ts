/*
 * Fills the bank with accounts and lets other code find, open and add them. Short seeds, one list
 * for private customers and others for companies, become full records in fromSeed, and accountsOf
 * hands out the resulting list for the profile in use. New accounts are pushed into that same
 * list, so later lookups find them. Ids follow from the place in the seed list, which is why the
 * order of the seeds counts.
 */
import type { Account } from '../../webview/api/accounts';
import type { World } from '../area';
import { bankDateTime } from '../dates';
import { currentCompany, currentCustomer, currentProfile, profilePart } from '../session';

/** The group of the accounts that the customer wants to see first. */
export const FAVORITES = 'FAVORITES';

/** What customers may keep by hand, and owe. */
export const PRIVATE_LOAN = 'Private loan';

export interface BankAccount extends Omit<Account, 'links'> {
  /** Where the account stands unless it is a favourite. */
  defaultGroup: string;
  /**
   * Absent for the piano and the bitcoins, which therefore have no masked `accountNumber` either.
   */
  fullNumber?: string;
  /** What the running synchronisation will find. */
  nextBalance?: number;
  openedOn?: string;
  interestRate?: string;
  /** What has to be paid next. */
  minimumDue?: number;
  /** What the phone shows before its owner has signed in. */
  showAccountSnapshot?: boolean;
  showTransactionsSnapshot?: boolean;
}

/**
 * Just the name and the group are needed. Whatever else a seed leaves out gets its default in
 * fromSeed.
 */
type Seed = Partial<BankAccount> & Pick<BankAccount, 'name' | 'defaultGroup'>;

/**
 * The id is 1001 plus the index: Everyday is 1001, Bitcoin 1011, Student Checking 1015. A new
 * entry belongs at the end, since one in the middle would change the ids of those after it.
 */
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
    statementPreference: 'BOTH',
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
    statementPreference: 'ELECTRONIC',
    balance: 23750.8,
    interestRate: '3.85%',
  },
  {
    name: 'Lighthouse Savings',
    nickname: 'Iceland',
    defaultGroup: 'Savings',
    fullNumber: '4417820093152218',
    balance: 2415.6,
    interestRate: '3.85%',
  },
  {
    name: 'Holiday Club',
    defaultGroup: 'Savings',
    fullNumber: '4417820093150067',
    statementPreference: 'ELECTRONIC',
    balance: 120,
    removedFromAccounts: true,
  },
  {
    name: 'Auto Loan',
    sourceProductId: 'LNAUTO60',
    defaultGroup: 'What you owe',
    fullNumber: '880021457703',
    type: 'LIABILITY',
    quickPay: true,
    minimumDue: 318.4,
    balance: 12480.55,
    balanceType: 'LEDGER',
    interestRate: '5.49%',
  },
  {
    name: 'Tidewater Rewards Card',
    sourceProductId: 'CCREWARD2',
    defaultGroup: 'Debts',
    source: 'BASE',
    fullNumber: '5412750188346672',
    type: 'LIABILITY',
    balance: 642.18,
    balanceType: 'LEDGER',
    balance2: 7357.82,
    balance2Type: 'AVAILABLE',
    statementPreference: 'BOTH',
  },
  {
    name: 'Summit Brokerage',
    sourceProductId: 'SEC100',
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
    source: 'CASHEDGE',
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
  {
    name: 'Home Loan',
    sourceProductId: 'MTG30',
    defaultGroup: 'What you owe',
    fullNumber: '880034470912',
    type: 'LIABILITY',
    balance: 186240.75,
    balanceType: 'LEDGER',
    interestRate: '4.25%',
    statementPreference: 'ELECTRONIC',
  },
  {
    name: 'Harbor Credit Line',
    sourceProductId: 'LCPERS2',
    defaultGroup: 'What you owe',
    fullNumber: '880051126648',
    type: 'LIABILITY',
    balance: 1150,
    balanceType: 'LEDGER',
    balance2: 8850,
    balance2Type: 'AVAILABLE',
    interestRate: '9.75%',
    statementPreference: 'ELECTRONIC',
  },
  {
    name: 'First Home Savings',
    defaultGroup: 'Savings',
    fullNumber: '4417820093158153',
    balance: 310.42,
    hidden: true,
    statementPreference: 'ELECTRONIC',
  },
  { name: 'Student Checking', defaultGroup: 'Checking', fullNumber: '4417820093156694', balance: 12.5, hidden: true },
];

const joinery: Seed[] = [
  {
    name: 'Business Checking',
    nickname: 'Workshop',
    defaultGroup: 'Checking',
    fullNumber: '6620017745108830',
    balance: 61204.9,
    balance2: 64880.15,
    balance2Type: 'LEDGER',
    statementPreference: 'BOTH',
  },
  { name: 'Business Checking', nickname: 'Payroll', defaultGroup: 'Checking', fullNumber: '6620017745103317', balance: 18450 },
  { name: 'Tax Reserve', defaultGroup: 'Savings', fullNumber: '6620017745109952', balance: 27300.25, interestRate: '2.90%' },
  {
    name: 'Equipment Loan',
    sourceProductId: 'LNBUS48',
    defaultGroup: 'What you owe',
    fullNumber: '880099120456',
    type: 'LIABILITY',
    balance: 38116.4,
    balanceType: 'LEDGER',
  },
];

const bakery: Seed[] = [
  {
    name: 'Business Checking',
    nickname: 'Shop',
    defaultGroup: 'Checking',
    fullNumber: '6620017746202275',
    balance: 22840.6,
    balance2: 23311.4,
    balance2Type: 'LEDGER',
    statementPreference: 'BOTH',
  },
  { name: 'Business Checking', nickname: 'Wages', defaultGroup: 'Checking', fullNumber: '6620017746207719', balance: 9120 },
  { name: 'Reserve', defaultGroup: 'Savings', fullNumber: '6620017746204406', balance: 15500, interestRate: '2.90%' },
  {
    name: 'Oven Loan',
    sourceProductId: 'LNBUS36',
    defaultGroup: 'What you owe',
    fullNumber: '880099138820',
    type: 'LIABILITY',
    balance: 11730.2,
    balanceType: 'LEDGER',
  },
];

/**
 * The key is the company's `firstAccount`, which is also the id of its first seed. seedAccounts
 * has no fallback, so a further company needs an entry here.
 */
const companySeeds: Record<number, Seed[]> = { 2001: joinery, 3001: bakery };

const WITHOUT_CRYPTO = ['code', 'questions', 'captcha'];

/** Some join later, and have bought nothing yet. */
export const beganWithBitcoin = (world: World): boolean => !WITHOUT_CRYPTO.includes(currentCustomer(world).userName);

/**
 * '4417820093154821' becomes '*4821'. Without a number there is nothing to mask, and undefined
 * comes back.
 */
const mask = (number?: string) => number && `*${number.slice(-4)}`;

/**
 * Builds the record in layers, of which the later win: general defaults, extras that depend on the
 * source, the seed, and the id. The id comes last so that no seed can replace it. A key that the
 * seed holds as undefined wins over the default too, as a spread copies it.
 */
function fromSeed(world: World, id: number, seed: Seed): BankAccount {
  // Settled first, because the product id and the extras depend on it: a plain savings account
  // gets INTERNAL_SAVINGS unless its seed names a product.
  const source = seed.source ?? 'INTERNAL';
  // Only these accounts get an opening date and paper preferences. Notices follow the seed's
  // statements, so Rainy Day has ELECTRONIC for both and Iceland PAPER for both.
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
    lastSyncTime: bankDateTime(new Date(world.now().getTime() - hour)),
    ...(source === 'MX' && { balanceAsOfDate: bankDateTime(new Date(world.now().getTime() - 26 * hour)) }),
    ...(isOwn && {
      openedOn: '2019-03-14',
      statementPreference: 'PAPER',
      noticePreference: seed.statementPreference ?? 'PAPER',
    }),
    ...seed,
    id,
  };
}

function seedAccounts(world: World): BankAccount[] {
  const company = currentCompany(world);
  const seeds = company ? companySeeds[company.firstAccount]! : household;
  // Ids are given before the filter runs. Home Loan is therefore 1012 with or without Bitcoin, and
  // 1011 stays free for openBitcoinAccount. Filtering first would move the accounts behind it up
  // by one.
  return seeds
    .map((seed, index) => fromSeed(world, (company?.firstAccount ?? 1001) + index, seed))
    .filter(({ source }) => source !== 'CRYPTO' || beganWithBitcoin(world));
}

/** The accounts of the profile in use, as they stand; whoever changes one changes it for everybody. */
export const accountsOf = (world: World): BankAccount[] => profilePart(world, 'accounts', seedAccounts);

/**
 * Compares as text, so 1003 and '1003' find the same account.
 */
export const findAccount = (world: World, id: unknown): BankAccount | undefined =>
  accountsOf(world).find((account) => String(account.id) === String(id));

/** The account of a customer who has just joined; it holds nothing yet. */
export function openBitcoinAccount(world: World): BankAccount {
  // The index, 10, comes from the household and not from the customer's own list, and leads to the
  // id 1011 that seedAccounts left free. This relies on the customer having no bitcoin account
  // yet.
  const index = household.findIndex(({ source }) => source === 'CRYPTO');
  const account = fromSeed(world, 1001 + index, { ...household[index]!, balance: 0, cryptoAmount: 0 });
  accountsOf(world).push(account);
  return account;
}

function addAccount(world: World, seed: Seed): BankAccount {
  const accounts = accountsOf(world);
  // Takes the highest id rather than the length, because ids have a gap where Bitcoin is missing:
  // after 1015 comes 1016. The list must not be empty, as Math.max of nothing is -Infinity.
  const account = fromSeed(world, Math.max(...accounts.map(({ id }) => id)) + 1, seed);
  accounts.push(account);
  return account;
}

/** Some type what they owe with a minus. */
export const keptBalance = ({ type, balance }: Partial<BankAccount>): number =>
  type === 'LIABILITY' ? Math.abs(Number(balance) || 0) : Number(balance) || 0;

/**
 * The product decides the rest: a private loan becomes a LIABILITY among the debts, whatever else
 * is an ASSET, even without a product.
 */
export function addOfflineAccount(world: World, values: Partial<BankAccount> & { product?: { name?: string } }): BankAccount {
  const accountProduct = values.product?.name;
  const type = accountProduct === PRIVATE_LOAN ? 'LIABILITY' : 'ASSET';
  // `type` follows `values` in the call of keptBalance, so the type decided here counts. A private
  // loan entered as -500 is kept as 500, an asset of -500 stays -500, and text that is no number
  // becomes 0.
  return addAccount(world, {
    name: values.name || 'Account',
    nickname: values.nickname,
    accountProduct,
    type,
    balance: keptBalance({ ...values, type }),
    defaultGroup: type === 'LIABILITY' ? 'Debts' : 'Assets',
    source: 'OFFLINE',
    balanceType: 'LEDGER',
  });
}

/** One of another institution, whose sign-in is known. */
export const addLinkedAccount = (world: World, seed: Seed): BankAccount =>
  addAccount(world, { ...seed, source: 'CASHEDGE', status: 'SUCCESS', balanceType: 'LEDGER' });
