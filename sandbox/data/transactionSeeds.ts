/*
 * Holds the made-up histories that accounts start with, as data and as functions that build it. A
 * seed is a shorthand: it gives an age in days, a signed amount and category names, and
 * `seedAccount` turns these into a date, a type with an unsigned amount, and category shares.
 * Repeating entries come from one template and a list of amounts. The lists needn't be in order of
 * date, because `seedAccount` sorts them, but the place in the list decides the transaction's id.
 */
import type { BankTransaction } from './BankTransaction';

/** One line of an account's history, as far back as its first member says. */
export interface Seed extends Partial<BankTransaction> {
  /**
   * An age, so that the lists need no fixed calendar days; `seedAccount` gets the day from
   * `dateOf`. Fields that a seed leaves out take its defaults, such as the status POSTED and the
   * category Uncategorized. The id, date, unsigned amount and type are worked out there and can't
   * be set by a seed.
   */
  daysAgo: number;
  /** On the next day on which the bank is open, as payments are. */
  onWorkday?: boolean;
  /**
   * In upper case it also serves as the original name where a seed gives none.
   */
  name: string;
  /** Money out is negative. */
  amount: number;
  /** The name of its category; with shares of the amount where it is split. */
  category?: string | Record<string, number>;
}

/** Pale, each with its letter in a dark shade: a list of them stays calm. None is red, which would warn. */
const COLORS = [
  ['#e1f0e2', '#1f5a2a'],
  ['#ece6fa', '#56339b'],
  ['#fce9dc', '#8a3f12'],
  ['#dcf0f3', '#0b5c73'],
  ['#f6ebd1', '#6f4a0c'],
  ['#e3eafa', '#1f4a8a'],
] as const;

/** Every merchant has a logo; transfers, checks and cash have none. */
export function logoOf({ name, code }: Pick<Seed, 'name' | 'code'>): string | undefined {
  // The code has to stand in the seed itself: `seedAccount` asks for the logo with the bare seed,
  // before its default code of Purchase applies.
  if (code !== 'Purchase' && code !== 'Payment') return undefined;
  // Length plus first character picks the pair, so a merchant has the same colors everywhere.
  // "Lyra Music" gives 10 + 76 = 86, and 86 % 6 = 2, the third pair. The name can't be empty: the
  // index would be NaN and taking the pair apart would throw.
  const [ground, letter] = COLORS[(name.length + name.charCodeAt(0)) % COLORS.length]!;
  // The encoding is needed for the colors: a bare # in a data URL would begin its fragment and cut
  // the picture off.
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><circle cx="20" cy="20" r="20" fill="${ground}"/>` +
      `<text x="20" y="26" font-family="sans-serif" font-size="17" font-weight="bold" text-anchor="middle" fill="${letter}">${name[0]}</text></svg>`,
  )}`;
}

/**
 * Spread into each purchase at this merchant. The shared original name also ties them together for
 * `findMatches`, so a rule made from one of them can reach the others.
 */
const grocer = {
  originalName: 'MARSH AND MEADOW MKT 0142 BOSTON MA',
  category: 'Groceries',
  code: 'Purchase',
};
const cafe = { originalName: 'TST* TIDEWATER COFFEE BOSTON MA', category: 'Coffee shops', code: 'Purchase' };
/**
 * `sentBills` writes its own category after spreading this one, and the later field wins.
 */
const power = { originalName: 'NORTHERN GRID ELEC PYMT 88120', category: 'Electricity & gas', code: 'Payment' };
const phone = {
  originalName: 'COASTLINE MOBILE AUTOPAY',
  category: 'Mobile phone',
  code: 'Payment',
};
/**
 * Two merchants use this, so it has no original name; each gets its own from its name.
 */
const book = { category: 'Books & music', code: 'Purchase' };

/**
 * The location has a second effect: `seedAccount` then adds an origination date, one day before
 * the booking. Visits without this part have neither.
 */
const cafeOrigin = {
  location: { city: 'Boston', state: 'MA', postalCode: '02116' },
  merchantCategoryDescription: 'Eating places and restaurants',
};

