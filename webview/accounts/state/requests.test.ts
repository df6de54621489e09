/*
 * Checks the requests of the accounts pages against a fake bank, mostly by what was sent and what
 * came back. `fakeBank` maps a method and path to an answer, an error or a function, and returns
 * the list of requests, which grows as they are made. Messages to the customer are collected in
 * `errors`, emptied before each test. The polling tests run on fake time; the export dates use the
 * sandbox's bank instead, whose next answer can be set.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { forgetPreferenceGroups } from '@/core/session';
import { useBank } from '../../../sandbox/useBank';
import { deleteAccount, loadUserAccounts, saveAccount } from './accountRequests';
import { changeAccount } from './changeAccount';
import { loadCheckImages } from './checkImageRequests';
import { recordLastExportDate } from './exportDateRequests';
import { fakeBank } from '@/core/rest/fakeBank.testSupport';
import { createOfflineTransaction } from './offlineTransactionRequests';
import { fetchCheckOrderRedirect, fetchCreditCardRedirect, fetchOpenAccountRedirect } from './redirectRequests';
import { pollAccountSync } from './syncRequests';
import { loadTransactionDetail, loadTransactions } from './transactionRequests';

let errors: unknown[];

beforeEach(() => {
  errors = [];
  velto.NotificationService!.error = (config) => void errors.push(config);
});

describe('the synchronisation', () => {
  const link = { href: '/sync' };
  const setSettings = (settings: object) => {
    givenState(() => ({ systemSettings: settings }));
  };

  beforeEach(() => {
    vi.useFakeTimers();
  });
  afterEach(() => {
    vi.useRealTimers();
    // `velto` is shared by the whole file, so a store left on it would carry these settings into
    // later tests.
    delete velto.store;
  });

  // Runs one synchronisation to its end and tells at which seconds the bank was asked. Answers are
  // used up in order; once they run out, the bank has no news.
  async function poll(answers: unknown[], settings = {}) {
    setSettings(settings);
    let asked = 0;
    const sent = fakeBank({ 'GET /sync': () => answers[asked++] ?? { accounts: [] } });
    const times: number[] = [];
    const start = Date.now();
    // Not awaited yet: the polling waits on fake timers, which move only in the loop below.
    const result = pollAccountSync(link);
    let seen = 0;
    for (let second = 0; second < 60; second++) {
      // Steps of one second give whole seconds as times, and the async variant lets promises
      // settle between the timers. Sixty steps leave room for three questions four seconds apart.
      await vi.advanceTimersByTimeAsync(1000);
      if (sent.length > seen) times.push((Date.now() - start) / 1000);
      seen = sent.length;
    }
    return { times, accounts: await result };
  }

  it('ends with the first accounts', async () => {
    const news = [{ id: 7 }];
    const answers = [{ accounts: [] }, { accounts: [] }, { accounts: news }];
    // With a pause of 1 second the third answer arrives at second 3 and stops the polling.
    expect(await poll(answers, { 'sync.retry.secs': 1 })).toEqual({ times: [1, 2, 3], accounts: news });
  });

  it('takes a failure, or an answer that says nothing, for an empty answer', async () => {
    const news = [{ id: 7 }];
    // Without a setting the pause is 4 seconds, and the first question waits for it too: 4, 8, 12.
    expect(await poll([new Error('busy'), {}, { accounts: news }])).toEqual({ times: [4, 8, 12], accounts: news });
  });

  it.each([
    [3, [4, 8, 12]],
    [1, [4]],
    [0, [4]],
  ])('asks at most %i times, and at least once', async (attempts, times) => {
    // Even a limit of 0 leads to one question, at second 4. With no news at the end the result is
    // an empty list, not a failure.
    expect(await poll([], { 'sync.max.poll.attempts': attempts })).toEqual({ times, accounts: [] });
  });
});

describe('accounts', () => {
  it('cannot be read: the reason is shown, and the answer has no accounts', async () => {
    fakeBank({ 'GET /v4/accounts': new Error('Closed') });
    // Undefined and not an empty list, so that a failed read can't be mistaken for a customer
    // without accounts.
    expect((await loadUserAccounts()).accounts).toBeUndefined();
    expect(errors).toHaveLength(1);
  });

  // An account kept by hand goes to its own address with only balance and names, where the missing
  // nickname is filled with the name. The other goes without balance and source, and its empty
  // nickname is sent as it is.
  it.each([
    [{ id: 5, name: 'Piano', balance: 3, source: 'OFFLINE', hidden: false }, 'PUT /v4/offline-accounts/5', { balance: 3, nickname: 'Piano', name: 'Piano' }],
    [{ id: 5, name: 'Main', nickname: '', balance: 3, source: 'MX', hidden: true }, 'PUT /v4/accounts/5', { id: 5, nickname: '', name: 'Main', hidden: true }],
  ])('are saved where they are kept: %o', async (account, request, body) => {
    const sent = fakeBank({ [request]: { changedByServer: true } });
    // `toBe` asks for the very object passed in: what the server answers to a save is not taken
    // over.
    expect(await saveAccount(account.id, account)).toBe(account);
    expect(sent).toEqual([{ request, body, params: undefined }]);
  });

  it('keep what another device has changed when one field is saved', async () => {
    const sent = fakeBank({ 'GET /v4/accounts/5': { id: 5, name: 'Main', nickname: 'Theirs', hidden: true }, 'PUT /v4/accounts/5': {} });
    // The copy held here is stale: it has no nickname and says `hidden: false`. Only `excluded` is
    // a change, so the rest of the body must come from the fresh read.
    await changeAccount({ id: 5, name: 'Main', hidden: false }, { excluded: true }, () => {});
    expect(sent.at(-1)?.body).toEqual({ id: 5, name: 'Main', nickname: 'Theirs', hidden: true, excluded: true });
  });

  it('kept by hand are counted or left out by their preferences', async () => {
    const sent = fakeBank({ 'GET /v4/accounts/5': { id: 5, name: 'Piano', source: 'OFFLINE' }, 'PUT /v4/accounts/5/preferences': {} });
    await changeAccount({ id: 5, name: 'Piano' }, { excluded: true }, () => {});
    // The first request is the read of the account, hence `slice(1)`. The flag is turned round on
    // its way: `excluded: true` is sent as `showPlanning: false`, and no save of the whole account
    // follows.
    expect(sent.slice(1)).toEqual([{ request: 'PUT /v4/accounts/5/preferences', body: { showPlanning: false }, params: undefined }]);
  });

  // Three ways to delete: the address for accounts kept by hand, the delete link that the account
  // brings along, or the general address when it has neither.
  it.each([
    [{ source: 'OFFLINE' }, 'DELETE /v4/offline-accounts/5'],
    [{ source: 'MX', links: { delete: { href: '/gone', type: 'DELETE' } } }, 'DELETE /gone'],
    [{ source: 'BASE' }, 'DELETE /v3/accounts/5'],
  ])('are deleted by %o', async (values, request) => {
    const sent = fakeBank({ [request]: {} });
    await deleteAccount({ id: 5, ...values });
    expect(sent.map((one) => one.request)).toEqual([request]);
  });
});

describe('sites of others', () => {
  const ready = (method: string) => ({ status: 'ready', redirect: { method, url: 'https://shop.example', fields: { a: 'b&c' } } });

  it('are an address to open, or a form to post', async () => {
    fakeBank({ 'GET /v3/external/checkOrder/5': ready('get'), 'GET /v4/external/creditCardAccess/5': ready('POST') });
    // The method counts in small letters too. For a get the fields join the address as a query,
    // with the `&` inside the value escaped as %26; a post keeps its fields apart.
    expect(await fetchCheckOrderRedirect(5)).toBe('https://shop.example?a=b%26c');
    expect(await fetchCreditCardRedirect(5)).toEqual(ready('POST').redirect);
  });

  it('that are not ready are told of, or left to the caller', async () => {
    const answer = { ...ready('GET'), status: 'pending' };
    fakeBank({
      'GET /v3/external/checkOrder/5': answer,
      'GET /v4/external/creditCardAccess/5': answer,
      'POST /v3/external/open-account': new Error('Visit a branch'),
    });
    expect(await fetchCheckOrderRedirect(5)).toBeUndefined();
    await expect(fetchCreditCardRedirect(5)).rejects.toBe('pending');
    expect(await fetchOpenAccountRedirect()).toBeUndefined();
    // One message each from the check order and the account opening; the rejected credit card
    // request shows none itself.
    expect(errors).toHaveLength(2);
    expect(errors[1]).toMatchObject({ message: 'Visit a branch' });
  });
});

describe('transactions', () => {
  // The id 'a/b' has to be escaped, or its slash would split the path.
  const path = 'GET /v4/accounts/a%2Fb/transactions';

  it('are read page by page, by one type and one status', async () => {
    const sent = fakeBank({ [path]: { results: [1], links: [{ rel: 'self', href: '/1' }, { rel: 'next', href: '/2' }] }, 'GET /2': { results: [2] } });
    const page = await loadTransactions('a/b', { type: ['DEBIT', 'CREDIT'], status: ['PENDING'] });
    const next = await page.next?.();
    expect(next?.transactions).toEqual({ results: [2] });
    // Of the two types asked for, only the first is sent.
    expect(sent[0]?.params).toEqual({ type: 'DEBIT', status: 'PENDING' });
    // The link of the next page is followed as it stands, without repeating the filters.
    expect(sent[1]?.params).toBeUndefined();
  });

  // A place or a date alone is enough for details, and the missing one is filled with a text that
  // says so. With neither, there are no details at all.
  it.each([
    [{ originationDate: '2024-01-01T02:00:00.000-0500' }, { date: '01/01/2024', city: expect.stringContaining('no-info') }],
    [{ location: { city: 'Salem' } }, { city: 'Salem', date: expect.stringContaining('no-info') }],
    [{}, undefined],
  ])('tell where they were made: %o', async (origin, details) => {
    fakeBank({ 'GET /v4/accounts/1/transactions/2': { id: 2, memo: 'x', ...origin } });
    const transaction = await loadTransactionDetail(1, 2);
    expect(transaction).toEqual({ id: 2, memo: 'x', originationDetails: details && expect.objectContaining(details) });
  });

  it('without an amount are entered as 0', async () => {
    const sent = fakeBank({ 'POST /v4/offline-accounts/1/transactions': {} });
    await createOfflineTransaction(1, { type: 'DEBIT', date: '2024-01-01', name: 'Gift', amount: '', memo: '' });
    expect(sent[0]?.body).toMatchObject({ amount: 0, originalName: 'Gift', categories: [], status: 'POSTED' });
    // Checked apart from the body above: an emptied memo must be left undefined, not sent as an
    // empty text.
    expect(sent[0]?.body.memo).toBeUndefined();
  });

  it('keep the other pictures of a check when one fails', async () => {
    // A function, so that each request gets a picture of its own.
    const picture = () => new Blob(['x'], { type: 'image/png' });
    fakeBank({
      'GET /v4/accounts/1/transactions/2/images': { links: [{ href: '/front' }, { href: '/back' }, { href: '/slip' }] },
      'GET /front': picture,
      'GET /back': new Error('Lost'),
      'GET /slip': picture,
    });
    const images = await loadCheckImages(1, 2);
    // The first 15 characters are just 'data:image/png;', enough to tell a picture from an error
    // and to show that the order of the links is kept.
    expect(images.map(({ src }) => (typeof src === 'string' ? src.slice(0, 15) : 'failed'))).toEqual([
      'data:image/png;',
      'failed',
      'data:image/png;',
    ]);
    expect(errors).toHaveLength(1);
  });
});

describe('export dates', () => {
  const bank = useBank('customer');
  const path = '/v4/users/profiles/preferences/groups/accountDetails';
  // A group remembered from an earlier test would be used without asking the bank, and the answer
  // prepared for the read would go unused.
  beforeEach(forgetPreferenceGroups);

  it('are not written when the stored ones cannot be read', async () => {
    bank.answerNext(`GET ${path}`, { status: 500 });
    await recordLastExportDate([5]);
    // Writing now would replace the dates of all accounts with that of account 5 alone.
    expect(bank.requests(`PUT ${path}`)).toEqual([]);
  });

  it('join the stored ones', async () => {
    bank.answerNext(`GET ${path}`, { body: { showBalance: 'true', lastTxExportDate: '{"3":"2020-02-02","5":"2020-02-02"}' } });
    // Only `Date` is faked: the timers stay real, so requests that wait on them still finish.
    // Month 0 is January.
    vi.useFakeTimers({ now: new Date(2024, 0, 1, 23, 30), toFake: ['Date'] });
    const saved = await recordLastExportDate([5, 7]);
    vi.useRealTimers();
    // Account 3 keeps its stored date, 5 gets the new one in place of the old, and 7 is added.
    expect(saved.lastTxExportDate).toEqual({ 3: '2020-02-02', 5: '2024-01-01', 7: '2024-01-01' });
    expect(bank.requests(`PUT ${path}`)).toMatchObject([{ body: { showBalance: 'true' } }]);
  });
});
