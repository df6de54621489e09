/*
 * Checks the area's services against a fake bank, which maps a method and path to an answer and
 * returns the list of requests it has received. The tests look both at what a service resolves
 * with and at what was sent.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { velto } from '@/core/global';
import { fakeBank } from '@/core/rest/fakeBank.testSupport';
import {
  loadAccountProducts,
  loadDocuments,
  loadEdocPreferences,
  saveChangedEdocPreferences,
} from './accountServices';
import { getAppointmentSchedulingOptions } from './appointmentServices';

beforeEach(() => {
  // A fresh spy for each test, so that calls counted in one don't carry over to the next.
  velto.NotificationService!.error = vi.fn();
});

test('products are reduced to what a picker needs', async () => {
  const sent = fakeBank({
    'GET /v4/offline-accounts/products': [{ id: 1, name: 'House', secret: 1 }],
    'GET /accountProducts': [{ id: 2, name: 'Card' }],
  });
  expect(await loadAccountProducts('OFFLINE')).toEqual([{ id: 1, name: 'House' }]);
  expect(await loadAccountProducts('MX')).toEqual([{ id: 2, name: 'Card' }]);
  expect(sent[1]?.params).toEqual({ source: 'MX' });
});

test('documents stand by year, the newest first, whatever the time zone', async () => {
  const document = (documentDate: string) => ({ documentDate, documentName: documentDate, endpoints: { file: '/f' } });
  // Deliberately out of order: 2024 must move to the front, while the two documents of 2023 keep
  // the order in which they came.
  const documents = ['2023-12-31', '2024-01-01', '2023-02-01'].map(document);
  fakeBank({ 'GET /v4/edocs/TAX': documents, 'GET /v4/edocs/accounts/42/links': { accountDocumentLinks: { NOTICE: [] } } });
  // The account id is passed but plays no part for tax documents.
  expect(await loadDocuments('TAX', 42)).toEqual([
    [2024, [documents[1]]],
    [2023, [documents[0], documents[2]]],
  ]);
  // The answer holds links for NOTICE only, so the list for STATEMENT is absent, which gives an
  // empty result and not undefined.
  expect(await loadDocuments('STATEMENT', 42)).toEqual([]);
  await expect(loadDocuments('STATEMENT')).rejects.toThrow();
});

test('only changed delivery preferences are sent', async () => {
  const sent = fakeBank({ 'PUT /v4/edocs/preferences': {} });
  const account = (userAccountId: number, preference: string) => ({ userAccountId, preference, hidden: false, name: 'x' });
  const list = [account(1, 'PAPER'), account(2, 'BOTH')];
  // Compared with itself, the list has no changes, so no request may go out.
  await saveChangedEdocPreferences(list, list, 'NOTICE');
  expect(sent).toEqual([]);
  // Here account 2 is unknown to the previous list, and in the next call both are: hence one
  // account sent, then two.
  await saveChangedEdocPreferences(list, [account(1, 'PAPER')], 'NOTICE');
  await saveChangedEdocPreferences(list, [], 'NOTICE');
  expect(sent.map(({ body }) => body.accounts.length)).toEqual([1, 2]);
  expect(sent[0]?.body).toEqual({
    accounts: [{ hidden: false, preference: 'BOTH', userAccountId: 2 }],
    electronicDocumentType: 'NOTICE',
  });
});

test('preferences that cannot be read are told of once, and are none', async () => {
  // With no answers prepared, the read fails.
  fakeBank({});
  expect(await loadEdocPreferences()).toBeUndefined();
  expect(velto.NotificationService!.error).toHaveBeenCalledOnce();
});

test('the companies for an appointment are asked for until they are known, then never again', async () => {
  const options = [{ companyId: 1, name: 'Harbor' }];
  // The failure has to come first: once the options are known, no later call would reach the bank.
  fakeBank({});
  await expect(getAppointmentSchedulingOptions()).rejects.toThrow();
  const sent = fakeBank({ 'GET /v4/external/schedule-appointment-options': options });
  expect(await getAppointmentSchedulingOptions()).toEqual(options);
  expect(await getAppointmentSchedulingOptions()).toEqual(options);
  // Two successful calls, one request: the second was served from what the first had kept.
  expect(sent).toHaveLength(1);
});
