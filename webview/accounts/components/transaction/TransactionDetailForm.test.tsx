/*
 * Tests the detail form through what a customer does: typing, choosing and pressing buttons found
 * by their role and name. show renders the form and returns the spies passed as its callbacks,
 * while fakeBank answers the named requests and collects what was sent. Most expectations
 * therefore concern the request bodies or the calls that follow. Since saving is asynchronous, the
 * tests wait for a visible effect before they go on.
 */
import '../../transactionTexts.testSupport';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import type { Account } from '@/api/accounts';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import type { Category } from '../../state/categories';
import { fakeBank } from '@/core/rest/fakeBank.testSupport';
import type { TransactionRecord } from '../../state/transactionRecords';
import { TransactionDetailForm, type TransactionDetailFormProps } from './TransactionDetailForm';

/**
 * Renaming and changing categories are switched on here. The test of a transaction entered by hand
 * replaces this with empty settings.
 */
const systemSettings = {
  'transactions.renaming.enabled': true,
  'settings.categorization.enabled': true,
  'settings.categorization.modifications.enabled': true,
};
const account = { id: 1, name: 'Checking', source: 'INTERNAL' } as Account;
/**
 * Food and Salary are groups of their own and can be parents; Coffee belongs to Food. Food is
 * EXPENSE_FIXED, which differs from the form's initial type and so shows whose type is sent.
 */
const categories = [
  { id: 1, name: 'Food', group: 'Food', type: 'EXPENSE_FIXED' },
  { id: 2, name: 'Salary', group: 'Salary', type: 'INCOME' },
  { id: 3, name: 'Coffee', group: 'Food', type: 'EXPENSE_FIXED' },
] as Category[];
/**
 * Its one category carries the whole amount of 100. Tests that split it bring their own parts.
 */
const coffee: TransactionRecord = {
  id: 7,
  name: 'Coffee',
  memo: 'Invoice 12/2026',
  amount: 100,
  type: 'DEBIT',
  status: 'POSTED',
  categories: [{ id: 1, name: 'Food', group: 'Food', amount: 100 }],
};

/**
 * Kept apart from the settings, so that the test that replaces the whole state can pass it on as
 * well.
 */
const navGuard = { navGuards: [] };

beforeEach(() => {
  givenState(() => ({ systemSettings, navGuard }));
});

/**
 * props come last, so a test can override the account or a callback. An overridden callback is
 * then not the spy that is returned.
 */
function show(transaction = coffee, props: Partial<TransactionDetailFormProps> = {}) {
  const calls = {
    updateCategories: vi.fn(),
    onViewSimilar: vi.fn(),
    updateTransaction: vi.fn(),
    updateSimilarNames: vi.fn(),
    updateSimilarCategories: vi.fn(),
    onDeleted: vi.fn(),
    onClose: vi.fn(),
  };
  // The store is read from velto at this moment, so a test that replaces it has to do so before
  // calling show.
  render(
    <Provider store={velto.store as any}>
      <TransactionDetailForm {...{ transaction, account, categories }} {...calls} {...props} />
    </Provider>,
  );
  return calls;
}

/**
 * The options exist only once the list has been opened, hence two clicks in this order. The list
 * is found by a pattern, so a name that goes on after the label matches, too.
 */
const choose = async (list: RegExp, option: string) => {
  await userEvent.click(screen.getByRole('button', { name: list }));
  await userEvent.click(screen.getByRole('option', { name: option }));
};

// Both sides of the limit: with 11 parts one more can be added, with 12 none.
test.each([
  [11, false],
  [12, true],
])('with %i parts the split button is disabled: %s', (count, isDisabled) => {
  // Each part has an amount of 1, so the parts add up to the transaction's amount, which is set to
  // the count.
  const parts = Array.from({ length: count }, (_, id) => ({ id: id + 1, name: `Part ${id}`, group: 'Food', amount: 1 }));
  show({ ...coffee, amount: count, categories: parts });
  const button = screen.getByRole('button', { name: 'Split' });
  expect(button).toHaveProperty('disabled', isDisabled);
  expect(button.hasAttribute('title')).toBe(isDisabled);
});

// The first press only settles the amount, so that the customer sees the change before it is
// saved; the second one sends it. Both ways of saving have to behave alike.
test.each([
  ['a click on Save', () => userEvent.click(screen.getByRole('button', { name: 'accounts.btn.save' }))],
  ['Enter', () => userEvent.keyboard('{Enter}')],
])('a part that is too large is cut down by %s, and saved by the next one', async (_press, press) => {
  const sent = fakeBank({ 'PUT /v4/accounts/1/transactions/7': (body: object) => body });
  show({ ...coffee, categories: [{ id: 1, amount: 60 }, { id: 3, amount: 40 }] });
  // Looked up anew for each use. Only the second part has such a field, as the first shows its
  // amount without one; getByRole would fail on two matches.
  const amount = () => screen.getByRole<HTMLInputElement>('textbox', { name: /^Amount/ });
  await userEvent.clear(amount());
  await userEvent.type(amount(), '165');
  await press();
  // One cent stays with the first part, so 165 is cut down to 99.99 of 100.
  await vi.waitFor(() => expect(amount().value).toContain('99.99'));
  // That nothing is sent can't be waited for, so a wrong request gets 50 ms to show up.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(sent).toEqual([]);
  await press();
  await vi.waitFor(() => expect(sent).toHaveLength(1));
  expect(sent[0]!.body.categories).toMatchObject([{ amount: 0.01 }, { amount: 99.99 }]);
});

