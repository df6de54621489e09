/*
 * Renders the whole list with real translations and checks what the customer sees: amounts, group
 * order, folding, the Pay button, further balances and links. The account helper builds the data,
 * and a fake matchMedia steered by isPhone stands for the screen width. Both have to be set up
 * before a render.
 */
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import type { Account } from '@/api/accounts';
import { initTranslations } from '@/core/l10n';
import texts from '../../../../sandbox/texts/ui/accounts.json';
import { AccountsList } from './AccountsList';

// Replaces one hook and keeps the rest of the module; without avatars no initials mix with the
// text of the cards.
vi.mock('@/core/browser', async (load) => ({ ...(await load<object>()), useShowAvatars: () => false }));

let isPhone = false;

beforeEach(() => {
  isPhone = false;
  initTranslations(texts);
  // With isPhone false, max-width queries fail and others match; with true it is the other way
  // round. The variable is read at each call, so a test can switch it between renders.
  window.matchMedia = (query: string) =>
    ({ matches: query.includes('max-width') === isPhone, addEventListener() {}, removeEventListener() {} }) as any;
});

/**
 * Counts on across the tests, so no two accounts share an id.
 */
let id = 0;
const account = (values: Partial<Account>): Account => ({
  id: ++id,
  name: 'Checking',
  source: 'INTERNAL',
  type: 'ASSET',
  group: 'Checking',
  accountSyncStatus: 'SUCCESS',
  balanceType: 'AVAILABLE',
  balance: 10,
  ...values,
});

/**
 * getByText throws unless exactly one element has the name, so accounts looked up this way need
 * different names.
 */
const card = (name: string) => screen.getByText(name).closest('li')!;

test('amounts are cut to cents, never rounded', () => {
  // Rounding would give $1,234.57 for the first amount.
  render(<AccountsList accounts={[account({ name: 'A', balance: 1234.567 }), account({ name: 'B', balance: -5 })]} />);
  expect(card('A').textContent).toContain('$1,234.56');
  expect(card('B').textContent).toContain('-$5.00');
});

test('favourites come first, then the groups of the bank, then those of others', () => {
  const accounts = [
    account({ group: 'Savings' }),
    account({ group: 'Debts', source: 'MX' }),
    account({ group: 'FAVORITES', source: 'MX' }),
    account({ group: 'Fees & <b>more' }),
    account({ group: 'Checking' }),
  ];
  const { container } = render(<AccountsList accounts={accounts} />);
  // The second class is the one made from the group's name.
  const names = [...container.querySelectorAll('.account-group')].map(({ classList }) => classList[1]);
  // The "b" survives because the group's name is escaped before it becomes markup; as a real tag
  // it would have been stripped, leaving "fees-more". The favourite from MX is not repeated among
  // the others.
  expect(names).toEqual(['favorites', 'checking', 'fees-b-more', 'savings', 'other-debts']);
  expect(screen.queryByRole('button', { name: 'Favorites' })).toBeNull();
});

test('a closed group hides its accounts and the line about hidden ones', async () => {
  const accounts = [account({ name: 'Shown' }), ...['A', 'B'].map((name) => account({ name, removedFromAccounts: true }))];
  render(<AccountsList accounts={accounts} />);
  expect(screen.getByText('2 hidden')).toBeTruthy();
  expect(screen.getAllByRole('listitem')).toHaveLength(1);
  await userEvent.click(screen.getByRole('button', { name: 'Checking', expanded: true }));
  expect(screen.queryByText('2 hidden')).toBeNull();
  // The card may outlast the click for a moment, so its absence is waited for.
  await vi.waitFor(() => expect(screen.queryByText('Shown')).toBeNull());
});

// Both the kind and the flag are needed: each of the last two rows lacks one of them.
test.each([
  ['LIABILITY', true, true],
  ['LIABILITY', false, false],
  ['ASSET', true, false],
])('%s with quick pay %s: Pay button %s', (type, quickPay, expected) => {
  render(<AccountsList accounts={[account({ type, quickPay })]} />);
  expect(screen.queryByRole('button', { name: 'Pay Checking' }) !== null).toBe(expected);
});

test('wide screens show the further balances, the last one first; phones the main one', () => {
  const rich = account({ balance2: 20, balance2Type: 'LEDGER', balance3: 30, balance3Type: 'ADDITIONAL' });
  const further = () => document.querySelector('.account-additional-balances-card')?.textContent;
  const { unmount } = render(<AccountsList accounts={[rich]} />);
  expect(further()).toMatch(/\$30\.00.*\$20\.00/);
  // The lookup searches the whole document, so the wide list must be gone before the phone list is
  // checked.
  unmount();
  isPhone = true;
  render(<AccountsList accounts={[rich]} />);
  expect(further()).toBeUndefined();
});

test('a bitcoin account without the right to it is shown, but leads nowhere', () => {
  const bitcoin = { accountProduct: 'Bitcoin', source: 'CRYPTO', cryptoAmount: 0.5, cryptoCurrencyCode: 'BTC' };
  render(<AccountsList accounts={[account({ name: 'Coins', ...bitcoin }), account({ name: 'Mine' })]} />);
  expect(within(card('Coins')).queryByRole('link')).toBeNull();
  expect(card('Coins').textContent).toContain('0.5 BTC');
  // The ordinary account proves that links can be found at all, so their absence on the Bitcoin
  // card means something.
  expect(within(card('Mine')).getByRole('link').getAttribute('href')).toMatch(/#accounts\/\d+$/);
});