/** Comes back every month; the amounts, newest first, tell how often. */
export const monthly = (firstDaysAgo: number, seed: Omit<Seed, 'daysAgo' | 'amount'>, amounts: number[]): Seed[] =>
  amounts.map((amount, index) => ({ ...seed, daysAgo: firstDaysAgo + Math.round(index * 30.4), amount }) as Seed);

/**
 * Gives `monthly` its amounts, and so decides how far back a series goes. Starting 10 days ago,
 * ten amounts land at 10, 40, 71 and so on to 284 days, because each step of 30.4 is rounded from
 * the start and errors don't add up. A count of 0 gives an empty list, which is how savings
 * without interest get no interest lines.
 */
export const times = (count: number, amount: number) => Array.from({ length: count }, () => amount);

/** Two years of a household account. */
export const householdSeeds: Seed[] = [
  { daysAgo: 0, name: 'Tidewater Coffee', amount: -4.75, ...cafe, status: 'PENDING' },
  { daysAgo: 0, name: 'Beacon Street Parking', amount: -12, category: 'Parking', code: 'Purchase', status: 'PENDING' },
  { daysAgo: 1, name: 'Kestrel Electronics', amount: -121, category: 'Electronics', code: 'Purchase', status: 'PENDING' },
  {
    daysAgo: 1,
    name: 'Transfer from Ferry Savings',
    amount: 250,
    category: 'Savings & Transfers',
    code: 'Transfer',
    status: 'PENDING',
  },
  { daysAgo: 1, name: 'Marsh & Meadow Market', amount: -86.42, ...grocer },
  { daysAgo: 2, name: 'Tidewater Coffee', amount: -5.25, ...cafe, ...cafeOrigin },
  {
    daysAgo: 3,
    name: "O'Brien & Sons Hardware",
    originalName: "O'BRIEN & SONS HDWE 617-555-0112",
    amount: -48.1,
    category: 'Home improvement',
    code: 'Purchase',
  },
  {
    daysAgo: 4,
    name: 'Check',
    checkNum: '1042',
    amount: -320,
    category: 'Uncategorized',
    code: 'Check',
    imagesExist: true,
  },
  { daysAgo: 6, name: 'Tidewater Coffee', amount: -4.75, ...cafe, ...cafeOrigin },
  {
    daysAgo: 8,
    name: 'Fairweather Department Store',
    originalName: 'FAIRWEATHER DEPT STR #0088',
    amount: -142.37,
    category: { Clothing: 79.99, Groceries: 41.38, "Children's things": 21 },
    memo: 'School things for Ida, and dinner',
    code: 'Purchase',
  },
  { daysAgo: 9, name: 'Marsh & Meadow Market', amount: -63.18, ...grocer },
  {
    daysAgo: 12,
    name: 'ATM withdrawal',
    originalName: 'ATM WD 214 BEACON ST',
    amount: -60,
    category: 'Uncategorized',
    code: 'ATM',
  },
  { daysAgo: 13, name: 'Dr. Amélie Fontaine', amount: -35, category: 'Doctor', code: 'Purchase' },
  { daysAgo: 15, name: 'Tidewater Coffee', amount: -9.5, ...cafe, memo: 'With Jonas' },
  { daysAgo: 16, name: 'Refund Fairweather Department Store', amount: 21, category: 'Refund', code: 'Deposit' },
  { daysAgo: 18, name: 'Marsh & Meadow Market', amount: -91.07, ...grocer },
  {
    daysAgo: 20,
    name: 'Check',
    checkNum: '1041',
    amount: -75,
    category: 'Sports',
    code: 'Check',
    imagesExist: true,
    memo: 'Swimming club',
  },
  { daysAgo: 23, name: 'Sandpiper Books <used & new>', amount: -18.9, ...book },
  { daysAgo: 26, name: 'Harbor Line Ferries', amount: -24, category: 'Public transport', code: 'Purchase' },
  { daysAgo: 29, name: 'Marsh & Meadow Market', amount: -77.65, ...grocer },
  {
    daysAgo: 34,
    name: 'Home loan payment',
    amount: -812.5,
    category: 'Home',
    code: 'Payment',
    lineItems: [
      { type: 'PRINCIPLE', amount: 402.18 },
      { type: 'INTEREST', amount: 296.12 },
      { type: 'ESCROW', amount: 114.2 },
      { type: 'FEE', amount: 0 },
    ],
  },
  {
    daysAgo: 37,
    name: 'Check',
    checkNum: '1040',
    amount: -1250,
    category: 'Home improvement',
    code: 'Check',
    imagesExist: true,
  },
  {
    daysAgo: 39,
    name: 'Check',
    checkNum: '1039',
    amount: -5000,
    category: 'Home improvement',
    code: 'Check',
    imagesExist: true,
    memo: 'New roof',
  },
  { daysAgo: 41, name: 'Interest payment', amount: 0.01, category: 'Interest', code: 'Interest' },
  { daysAgo: 52, name: 'Blue Heron Travel', amount: -1284.6, category: 'Travel', code: 'Purchase' },
  {
    daysAgo: 74,
    name: 'Larkspur Furniture Makers of the Connecticut River Valley',
    amount: -649,
    category: 'Furniture',
    code: 'Purchase',
  },
  { daysAgo: 96, name: 'Sandpiper Books <used & new>', amount: -31.4, ...book },
  {
    daysAgo: 121,
    name: 'Check',
    checkNum: '1038',
    amount: -95.5,
    category: 'Doctor',
    code: 'Check',
    imagesExist: true,
  },
  {
    daysAgo: 158,
    name: 'Tax refund',
    originalName: 'IRS TREAS 310 TAX REF',
    amount: 1318,
    category: 'Refund',
    code: 'Deposit',
  },
  { daysAgo: 402, name: 'Kestrel Electronics', amount: -1099.99, category: 'Electronics', code: 'Purchase' },
  { daysAgo: 515, name: 'Blue Heron Travel', amount: -930.25, category: 'Travel', code: 'Purchase' },
  { daysAgo: 690, name: 'Opening deposit', amount: 5544.86, category: 'Uncategorized', code: 'Deposit' },
  ...monthly(
    5,
    { name: 'Harbor Hospital Payroll', originalName: 'HARBOR HOSP PAYROLL PPD', category: 'Paycheck', code: 'Deposit' },
    // With the night shifts of last month.
    [4590.5, ...times(11, 3942.16)],
  ),
  ...[-84.3, -71.95, -92.6, -66.1].flatMap((amount, week) =>
    monthly(38 + week * 7, { name: 'Marsh & Meadow Market', ...grocer }, times(10, amount)),
  ),
  ...monthly(10, { name: 'Coastline Mobile', ...phone }, times(10, -45)),
  ...monthly(11, { name: 'Lyra Music', ...book }, [-11.99, ...times(9, -9.99)]),
  ...monthly(80, { name: 'Northern Grid', ...power }, [-121.77, -134.9, -110.35, -84.61, -71.2]),
  ...monthly(
    21,
    {
      name: 'Beacon Street Apartments',
      originalName: 'BEACON ST APTS RENT WEB PMT',
      category: 'Rent',
      code: 'Payment',
    },
    times(12, -2450),
  ),
];