test('a transaction entered by hand keeps a name, also where others cannot be renamed', async () => {
  // Without any settings, renaming isn't enabled, so the field can only come from the account's
  // OFFLINE source.
  velto.store = { ...velto.store, getState: () => ({ systemSettings: {}, navGuard }) } as any;
  const sent = fakeBank({ 'PUT /v4/accounts/1/transactions/7': (body: object) => body });
  show(coffee, { account: { ...account, source: 'OFFLINE' } });
  await userEvent.clear(screen.getByRole('textbox', { name: 'Description' }));
  await userEvent.click(screen.getByRole('button', { name: 'accounts.btn.save' }));
  // Once the emptied field is marked invalid, the check has run, and the empty list of requests
  // means something.
  await vi.waitFor(() => expect(screen.getByRole('textbox', { name: 'Description' }).getAttribute('aria-invalid')).toBe('true'));
  expect(sent).toEqual([]);
});

test('without transactions of the old name, those of the old category are offered', async () => {
  const matches = { results: [], total: 3 };
  // The answer to the save carries both links, so the form has a choice of where to look for
  // matches first.
  const links = [
    { rel: 'renamingMatch', href: '/names' },
    { rel: 'recategorizationMatch', href: '/categories' },
  ];
  // The names yield a total of 0 and the categories 3, which makes the form go on from the first
  // to the second.
  const sent = fakeBank({
    'PUT /v4/accounts/1/transactions/7': (body: object) => ({ ...body, links }),
    'GET /names': { results: [], total: 0 },
    'GET /categories': matches,
  });
  const { onClose, updateSimilarCategories } = show();
  // Typed after the existing name Coffee. The space at the end must be gone from the name that is
  // sent.
  await userEvent.type(screen.getByRole('textbox', { name: 'Name' }), ' to go ');
  await choose(/^Category/, 'Coffee');
  await userEvent.click(screen.getByRole('button', { name: 'accounts.btn.save' }));
  await vi.waitFor(() => expect(updateSimilarCategories).toHaveBeenCalledWith(matches));
  expect(sent[0]!.body).toMatchObject({ name: 'Coffee to go', categories: [{ id: 3, amount: 100 }] });
  // The form has to stay open, or the customer couldn't answer the offer.
  expect(onClose).not.toHaveBeenCalled();
});

test('a new category is of its parent’s type, and a change of type lets the parent go', async () => {
  const sent = fakeBank({ 'POST /v3/categories': (body: object) => ({ ...body, id: 9 }) });
  const { updateCategories } = show();
  // The parent is chosen before the type, since the change of type is what should clear it. The
  // last step waits until the form is gone, so the next call finds the button for a new category
  // again.
  const create = async (name: string, isIncome: boolean) => {
    await userEvent.click(screen.getByRole('button', { name: /New category/ }));
    await userEvent.type(screen.getByRole('textbox', { name: 'Category name' }), name);
    await choose(/^Part of/, 'Food');
    if (isIncome) await userEvent.click(screen.getByRole('radio', { name: 'Income' }));
    await userEvent.click(screen.getByRole('button', { name: 'Create category' }));
    await vi.waitFor(() => expect(screen.queryByRole('textbox', { name: 'Category name' })).toBeNull());
  };
  await create('Tea', false);
  await create('Tips', true);
  // Tea keeps Food as its group and takes over its type. Tips has lost the parent, so it is its
  // own group with the chosen type.
  expect(sent.map(({ body }) => body)).toMatchObject([
    { name: 'Tea', group: 'Food', type: 'EXPENSE_FIXED' },
    { name: 'Tips', group: 'Tips', type: 'INCOME' },
  ]);
  // Looks at the first call, the one for Tea: the new category stands among the children of Food,
  // before Salary.
  expect(updateCategories.mock.calls[0]![0].map(({ name }: Category) => name)).toEqual(['Food', 'Coffee', 'Tea', 'Salary']);
});

test('a category that is slow to be made closes no form but its own', async () => {
  // Does nothing until the request is made, then holds the function that answers it. The test thus
  // decides when the bank replies.
  let arrive = (_answer: object) => {};
  fakeBank({ 'POST /v3/categories': () => new Promise((resolve) => (arrive = resolve)) });
  const { updateCategories } = show();
  const name = () => screen.getByRole('textbox', { name: 'Category name' });
  const open = () => userEvent.click(screen.getByRole('button', { name: /New category/ }));
  await open();
  // Enter sends the first form, whose request stays open while Cancel closes the form and a second
  // one takes its place.
  await userEvent.type(name(), 'Tea{Enter}');
  await userEvent.click(screen.getByRole('button', { name: 'Cancel' }));
  await open();
  await userEvent.type(name(), 'Ti');
  arrive({ id: 9, name: 'Tea', group: 'Tea', type: 'EXPENSE_FIXED' });
  // The late category still reaches the list, although its form is gone.
  await vi.waitFor(() => expect(updateCategories).toHaveBeenCalled());
  // Typing goes on after the late answer. The full value Tips shows that the second form was
  // neither closed nor emptied.
  await userEvent.type(name(), 'ps');
  expect(name()).toHaveProperty('value', 'Tips');
});
