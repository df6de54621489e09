/*
 * Checks the texts of balanceLabel and accountInitials in two tables, one row per rule.
 */
import { beforeAll, expect, test } from 'vitest';
import type { Account } from '@/api/accounts';
import { initTranslations } from '@/core/l10n';
import texts from '../../../../sandbox/texts/ui/accounts.json';
import { accountInitials } from './accountInitials';
import { balanceLabel } from './balanceLabel';

beforeAll(() => initTranslations(texts));

/**
 * Healthy on its own, so each row changes only what its rule is about.
 */
const asset: Account = { id: 1, name: 'Checking', type: 'ASSET', accountSyncStatus: 'SUCCESS', status: 'OPEN' };

// The date row is half past midnight at an offset of five hours: converted to a zone further west
// it would fall on December 31, so the expected January 1 proves that the date is kept as the bank
// wrote it.
test.each<[string, Partial<Account>, string, string]>([
  ['a pending synchronisation wins over a failure', { accountSyncStatus: 'PENDING', status: 'FAILURE' }, 'LEDGER', 'Updating…'],
  [
    'the reason of a failure',
    { accountSyncStatus: 'UPDATE_REQUIRED', status: 'INVALID_PASSWORD' },
    'LEDGER',
    'Not updated - sign-in needed',
  ],
  ['a failure without a reason', { accountSyncStatus: 'UPDATE_REQUIRED' }, 'AVAILABLE', 'Not updated'],
  ['no date to tell', {}, 'AVAILABLE', 'Available'],
  ['the date at the bank', { balanceAsOfDate: '2020-01-01T00:30:00.000-05:00' }, 'LEDGER', 'Current balance as of Jan 1, 2020'],
  ['what is owed', { type: 'LIABILITY' }, 'LEDGER', 'Balance owed'],
  ['a kind of account from a newer server', { type: 'BRAND_NEW' }, 'AVAILABLE', 'Available'],
  ['nothing to say', {}, 'NONE', ''],
  ['a kind of balance from a newer server', {}, 'FUTURE', ''],
])('label: %s', (_case, values, type, label) => {
  expect(balanceLabel({ ...asset, ...values }, type, true)).toBe(label);
});

// "Acct #9876 Main" loses the sign and the digits, leaving an empty part between two spaces that
// adds nothing, hence AM. In "Mary-Jane Savings" the space outranks the hyphen.
test.each([
  ['John Smith', 'JS'],
  ['Mary-Jane Savings', 'MS'],
  ['Smith-Jones', 'SJ'],
  ['Checking', 'Ch'],
  ['12345', '12'],
  ['Acct #9876 Main', 'AM'],
  ['', ''],
])('initials of "%s": %s', (name, initials) => {
  expect(accountInitials({ name })).toBe(initials);
});
