/*
 * Answers the requests about an account's transactions: searching, changing, splitting, exporting,
 * and adding or removing them in offline accounts. Wrappers find the account, the transaction or
 * the rule first, so the handlers inside deal only with things that exist. Changes are made in
 * place on the stored lists and objects. A changed name or category also makes a rule, whose links
 * let the client carry the change over to other transactions. Due payments are booked before the
 * handlers run, so that the lists are up to date.
 */
import { defineArea, refuse, Reply, type Handler, type SandboxRequest, type World } from '../area';
import type { BankTransaction, CategoryShare } from '../data/BankTransaction';
import { categoriesOf } from '../data/categories';
import { pdfDownload } from '../data/pdf';
import { checkPicture, exportFile } from '../data/transactionFiles';
import { addRule, applyRule, findMatches, ruleLinks, rulesOf, withAccount } from '../data/transactionRules';
import { pageOf, searchTransactions } from '../data/transactionSearch';
import { bookDuePayments, byDate, codeGroups, nextTransactionId, toCents, transactionsOf } from '../data/transactions';
import { transfersOf } from '../data/transfers';
import { worksheetsOf } from '../data/worksheets';

const noAccount = () => refuse(404, 'There is no such account.');
const noTransaction = () => refuse(404, 'There is no such transaction.');

/**
 * Only an unknown account is refused. An account without transactions has an empty list, which
 * counts as found.
 */
const withAll =
  (answer: (transactions: BankTransaction[], request: SandboxRequest) => unknown): Handler =>
  (request) => {
    const transactions = transactionsOf(request.world, request.params.accountId);
    return transactions ? answer(transactions, request) : noAccount();
  };

/**
 * Built on withAll, so an unknown account is reported before an unknown transaction.
 */
const withOne = (answer: (transaction: BankTransaction, request: SandboxRequest) => unknown): Handler =>
  withAll((transactions, request) => {
    const found = transactions.find(({ id }) => String(id) === request.params.id);
    return found ? answer(found, request) : noTransaction();
  });

/** Lists leave out what only the detail tells, and the names that say no more than the group. */
function inList(transaction: BankTransaction) {
  const {
    lineItems: _parts,
    originationDate: _date,
    location: _place,
    merchantCategoryDescription: _kind,
    ...row
  } = transaction;
  // A category whose name equals its group goes out without the name. The spread makes new
  // objects, so the stored categories keep theirs.
  const categories = row.categories.map(({ name, ...one }) => (name === one.group ? one : { name, ...one }));
  return { ...row, categories };
}

/** The categories of a change, complete; a text says why they cannot be. */
function readShares(world: World, sent: { id?: unknown; amount?: unknown }[], total: number): CategoryShare[] | string {
  // Name and group come from the bank's own categories, whatever the client sent along. An unknown
  // id gives undefined, which the next check turns into a refusal.
  const shares = sent.map(({ id, amount }) => {
    const category = categoriesOf(world).find((one) => String(one.id) === String(id));
    return category && { id: category.id, name: category.name, group: category.group, amount: toCents(amount) / 100 };
  });
  if (!shares.every((share) => share !== undefined)) return 'Choose a category for each part.';
  // A single part takes the whole amount, so the client need not send one.
  if (shares.length === 1) return [{ ...shares[0]!, amount: total }];
  // Added up in whole cents, because sums of fractions such as 0.1 + 0.2 are not exact. For 142.37
  // the parts 100 and 42.37 give 10000 + 4237 = 14237.
  const sum = shares.reduce((cents, { amount }) => cents + toCents(amount), 0);
  // An empty list is accepted and leaves the transaction without categories.
  return shares.length === 0 || sum === toCents(total) ? shares : 'The parts don’t add up to the amount.';
}

function change(transaction: BankTransaction, { world, body }: SandboxRequest) {
  // The transaction is changed in place below, and the rules need the name and category it had
  // before, hence a deep copy.
  const old = structuredClone(transaction);
  const categories = body?.categories ? readShares(world, body.categories, transaction.amount) : transaction.categories;
  // Both refusals come before Object.assign, so a refused change leaves nothing half done.
  if (typeof categories === 'string') return refuse(400, categories);
  const name = String(body?.name ?? transaction.name).trim();
  if (!name) return refuse(400, 'A transaction needs a name.');
  // Only these three fields can be changed; anything else in the body is ignored. An empty memo
  // replaces the old one, a missing one keeps it.
  Object.assign(transaction, { name, categories, memo: body?.memo ?? transaction.memo });
  if (name !== old.name) transaction.renamed = name;
  // A category rule needs exactly one category that differs from the first one before, so a split
  // makes none. One change can give both rules, and then the links of both go back.
  const rules = [
    name !== old.name && addRule(world, 'rename', old, transaction),
    categories.length === 1 &&
      categories[0]?.id !== old.categories[0]?.id &&
      addRule(world, 'category', old, transaction),
  ].filter((rule) => rule !== false);
  return { ...transaction, links: rules.flatMap(ruleLinks) };
}

function create(transactions: BankTransaction[], { params, body, world }: SandboxRequest) {
  const amount = toCents(body?.amount) / 100;
  const categories = readShares(world, body?.categories ?? [], amount);
  if (typeof categories === 'string') return refuse(400, categories);
  // The body is spread first so that the fields below win: a client cannot choose the id, the
  // account or the code.
  const transaction: BankTransaction = {
    ...body,
    id: nextTransactionId(Number(params.accountId), transactions),
    accountId: Number(params.accountId),
    amount,
    categories,
    code: 'Purchase',
  };
  transactions.push(transaction);
  // The new transaction may carry an earlier date, so the list is put back in order.
  transactions.sort(byDate);
  return transaction;
}

