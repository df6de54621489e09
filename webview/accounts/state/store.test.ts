/*
 * Runs the accounts module in a real store against a fake bank and checks what the selectors show
 * afterwards. Tests dispatch an action, wait until the requests have settled, and then read the
 * state. Many of them hold back or overlap answers, as the order in which these arrive is what the
 * state has to withstand. The sandbox's bank serves the requests unless a test puts answers of its
 * own in place with `fakeBank`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { velto } from '@/core/global';
import { useBank } from '../../../sandbox/useBank';
import accountsModule from '../module';
import { accountsActions } from './accountsActions';
import { categoryDisplayName, markChildCategories, sortCategories, type Category } from './categories';
import { categoriesActions } from './categoriesSlice';
import { fakeBank, type Answers } from '@/core/rest/fakeBank.testSupport';
import { accountsSelectors } from './selectors';
import { transactionsActions } from './transactionsSlice';

const bank = useBank('business', { modules: [accountsModule] });
const state = () => velto.store!.getState();
const dispatch = (action: any) => velto.store!.dispatch(action) as any;
/**
 * For work that a dispatch starts without returning a promise to wait for. Five real milliseconds
 * let the answers and the actions that follow them through.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));
/**
 * Id and status run together, as '1001SUCCESS'; an account without a status shows as its id alone.
 */
const accounts = () => accountsSelectors.getAccounts(state())?.map(({ id, accountSyncStatus = '' }) => `${id}${accountSyncStatus}`);

beforeEach(() => {
  // A new mock for each test, so that calls counted in one don't show up in the next.
  velto.NotificationService!.error = vi.fn();
});

async function load(list: object[], links = {}) {
  fakeBank({ 'GET /v4/accounts': { accounts: list, links } });
  await dispatch(accountsActions.getAccounts());
}

test('accounts stand in the order of the names that the customer sees', async () => {
  await load([{ id: 1, name: 'Savings' }, { id: 2, name: 'checking' }, { id: 3, name: 'Zeta', nickname: 'Bills' }]);
  // A nickname goes before the name, and capitals don't count: Bills, checking, Savings.
  expect(accounts()).toEqual(['3', '2', '1']);
});

test('news of the synchronisation replace what is held, and end the question', async () => {
  const links = { refreshPendingSync: { href: '/sync' }, other: { href: '/x' } };
  await load([{ id: 1, name: 'a' }, { id: 2, name: 'b', accountSyncStatus: 'PENDING' }, { id: 3, name: 'c' }], links);
  dispatch(accountsActions.syncAccounts([{ id: 2, name: 'z' }, { id: 5, name: 'b' }]));
  // Account 2 is replaced, so its pending status is gone, and 5 is added. The list is then sorted
  // again as a, b, c, z.
  expect(accounts()).toEqual(['1', '5', '3', '2']);
  // Only the link for the pending synchronisation goes, so nothing asks for it again; the others
  // stay.
  expect(accountsSelectors.getAccountsLinks(state())).toEqual({ other: { href: '/x' } });
});

test('without news the pending accounts need an update', async () => {
  await load([{ id: 1, name: 'a', accountSyncStatus: 'PENDING' }, { id: 2, name: 'b', accountSyncStatus: 'SUCCESS' }]);
  dispatch(accountsActions.syncAccounts([]));
  // An empty list means that the synchronisation ended without a result. Only the account that was
  // still pending changes; one that had succeeded is left as it is.
  expect(accounts()).toEqual(['1UPDATE_REQUIRED', '2SUCCESS']);
});

test('a failed read keeps the list and can be told from a list that is on its way', async () => {
  // This first read gets the sandbox's accounts, so there is a list to lose when the next one
  // fails.
  await dispatch(accountsActions.getAccounts());
  const before = accounts();
  expect(before).toContain('1001SUCCESS');
  bank.answerNext('GET /v4/accounts', { status: 503 });
  await dispatch(accountsActions.getAccounts());
  expect(accounts()).toEqual(before);
  // The kept list looks like a good one, so this flag alone tells that the last read failed.
  expect(accountsSelectors.getAccountsState(state()).isUnavailable).toBe(true);
});

test('a changed list is asked for once more when the bank does not answer, without a word', async () => {
  let asked = 0;
  // `asked++` is 0 for the first request, which fails, and 1 for the repeated one, which gets the
  // list.
  fakeBank({ 'GET /v4/accounts': () => (asked++ ? { accounts: [{ id: 2, name: 'a' }] } : new Error('busy')) });
  await dispatch(accountsActions.rereadAccounts());
  expect(accounts()).toEqual(['2']);
  expect(velto.NotificationService!.error).not.toHaveBeenCalled();
});

