/*
 * Tests how TransactionLists splits, groups, labels and focuses its rows, and how
 * updateTransactionInList merges a saved transaction. The list is rendered with a store whose
 * state never changes, while the settings come from givenState, which reads a variable that a test
 * may replace before it renders. Transactions are built by small factories, so each test names
 * only the values it is about.
 */
import '../../transactionTexts.testSupport';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import type { TransactionRecord } from '../../state/transactionRecords';
import { TransactionLists, type TransactionListsProps } from './TransactionLists';
import { updateTransactionInList } from './updateTransactionInList';

/**
 * Read through a function given to givenState, so assigning a new object here is enough to change
 * the settings.
 */
let settings: Record<string, boolean>;

beforeEach(() => {
  settings = { 'settings.categorization.enabled': true };
  givenState(() => ({ systemSettings: settings }));
});

/**
 * Counts on across the tests and is never reset, which keeps the ids distinct within any list.
 */
let id = 0;
/**
 * Values passed in come last and win over the defaults, the counted id included.
 */
const transaction = (values: Partial<TransactionRecord> = {}): TransactionRecord => ({
  id: ++id,
  name: 'Coffee',
  date: '2024-01-01',
  type: 'DEBIT',
  status: 'POSTED',
  amount: 12.5,
  ...values,
});
const pending = (values?: Partial<TransactionRecord>) => transaction({ status: 'PENDING', ...values });

/**
 * The props are spread last, so a test can override any default, such as the empty callbacks.
 */
function show(transactions: TransactionRecord[], props: Partial<TransactionListsProps> = {}) {
  return render(
    <Provider store={createStore(() => ({ accounts: { details: { id: 1 } }, transactions: {}, categories: {} }))}>
      <TransactionLists
        transactions={transactions}
        showBalance
        onToggleBalance={() => {}}
        updateInMemoryTransactionList={() => {}}
        {...props}
      />
    </Provider>,
  );
}

/**
 * The year tag and the title are separate spans without a space between them, so a header with
 * both reads "2024Posted".
 */
const headers = () => screen.getAllByRole('heading', { level: 1 }).map((header) => header.textContent);

// New Year's Eve and New Year's Day must fall in different years, which a shift between time zones
// would upset. The title "Posted" stands only at the first year, and the group sizes are one
// pending row, one of 2024 and two of 2023.
test('posted transactions stand by the year of their own date, the newest first', () => {
  const years = ['2023-12-31', '2024-01-01', '2023-06-01'].map((date) => transaction({ date }));
  show([...years, pending()]);
  expect(headers()).toEqual(['Pending', '2024Posted', '2023']);
  expect(screen.getAllByRole('group').map((group) => group.querySelectorAll('.transaction-item').length)).toEqual([
    1, 1, 2,
  ]);
});

// A filtered list has a single header without a year, so the row itself must show and speak 2020.
// The returned transaction shows that whatever isn't pending counts as posted.
test('what a search found stands together, with the years that no header tells', () => {
  show([transaction(), transaction({ date: '2020-01-01', status: 'RETURNED' as 'POSTED' })], { isFiltered: true });
  expect(headers()).toEqual(['Posted']);
  expect(screen.getByRole('button', { name: /^Jan 1st, 2020 Coffee/ }).textContent).toContain('JAN012020');
  expect(screen.getByRole('group', { name: 'Posted transactions that match your search' })).toBeTruthy();
});

// With three pending rows, position 2 is the last of them, 3 is the first posted row, and 5 is the
// posted row at index 2.
test.each([
  [2, 'Pending 2'],
  [3, 'Posted 0'],
  [5, 'Posted 2'],
])('the row at position %i, pending ones first, takes the focus', (position, name) => {
  const rows = [
    ...['2024', '2023', '2024'].map((year, index) => transaction({ date: `${year}-05-0${index + 1}`, name: year })),
    ...[0, 1, 2].map((index) => pending({ name: `Pending ${index}` })),
  ];
  // In the order shown: both of 2024, then the one of 2023.
  Object.assign(rows[0]!, { name: 'Posted 0' });
  // Second in the input but last on the screen, because 2023 comes after both rows of 2024: the
  // position counts in the order shown, not in the order given.
  Object.assign(rows[1]!, { name: 'Posted 2' });
  // Collects the name of each row handed to the reference. React also calls it with null when a
  // row detaches, and that call is skipped.
  const focused: string[] = [];
  const ref = (row: HTMLElement | null) => {
    if (row) focused.push(row.querySelector('.name')!.textContent!);
  };
  show(rows, { elementIndexToFocus: position, focusedTransactionRef: ref });
  expect(focused).toEqual([name]);
});

// The 22nd and the 11th check the ordinal endings. A category without a name is spoken by its
// group alone, and the credit has no minus sign and leaves out the parts it has no values for.
test('a row says all that it shows', () => {
  const row = {
    categories: [
      { id: 1, group: 'Food', name: 'Tea' },
      { id: 2, group: 'Home' },
    ],
    checkNum: '1042',
    balance: 100,
  };
  show([transaction({ ...row, date: '2024-01-22' }), transaction({ type: 'CREDIT', date: '2024-01-11' })]);
  const name = 'Jan 22nd Coffee Category Food/Tea, Home Amount -$12.50 Check number 1042 Balance $100.00';
  expect(screen.getByRole('button', { name })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Jan 11th Coffee Amount $12.50' })).toBeTruthy();
});

test('without categories in use none is shown', () => {
  settings = {};
  const { container } = show([transaction({ categories: [{ id: 1, group: 'Food' }] })]);
  expect(container.textContent).not.toContain('Food');
});

// The pending row is clicked first, to prove that no dialog comes of it. The closed dialog is
// awaited because it doesn't have to leave the document at once.
test('only posted transactions open their details, which can be closed again', async () => {
  givenState(() => ({ systemSettings: settings }), vi.fn());
  show([pending({ name: 'Rent' }), transaction()]);
  await userEvent.click(screen.getByRole('button', { name: /Rent/ }));
  expect(screen.queryByRole('dialog')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: /Coffee/ }));
  const dialog = await screen.findByRole('dialog');
  await userEvent.click(screen.getByRole('button', { name: 'Close' }));
  await vi.waitFor(() => expect(dialog.isConnected).toBe(false));
});

// The saved id is a string while the list holds a number, and they must still match. The merged
// row keeps its own id and its balance of 7, although the saved balance is undefined. Its
// categories lose id and amount, and a name equal to the group is dropped.
test('a saved transaction keeps its place in the list', () => {
  const list = [transaction(), transaction({ balance: 7 }), transaction()];
  const categories = [
    { id: 1, group: 'Food', name: 'Food' },
    { id: 2, group: 'Food', name: 'Tea', amount: 3 },
  ];
  const saved = { ...list[1]!, id: String(list[1]!.id), name: 'Tea', memo: 'Hot', categories, balance: undefined };
  const changed = updateTransactionInList(list, saved);
  expect(changed[1]).toEqual({
    ...list[1],
    name: 'Tea',
    memo: 'Hot',
    categories: [{ group: 'Food' }, { group: 'Food', name: 'Tea' }],
  });
  expect([changed[0], changed[2]]).toEqual([list[0], list[2]]);
  // An unknown id returns the very same array, so nothing that compares by identity sees a change.
  expect(updateTransactionInList(list, transaction())).toBe(list);
});