/**
 * The amount of 0 is filled in later. After the balances are worked out backwards from today's,
 * `seedAccount` gives this entry whatever balance is left at its place: with 1,000 in the account
 * after twelve interest payments of 5, it becomes 940. That works only while the entry is the
 * oldest and has exactly this name, so other seeds in the same list must be younger than 690 days.
 */
const opening: Seed = { daysAgo: 690, name: 'Opening deposit', amount: 0, code: 'Deposit' };

/** Sent from the account with which a household or a company pays its bills. */
export const sentBills = (category: string): Seed[] => [
  { daysAgo: 19, onWorkday: true, name: 'Northern Grid', amount: -91.35, ...power, category },
  { daysAgo: 50, onWorkday: true, name: 'Northern Grid', amount: -88.2, ...power, category },
];

/** The e-bill that is paid. */
export const paidEbill: Seed[] = [{ daysAgo: 33, onWorkday: true, name: 'Beacon Mobile', amount: -10.1, category: 'Mobile phone', code: 'Payment' }];

/** The bank has written about it. */
export const refundedFee: Seed[] = [
  { daysAgo: 0, name: 'Refund of service fee', amount: 12, category: 'Uncategorized', code: 'Fee' },
  { daysAgo: 2, name: 'Service fee', amount: -12, category: 'Uncategorized', code: 'Fee' },
];