function remove(transactions: BankTransaction[], { params }: SandboxRequest) {
  const place = transactions.findIndex(({ id }) => String(id) === params.id);
  // Without this check splice would get -1 and remove the last transaction.
  if (place < 0) return noTransaction();
  transactions.splice(place, 1);
  return new Reply(204);
}

/** "accounts[12]=2024-01-05": each account with the day of its last export, or nothing. */
function exportSeveral({ world, query }: SandboxRequest) {
  const sinceLast = query.get('useLastExportDate') === 'true';
  // Each query entry named like accounts[12] stands for one account; all others give nothing. With
  // useLastExportDate=true and accounts[12]=2024-01-05 the search for account 12 starts on that
  // day, otherwise at the common startDate.
  const found = [...query].flatMap(([name, lastDate]) => {
    const id = /^accounts\[(.+)\]$/.exec(name)?.[1];
    if (!id) return [];
    const startDate = sinceLast ? lastDate : (query.get('startDate') ?? '');
    const period = new URLSearchParams({ startDate, endDate: query.get('endDate') ?? '' });
    // An unknown account adds no rows and does not stop the export of the others.
    return searchTransactions(transactionsOf(world, id) ?? [], period);
  });
  // The rows of the accounts arrive one account after another and are merged by date here. The
  // array is a new one, so the accounts keep their order.
  return exportFile(found.sort(byDate), query.get('fileType'));
}

const withRule =
  (kind: string, answer: (rule: ReturnType<typeof rulesOf>[number], request: SandboxRequest) => unknown): Handler =>
  (request) => {
    // The kind has to fit as well, so a category rule cannot be reached through the rename routes.
    const rule = rulesOf(request.world).find((one) => one.kind === kind && String(one.id) === request.params.id);
    return rule ? answer(rule, request) : refuse(404, 'There is no such rule.');
  };

/**
 * Builds the same four routes for either kind of rule, to be spread into the area's routes.
 */
const ruleRoutes = (kind: 'rename' | 'category'): Record<string, Handler> => ({
  [`GET /v3/transactions/rules/${kind}`]: ({ world }) =>
    rulesOf(world)
      .filter((rule) => rule.kind === kind)
      .map((rule) => ({ ...rule, ruleName: rule.oldDescription })),
  [`DELETE /v3/transactions/rules/${kind}/:id`]: withRule(kind, (rule, { world }) => {
    // Removes the rule from the stored list itself, so rulesOf must return the same array in both
    // calls.
    rulesOf(world).splice(rulesOf(world).indexOf(rule), 1);
    return new Reply(204);
  }),
  [`GET /v4/transactions/rules/${kind}/:id/match`]: withRule(kind, (rule, { world, path, query }) =>
    pageOf(
      findMatches(world, rule).map((one) => withAccount(world, one)),
      path,
      query,
    ),
  ),
  [`POST /v4/transactions/rules/${kind}/:id/apply`]: withRule(kind, (rule, { world, body }) => {
    // Undefined stands for all matches. If the client names no transactions and does not ask for
    // all, an empty list is passed instead, so the two cases stay apart.
    applyRule(world, rule, body?.applyAll ? undefined : (body?.transactionIds ?? []));
    return new Reply(204);
  }),
});

/**
 * The path ending in transactions/export also fits the pattern with :id, and it is listed ahead of
 * it.
 */
export default defineArea({
  // What these calls return is not used; they are made for what they do to the world.
  before: ({ world }) => {
    bookDuePayments(world);
    // What repeats goes on by itself, whether or not anybody looks at the payments.
    transfersOf(world);
    worksheetsOf(world);
  },
  routes: {
    'GET /v4/accounts/transactions/export/multiple': exportSeveral,
    'GET /v4/accounts/:accountId/transactions': withAll((transactions, { path, query }) =>
      pageOf(searchTransactions(transactions, query).map(inList), path, query),
    ),
    'GET /v4/accounts/:accountId/transactions/export': withAll((transactions, { query }) =>
      exportFile(searchTransactions(transactions, query), query.get('fileType')),
    ),
    'GET /v4/accounts/:accountId/transactions/:id': withOne((transaction) => ({ ...transaction, links: [] })),
    'PUT /v4/accounts/:accountId/transactions/:id': withOne(change),
    'GET /v4/accounts/:accountId/transactions/:id/export/pdf': withOne(({ id, date, name, amount }) =>
      pdfDownload(['Quorvan - Receipt', '', `${date}  ${name}`, `$${amount.toFixed(2)}`], `receipt-${id}`),
    ),
    'GET /v4/accounts/:accountId/transactions/:id/images': withOne(({ imagesExist }, { path }) => ({
      links: imagesExist ? ['front', 'back'].map((side) => ({ rel: side, type: 'GET', href: `${path}/${side}` })) : [],
    })),
    'GET /v4/accounts/:accountId/transactions/:id/images/:side': withOne((transaction, { params }) =>
      checkPicture(transaction, params.side!),
    ),
    'POST /v4/offline-accounts/:accountId/transactions': withAll(create),
    'DELETE /v4/offline-accounts/:accountId/transactions/:id': withAll(remove),
    'GET /v4/transactions/codes/groups': () => ({ groups: codeGroups }),
    ...ruleRoutes('rename'),
    ...ruleRoutes('category'),
  },
});
