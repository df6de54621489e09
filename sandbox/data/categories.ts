/*
 * Supplies the categories that transactions and budgets are sorted into, as one flat list with
 * consumer and business entries. The two tables are nested by group and flattened once for each
 * profile, with the group itself placed before its members. Ids are handed out by position, so the
 * order of the tables is part of the data.
 */
import type { World } from '../area';
import { profilePart } from '../session';

export interface BankCategory {
  id: number;
  name: string;
  /** The name of the category above it; its own name where there is none. */
  group: string;
  type: string;
  /**
   * The seeded categories all belong to COMPANY; USER is for entries added afterwards.
   */
  owner: 'COMPANY' | 'USER';
  profileType: string;
}

const SPENDING = 'EXPENSE_DISCRETIONARY';
const FIXED = 'EXPENSE_FIXED';

/**
 * Adding or moving a name shifts the id of everything after it. Append with care where ids are
 * stored or written down elsewhere.
 */
const groups: Record<string, { type: string; names: string[] }> = {
  'Auto & Transport': { type: SPENDING, names: ['Fuel', 'Parking', 'Public transport'] },
  'Bills & Utilities': { type: FIXED, names: ['Internet', 'Mobile phone', 'Electricity & gas'] },
  'Food & Dining': { type: SPENDING, names: ['Coffee shops', 'Groceries', 'Restaurants'] },
  'Health & Fitness': { type: SPENDING, names: ['Doctor', 'Pharmacy', 'Sports'] },
  Home: { type: FIXED, names: ['Rent', 'Furniture', 'Home improvement'] },
  Income: { type: 'INCOME', names: ['Paycheck', 'Interest', 'Refund'] },
  Leisure: { type: SPENDING, names: ['Books & music', 'Movies', 'Travel'] },
  'Savings & Transfers': { type: 'TRANSFER', names: ['To savings'] },
  Shopping: { type: SPENDING, names: ['Clothing', 'Electronics', "Children's things"] },
  Uncategorized: { type: 'EXPENSE_UNCATEGORIZED', names: [] },
};

const businessGroups: typeof groups = {
  'Business income': { type: 'INCOME', names: ['Invoices'] },
  'Materials & Tools': { type: SPENDING, names: ['Timber', 'Hardware'] },
  'Office & Rent': { type: FIXED, names: ['Workshop rent', 'Insurance'] },
  Payroll: { type: FIXED, names: [] },
  'Savings & Transfers': { type: 'TRANSFER', names: ['To savings'] },
  Interest: { type: 'INCOME', names: [] },
  Uncategorized: { type: 'EXPENSE_UNCATEGORIZED', names: [] },
};

function listCategories(source: typeof groups, profileType: string, firstId: number): BankCategory[] {
  // The group becomes a category too, with its name equal to its group. One without names, such as
  // Payroll, therefore still gives one entry.
  const flat = Object.entries(source).flatMap(([group, { type, names }]) =>
    [group, ...names].map((name) => ({ name, group, type, owner: 'COMPANY' as const, profileType })),
  );
  // Numbers run on across groups: Auto & Transport is 100, Fuel 101, Parking 102, Public transport
  // 103 and Bills & Utilities 104.
  return flat.map((category, index) => ({ id: firstId + index, ...category }));
}

/**
 * Every profile receives both sets and profileType tells them apart. The consumer set fills 100 to
 * 134, so it has room to grow before it meets the business ids at 300.
 */
const seedCategories = () => [
  ...listCategories(groups, 'CONSUMER', 100),
  ...listCategories(businessGroups, 'BUSINESS', 300),
];

export const categoriesOf = (world: World): BankCategory[] => profilePart(world, 'categories', seedCategories);