/**
 * No category is given, so these become Uncategorized. The payments get a logo with the first
 * letter, the deposit none, since `logoOf` looks at the code alone.
 */
export const paidToPeople: Seed[] = [
  { daysAgo: 9, name: 'Dan Wu', amount: -12.75, code: 'Payment' },
  { daysAgo: 14, name: 'Ann Lee', amount: 60, code: 'Deposit' },
  { daysAgo: 31, name: 'Dan Wu', amount: -80, code: 'Payment' },
];

/** What was there before the rest came with the opening deposit. */
export const savingsSeeds = (interest: number): Seed[] => [
  ...monthly(1, { name: 'Interest payment', category: 'Interest', code: 'Interest' }, times(interest ? 12 : 0, interest)),
  opening,
];

/**
 * Today's pending bill continues the eleven booked ones, the latest of which is 30 days old. Being
 * pending, it is skipped when the running balances are worked out.
 */
export const billsSeeds: Seed[] = [
  { daysAgo: 0, name: 'Coastline Internet', amount: -75.45, category: 'Internet', code: 'Payment', status: 'PENDING' },
  ...monthly(6, { name: 'Harbor City Water', category: 'Bills & Utilities', code: 'Payment' }, times(12, -41.2)),
  ...monthly(30, { name: 'Coastline Internet', category: 'Internet', code: 'Payment' }, times(11, -75.45)),
  opening,
];

/**
 * Expects a positive amount, which makes each entry a CREDIT. On a LIABILITY account that lowers
 * the debt, so older lines show a larger one: owing 9,000 now with payments of 200, the newest
 * line says 9,000 and the one before it 9,200. With the default the sixteen payments run from 4 to
 * 460 days ago.
 */
export const loanSeeds = (amount: number, category: string, lastPaid = 4): Seed[] =>
  monthly(lastPaid, { name: 'Payment received', category, code: 'Deposit' }, times(16, amount));

/**
 * On a LIABILITY account the advance adds to the debt. If 2,000 is owed now, the payment's line
 * shows 2,000 and the advance's 2,350, and 850 was owed before that.
 */
export const creditLineSeeds: Seed[] = [
  { daysAgo: 11, name: 'Payment received', amount: 350, category: 'Savings & Transfers', code: 'Deposit' },
  { daysAgo: 64, name: 'Cash advance', amount: -1500, category: 'Savings & Transfers', code: 'Transfer' },
];

/**
 * What differs from one company to another; `companySeeds` derives the rest from the invoice. For
 * 7,200 the rent is a third, 2,400, and wages older than the listed ones are 1.15 times the
 * invoice, 8,280.
 */
interface Trade {
  /**
   * The order sets amounts and days: each further customer pays 415.50 less and 9 days earlier.
   * With an invoice of 7,200 that makes 7,200, 6,784.50 and 6,369.
   */
  customers: string[];
  /**
   * Needs at least one, because the first also receives the pending payment. Each gets a quarter
   * of the invoice plus 38.25 for every place down the list: 1,800, 1,838.25 and 1,876.50 for
   * 7,200.
   */
  suppliers: string[];
  /** A month's usual invoice. */
  invoice: number;
  /** The latest wages, as their batches tell of them. */
  wages: [daysAgo: number, amount: number][];
}

/**
 * The two listed wages come before the monthly series, which starts 84 days ago. A listed one as
 * old as that would stand beside the series instead of ahead of it.
 */