test('an answer that belongs to the profile left behind is dropped', async () => {
  let release = (_answer: unknown) => {};
  // The first request stays open until `release` is called, so its answer can arrive after that of
  // the new profile.
  const slow = new Promise((resolve) => (release = resolve));
  let asked = 0;
  fakeBank({ 'GET /v4/accounts': () => (asked++ ? { accounts: [{ id: 2, name: 'new' }] } : slow) });
  void dispatch(accountsActions.getAccounts());
  dispatch({ type: 'SELECTING_PROFILE', id: 1 });
  // The selected profile has its own accounts read without another `getAccounts` here; that is the
  // second request.
  dispatch({ type: 'PROFILE_SELECTED' });
  await settled();
  // The late answer arrives last and would win if the store simply took whatever came.
  release({ accounts: [{ id: 1, name: 'old' }] });
  await settled();
  expect(accounts()).toEqual(['2']);
});

const detailsOf = (id: number): Answers => ({
  [`GET /v4/accounts/${id}`]: { id, name: 'A', profileType: 'BUSINESS' },
  [`GET /v4/accounts/${id}/attributes/formatted`]: { attributes: [{ name: 'Rate', value: '1%' }] },
});

test('the account in view is read once, and anew when asked to', async () => {
  const sent = fakeBank({ ...detailsOf(12), ...detailsOf(13) });
  dispatch(accountsActions.getAccountDetails(12));
  // The id may come as a number or, from an address, as text; both mean the same account, so the
  // open request is not doubled.
  dispatch(accountsActions.getAccountDetails('12'));
  await settled();
  dispatch(accountsActions.getAccountDetails('12'));
  await settled();
  // One request for the account and one for its attributes, though it was asked for three times.
  expect(sent).toHaveLength(2);
  dispatch(accountsActions.fetchAccountDetails(12));
  // Reading the same account anew keeps the old attributes on show until the answer is there.
  expect(accountsSelectors.getAccountAttributes(state())).toHaveLength(1);
  dispatch(accountsActions.getAccountDetails(13));
  // Another account clears them at once, as these belong to account 12.
  expect(accountsSelectors.getAccountAttributes(state())).toBeUndefined();
  // Back before the other one has come.
  dispatch(accountsActions.getAccountDetails(12));
  // Account 13 was left before its answer came, which must neither replace 12 nor keep it from
  // being shown again.
  await settled();
  expect(accountsSelectors.getAccountAttributes(state())).toHaveLength(1);
  dispatch(accountsActions.getAccountDetails(13));
  await settled();
  expect(accountsSelectors.getAccountId(state())).toBe(13);
  expect(accountsSelectors.getAccountAttributes(state())).toHaveLength(1);
});

test('a change of the account in view outlives an answer from before it', async () => {
  fakeBank({ ...detailsOf(12), ...detailsOf(13) });
  dispatch(accountsActions.fetchAccountDetails(12));
  await settled();
  dispatch(accountsActions.fetchAccountDetails(12));
  // Made while the second read is under way, whose answer holds no nickname and would undo the
  // change.
  dispatch(accountsActions.updateAccount({ id: 12, name: 'A', nickname: 'New' }));
  await settled();
  expect(accountsSelectors.getAccountDetails(state())?.nickname).toBe('New');

  dispatch(accountsActions.fetchAccountDetails(13));
  // The change concerns 12 while 13 is being opened, so it must not bring 12 back into view.
  dispatch(accountsActions.updateAccount({ id: 12, name: 'A' }));
  await settled();
  expect(accountsSelectors.getAccountId(state())).toBe(13);
});

// Attributes are no condition for opening an account: a missing list becomes an empty one, and an
// entry without a name is left out.
test.each([{}, { attributes: [{ value: '1%' }] }])('an account opens with %j in place of its attributes', async (answer) => {
  fakeBank({ ...detailsOf(12), 'GET /v4/accounts/12/attributes/formatted': answer });
  dispatch(accountsActions.getAccountDetails(12));
  await settled();
  expect(accountsSelectors.getAccountAttributes(state())).toEqual([]);
});

