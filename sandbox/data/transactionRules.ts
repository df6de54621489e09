/*
 * Remembers what was changed in one transaction as a rule, and carries the change over to others
 * with the same original name. Rules live in a list kept with the profile, and their links lead to
 * a preview and to applying them. Applying takes its candidates from the same search as the
 * matches, so it can only touch what that search finds at that moment. It changes the transactions
 * in place.
 */
import type { World } from '../area';
import { profilePart } from '../session';
import { accountsOf } from './accounts';
import type { BankTransaction, CategoryShare } from './BankTransaction';
import { allTransactions } from './transactions';

/** What the customer changed in one transaction, and may apply to others from the same sender. */
export interface TransactionRule {
  id: number;
  kind: 'rename' | 'category';
  /** The transaction that it came from. */
  from: number;
  /**
   * Matching goes by this name, because applying a rename leaves it as it was.
   */
  originalName: string;
  oldDescription: string;
  newDescription: string;
  category?: CategoryShare;
}

/**
 * Transaction ids start at the account's id times 10,000 plus 1, so a `from` of 0 shuts out no
 * match.
 */
const seedRules = (): TransactionRule[] => [
  {
    id: 1,
    kind: 'category',
    from: 0,
    originalName: 'SANDPIPER BOOKS',
    oldDescription: 'Sandpiper Books <used & new>',
    newDescription: 'Sandpiper Books <used & new>',
    category: { id: 122, name: 'Books & music', group: 'Leisure', amount: 0 },
  },
  {
    id: 2,
    kind: 'rename',
    from: 0,
    originalName: 'TDWTR COFFEE 0031',
    oldDescription: 'TDWTR COFFEE 0031',
    newDescription: 'Tidewater Coffee',
  },
];

export const rulesOf = (world: World): TransactionRule[] => profilePart(world, 'transaction-rules', seedRules);

/**
 * `old` must still hold the values from before the change: passing the changed object twice would
 * lose the old description. Only the first category is kept.
 */
export function addRule(world: World, kind: TransactionRule['kind'], old: BankTransaction, changed: BankTransaction) {
  const rules = rulesOf(world);
  // The leading 0 lets an empty list start with id 1; after the two seeded rules the next id is 3.
  const rule: TransactionRule = {
    id: Math.max(0, ...rules.map(({ id }) => id)) + 1,
    kind,
    from: old.id,
    originalName: old.originalName,
    oldDescription: old.name,
    newDescription: changed.name,
    category: changed.categories[0],
  };
  rules.push(rule);
  return rule;
}

/** The links by which a saved transaction leads to the similar ones. */
export function ruleLinks({ id, kind }: TransactionRule) {
  const rel = kind === 'rename' ? 'renaming' : 'recategorization';
  // Rule 3 of kind category gets recategorizationMatch at /v4/transactions/rules/category/3/match.
  const path = `/v4/transactions/rules/${kind}/${id}`;
  return [
    { rel: `${rel}Match`, type: 'GET', href: `${path}/match` },
    { rel: `${rel}Apply`, type: 'POST', href: `${path}/apply` },
  ];
}

/**
 * For a category rule, a transaction split over several categories counts as changed, so applying
 * the rule can't overwrite the split.
 */
const isChangedAlready = ({ kind, newDescription, category }: TransactionRule, one: BankTransaction) =>
  kind === 'rename'
    ? one.name === newDescription
    : one.categories.length !== 1 || one.categories[0]?.id === category?.id;

export const findMatches = (world: World, rule: TransactionRule): BankTransaction[] =>
  allTransactions(world).filter(
    (one) =>
      one.originalName === rule.originalName &&
      one.id !== rule.from &&
      one.status === 'POSTED' &&
      !isChangedAlready(rule, one),
  );

/**
 * Without `ids` every match is changed; an empty list changes none. Ids are compared as text, so
 * numbers and strings both work.
 */
export function applyRule(world: World, rule: TransactionRule, ids?: readonly unknown[]): void {
  const chosen = ids?.map(String);
  for (const one of findMatches(world, rule)) {
    if (chosen && !chosen.includes(String(one.id))) continue;
    // Each transaction gets its own category object with its own full amount, since the rule's
    // copy holds the amount of the transaction it came from.
    if (rule.kind === 'rename') Object.assign(one, { name: rule.newDescription, renamed: rule.newDescription });
    else if (rule.category) one.categories = [{ ...rule.category, amount: one.amount }];
  }
}

/** The list of matches tells of which account each one is. */
export function withAccount(world: World, transaction: BankTransaction) {
  // The account's fields go on a copy, so they don't end up in the stored transaction. An unknown
  // account leaves them undefined.
  const account = accountsOf(world).find(({ id }) => id === transaction.accountId);
  return {
    ...transaction,
    accountName: account?.name,
    accountNickname: account?.nickname,
    accountNumber: account?.accountNumber,
  };
}