export const joinery: Trade = {
  customers: ['Larkspur Furniture', 'Casco Bay Boatyard', 'Maine Coast Kitchens'],
  suppliers: ['Coastal Timber', "O'Brien & Sons Hardware", 'Penobscot Tool Works'],
  invoice: 7200,
  wages: [[23, 8420], [54, 8310.5]],
};

/**
 * The listed wages equal 1.15 times the invoice, rounded, so the pay is the same all year.
 */
export const bakery: Trade = {
  customers: ['Commercial Street Café', 'Ferry Landing Hotel', 'Portland Farmers Market'],
  suppliers: ['Aroostook Mills', 'Casco Bay Dairy', 'Portland Packaging'],
  invoice: 2600,
  wages: [[23, 2990], [54, 2990]],
};

/** A year of a company: its customers' invoices, its suppliers, rent and wages. `pending` is on its way out. */
export const companySeeds = ({ customers, suppliers, invoice, wages }: Trade, pending: number): Seed[] => [
  { daysAgo: 0, name: suppliers[0]!, amount: -pending, category: 'Materials & Tools', code: 'Payment', status: 'PENDING' },
  ...customers.flatMap((name, index) =>
    monthly(2 + index * 9, { name, category: 'Invoices', code: 'Deposit' }, times(12, invoice - index * 415.5)),
  ),
  ...suppliers.flatMap((name, index) =>
    monthly(4 + index * 7, { name, category: 'Materials & Tools', code: 'Payment' }, times(12, -(invoice / 4 + index * 38.25))),
  ),
  ...monthly(15, { name: 'Commercial Wharf Properties', category: 'Workshop rent', code: 'Payment' }, times(12, -Math.round(invoice / 3))),
  ...wages.map(([daysAgo, amount]) => ({ daysAgo, onWorkday: true, name: 'Wages', amount: -amount, category: 'Payroll', code: 'Transfer' })),
  ...monthly(84, { name: 'Wages', category: 'Payroll', code: 'Transfer' }, times(10, -Math.round(invoice * 1.15))),
  opening,
];

/** Eight years of a card in daily use: two thousand lines. Every fortieth pays what was bought since the last. */
export function busySeeds(): Seed[] {
  const shops = [
    'Marsh & Meadow Market',
    'Tidewater Coffee',
    'Coastline Mobile',
    'Harbor Line Ferries',
    "O'Brien & Sons Hardware",
  ];
  // Read with the same index as `shops`: both lists must keep the same length and order, or a shop
  // gets another's category.
  const kinds = ['Groceries', 'Coffee shops', 'Mobile phone', 'Public transport', 'Home improvement'];
  // Newest first. A 0 marks a payment, at index 10, 50, 90 and so on; it can't be mistaken for a
  // price, since prices run from 100 to 9,099 cents. The multiplication scatters them without
  // chance, so each call gives the same list: index 1 costs 80.19, index 2 costs 69.38.
  const cents = Array.from({ length: 2000 }, (_, index) => (index % 40 === 10 ? 0 : ((index * 7919) % 9000) + 100));
  return cents.map((price, index): Seed => {
    // With a step above 1, no two entries share a day, so sorting by date keeps this order. The
    // last one is 2,898 days old.
    const daysAgo = Math.floor(index * 1.45);
    if (price) return { daysAgo, name: shops[index % 5]!, amount: -price / 100, category: kinds[index % 5]!, code: 'Purchase' };
    // Later indexes are older, so the payment at index 10 covers the 39 purchases from 11 to 49,
    // up to the payment before it. The oldest payment, at 1990, finds only nine. The ten newest
    // purchases are not paid yet.
    const bought = cents.slice(index + 1, index + 40).reduce((sum, one) => sum + one, 0);
    // The sum stays in whole cents until this division, so a payment matches its purchases
    // exactly.
    return { daysAgo, name: 'Payment received', amount: bought / 100, category: 'Savings & Transfers', code: 'Deposit' };
  });
}