test('half an account is none', async () => {
  // The account itself can be read and only its attributes fail; together they count as a failed
  // read, told of once.
  bank.answerNext('GET /v4/accounts/1001/attributes/formatted', { status: 500 });
  dispatch(accountsActions.getAccountDetails(1001));
  // The message comes some time after the dispatch, so the check is repeated until it has been
  // shown.
  await expect.poll(() => velto.NotificationService!.error).toHaveBeenCalledOnce();
  await settled();
  expect(accountsSelectors.getAccountDetails(state())).toBeUndefined();
});

test('an account that the bank does not know, or an address that names none, is missing', async () => {
  const sent = fakeBank({});
  dispatch(accountsActions.getAccountDetails('..'));
  await settled();
  // An id like '..' would change the path of the request, so it has to be turned down before
  // anything is sent.
  expect(sent).toEqual([]);
  expect(accountsSelectors.getAccountsState(state()).isAccountMissing).toBe(true);
  expect(velto.NotificationService!.error).not.toHaveBeenCalled();
  dispatch(accountsActions.getAccountDetails(12));
  await settled();
  expect(accountsSelectors.getAccountsState(state()).isAccountMissing).toBe(false);
});

test('a changed account keeps its place and becomes the one in view', async () => {
  await load([{ id: 1, name: 'a' }, { id: 2, name: 'b', balance: 5 }]);
  // By its new nickname 'z' the account would sort last; it stays first, as a change doesn't
  // reorder the list.
  dispatch(accountsActions.updateAccount({ id: 1, name: 'a', nickname: 'z' }));
  dispatch(accountsActions.updateAccounts([{ id: 2, name: 'b2' }, { id: 9, name: 'x' }]));
  // Changes are laid over what is held, so account 2 keeps its balance of 5. Account 9 isn't in
  // the list and is not added.
  expect(accountsSelectors.getAccounts(state())).toEqual([
    { id: 1, name: 'a', nickname: 'z' },
    { id: 2, name: 'b2', balance: 5 },
  ]);
  // Only the change of a single account brings it into view; the changes of several leave the view
  // alone.
  expect(accountsSelectors.getAccountId(state())).toBe(1);
});

test('a transaction that was left does not come back in place of the one in view', async () => {
  let release = (_answer: unknown) => {};
  fakeBank({
    'GET /v4/accounts/1/transactions/7': () => new Promise((resolve) => (release = resolve)),
    'GET /v4/accounts/1/transactions/8': { id: 8 },
  });
  // Not awaited, as its answer is held back until transaction 8 is shown.
  void dispatch(transactionsActions.fetchTransactionDetail(1, 7));
  await dispatch(transactionsActions.fetchTransactionDetail(1, 8));
  release({ id: 7 });
  await settled();
  expect(accountsSelectors.getTransaction(state())?.id).toBe(8);
});

test('categories are read once; the account in view chooses among them', async () => {
  const categories = [{ id: 1, name: 'Food', group: 'Food', profileType: 'CONSUMER' }, { id: 2, name: 'Rent', group: 'Rent', profileType: 'BUSINESS' }];
  const sent = fakeBank({ 'GET /v3/categories': categories, ...detailsOf(12) });
  dispatch(categoriesActions.getCategories());
  await settled();
  dispatch(categoriesActions.getCategories());
  await settled();
  // The second call finds the list in the store and sends nothing.
  expect(sent).toHaveLength(1);
  // No account is in view yet, so both profile types are listed.
  expect(accountsSelectors.getProfileCategories(state())).toHaveLength(2);
  dispatch(accountsActions.getAccountDetails(12));
  await settled();
  expect(accountsSelectors.getProfileCategories(state())?.map(({ name }) => name)).toEqual(['Rent']);
  // Repeated calls must return the same array: a new one each time would make screens draw anew
  // for nothing.
  expect(accountsSelectors.getProfileCategories(state())).toBe(accountsSelectors.getProfileCategories(state()));
});

test('a parent category stands before its children', () => {
  const food = (name: string): Category => ({ id: 1, name, group: 'Food' });
  const sorted = sortCategories(markChildCategories([food('Restaurants'), food('Food'), food('Groceries')]));
  // The category named like its group leads, and the others follow by name.
  expect(sorted.map(categoryDisplayName)).toEqual(['Food/Food', 'Food/Groceries', 'Food/Restaurants']);
  // Without a name the group stands alone, with no slash after it.
  expect(categoryDisplayName({ group: 'Food' })).toBe('Food');
});
