/*
 * Tests the money movement state through a real store: the module's own reducers and sagas run,
 * while settings, calendar and user come from small reducers written here. A fake bank answers the
 * requests and records what was sent. Tests dispatch actions, wait with settled where requests and
 * sagas have to finish, and then read the result through selectors. A fresh store is built before
 * each test and put on velto, where the helpers find it. Answers held back by postponed show what
 * happens when replies come late or in another order than the requests.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { MethodProps, ProviderProps } from '@/api/money-movement';
import { authModulesLoaded, promiseMiddleware } from '@/core/actions';
import { velto, type AppStore } from '@/core/global';
import { httpClient } from '@/core/rest';
import { fakeBank, type Answers } from '@/core/rest/fakeBank.testSupport';
import { AddRecipientType } from '../model/enumerations';
import moneyMovementModule from '../module';
import { getHistorySearch, getRecipientsSearch, MoneyMovementActions, MoneyMovementSelectors } from './moneyMovementSlice';
import {
  getAmountLimits,
  getAvailableTransferMethods,
  getDatePickerOptions,
  getRecipientsRouteForMethod,
  isFieldEditDisabled,
  isFieldVisible,
  isNonBusinessDay,
} from './providerProps';
import { canAddRecipient, getEndpointOptions } from './recipientOffers';
import { RecipientsActions, RecipientsSelectors } from './recipientsSlice';

const { All, Payments, Transfers } = AddRecipientType;
const state = () => velto.store!.getState();
const dispatch = (action: any) => velto.store!.dispatch(action) as any;
/**
 * Five milliseconds of real time let pending promises and the sagas waiting for them run through.
 * With a postponed answer, the state can then be read while the reply is still out.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));
const recipients = () => RecipientsSelectors.getRecipients(state())?.map(({ id }) => id);

/**
 * Both are read by the reducers below at dispatch. Changing a property in place shows at once, as
 * the store holds the same object; assigning a new object shows after the next dispatch.
 */
let servicePermissions: Record<string, { access: string[] }>;
let settings: Record<string, unknown>;

beforeEach(() => {
  velto.NotificationService!.error = vi.fn();
  servicePermissions = { 'money-movement.payments': { access: ['READ'] } };
  settings = { 'moneyMovement.recipients.groups.enabled': true };
  const sagas = createSagaMiddleware();
  velto.store = createStore(
    combineReducers({
      ...moneyMovementModule.getReducers!(),
      systemSettings: () => settings,
      calendarDates: () => [
        { date: '2024-12-25', type: 'CLOSURE' },
        { date: '2024-07-04', type: 'BOTH' },
        { date: '2024-02-02', type: 'NOTE' },
      ],
      user: () => ({
        activeProfile: { servicePermissions, calculatedPermissions: { 'money-movement.recipients': { access: ['CREATE'] } } },
      }),
    }),
    applyMiddleware(promiseMiddleware, sagas),
  ) as unknown as AppStore;
  // Sagas can run only once their middleware is part of a store, so this comes after createStore.
  moneyMovementModule.getSagas!().forEach((worker) => sagas.run(worker));
});
afterEach(() => {
  delete velto.store;
});

const offer = (props: Record<string, MethodProps | undefined>) =>
  dispatch(MoneyMovementActions.fetchMMPropsMiddlewareActions.fulfilled(props as ProviderProps));

/**
 * A promise that the test settles itself. The executor runs during construction, so release is
 * already the real resolve when it is returned.
 */
function postponed<Value>() {
  let release = (_value: Value) => {};
  const answer = new Promise<Value>((resolve) => (release = resolve));
  return { answer, release };
}

describe('what the bank offers', () => {
  test('is asked for once per profile, and an answer for the profile left behind is dropped', async () => {
    const first = postponed();
    let asked = 0;
    // The counter is raised after it is read: the first request finds 0 and gets the held answer,
    // later ones get BILL_PAY at once.
    fakeBank({ 'GET /v3/mm/meta': () => (asked++ ? { BILL_PAY: { providerName: 'new' } } : first.answer) });
    dispatch(authModulesLoaded());
    dispatch({ type: 'PROFILE_SELECTED' });
    await settled();
    // The ACH answer belongs to the profile that was left and arrives after the change. Had it
    // been kept, ACH would show in the result.
    first.release({ ACH: { providerName: 'old' } });
    await settled();
    dispatch(authModulesLoaded());
    await settled();
    expect([asked, getAvailableTransferMethods()]).toEqual([2, ['BILL_PAY']]);
  });

  // ACH reaches both accounts and people here, so Payments and Transfers each take their part of
  // it, written with the endpoint type after a colon; All names the method once. P2P is in none of
  // the results, nor is ON_US, which comes without a provider name.
  test.each([
    [Payments, ['BILL_PAY', 'ACH:PERSON']],
    [Transfers, ['TRANSFER_NOW', 'ACH:ACCOUNT']],
    [All, ['ACH', 'BILL_PAY', 'INTERNAL', 'TRANSFER_NOW']],
  ])('by method for %s: %o', (contentType, methods) => {
    offer({
      ACH: { providerName: 'a', availableEndpointTypes: ['ACCOUNT', 'PERSON'] },
      BILL_PAY: { providerName: 'b' },
      P2P: { providerName: 'c' },
      INTERNAL: { providerName: 'd' },
      ON_US: {},
      TRANSFER_NOW: { providerName: 'e' },
    });
    expect(getAvailableTransferMethods(contentType)).toEqual(methods);
  });

  const ways = { availableEndpointTypes: ['ACCOUNT'] };
  // A row holds the name, the offer, the content type, whether transfer-now is permitted, and the
  // expected options. With the permission, ACH and ON_US give way to TRANSFER_NOW; without it, ACH
  // stays and ON_US goes. In the last row no content list applies: ACCOUNT gets ACH and FEDWIRE,
  // COMPANY gets FEDWIRE, and PERSON, without a method, is left out.
  test.each<[string, ProviderProps, AddRecipientType, boolean, [string, string[]][]]>([
    ['the fastest way alone', { ACH: ways, TRANSFER_NOW: ways, ON_US: ways }, Transfers, true, [['ACCOUNT', ['TRANSFER_NOW']]]],
    ['the next best', { ACH: ways, TRANSFER_NOW: ways, ON_US: ways }, Transfers, false, [['ACCOUNT', ['ACH']]]],
    ['this bank alone', { ON_US: ways }, Transfers, false, [['ACCOUNT', ['ON_US']]]],
    ['no payees by a way for accounts', { ACH: ways }, Payments, false, []],
    [
      'all that can be reached',
      { ACH: ways, FEDWIRE: { availableEndpointTypes: ['ACCOUNT', 'COMPANY'] } },
      All,
      false,
      [['ACCOUNT', ['ACH', 'FEDWIRE']], ['COMPANY', ['FEDWIRE']]],
    ],
  ])('to somebody who adds a recipient: %s', (_name, props, contentType, hasTransferNow, expected) => {
    // Changes the object the store already holds, so it counts without a dispatch.
    if (hasTransferNow) servicePermissions['money-movement.transfer-now'] = { access: ['READ'] };
    expect(getEndpointOptions(state(), contentType)).toEqual([]);
    offer(props);
    expect(getEndpointOptions(state(), contentType).map(({ type, providers }) => [type, providers])).toEqual(expected);
    expect(canAddRecipient(state(), contentType)).toBe(expected.length > 0);
  });

  test('bill pay is offered to those who have joined it', () => {
    offer({ BILL_PAY: { availableEndpointTypes: ['COMPANY'] } });
    expect(getEndpointOptions(state(), Payments)).toEqual([{ type: 'COMPANY', providers: ['BILL_PAY'] }]);
    // A new object is unknown to the store until the reducers run again, which the dispatch below
    // brings about.
    servicePermissions = {};
    dispatch({ type: 'any' });
    expect(getEndpointOptions(state(), Payments)).toEqual([]);
  });

  test('hidden and locked fields go by the server’s names, apart for transfers that repeat', () => {
    // The form's scheduleDate is startDate in the server's lists. Hence scheduleDate in the first
    // list hides nothing, while startDate in the recurring list hides the field for repeating
    // transfers. The memo is hidden for single transfers alone. For endpoints the last argument
    // makes no difference here: name is locked by the one list given.
    offer({ ACH: { transferHiddenFields: ['memo', 'scheduleDate'], transferRecurringHiddenFields: ['startDate'], endpointEditDisabledFields: ['name'] } as MethodProps });
    expect([
      isFieldVisible('ACH', 'transfer', 'memo'),
      isFieldVisible('ACH', 'transfer', 'memo', true),
      isFieldVisible('ACH', 'transfer', 'scheduleDate'),
      isFieldVisible('ACH', 'transfer', 'scheduleDate', true),
      isFieldEditDisabled('ACH', 'endpoint', 'name', true),
      isFieldEditDisabled('BILL_PAY', 'endpoint', 'name'),
    ]).toEqual([false, true, true, false, true, false]);
  });

  test('days on which the bank is closed cannot be chosen unless the method allows them', () => {
    offer({ ACH: {}, INTERNAL: { weekendAllowed: true, closedDatesAllowed: true } });
    const ach = getDatePickerOptions(state(), 'ACH');
    // ACH does not allow weekends or closed days, so Sunday (0) and Saturday (6) are excluded, and
    // the closed dates are turned from 2024-12-25 into the form 12/25/2024. The NOTE day is not
    // among them.
    expect(ach).toEqual({ weekdaysToExclude: [0, 6], firstDayOfWeek: 0, closedDates: ['12/25/2024', '07/04/2024'] });
    // The 25th is a closed date, the 22nd a Sunday, the 23rd an ordinary Monday.
    expect(['2024-12-25', '2024-12-22', '2024-12-23'].map((date) => isNonBusinessDay(date, ach))).toEqual([true, true, false]);
    expect(isNonBusinessDay('2024-12-25', getDatePickerOptions(state(), 'INTERNAL'))).toBe(false);
  });

  test.each([
    ['BILL_PAY', false, 5],
    ['BILL_PAY', true, 0.01],
    ['INTL_WIRE', false, 0.01],
  ])('the least amount by %s, for an e-bill: %s, is %d', (method, isEbill, minimumAmount) => {
    // The setting raises the minimum for BILL_PAY from 0.01 to 5; an e-bill and INTL_WIRE keep
    // 0.01.
    settings['moneyMovement.billPay.minimum.amount'] = 5;
    expect(getAmountLimits(method, isEbill)).toEqual({ minimumAmount, maximumAmount: 999999999.99 });
  });

  test.each([
    ['BILL_PAY', 'PERSON', '/money-movement/payees'],
    ['ACH', 'COMPANY', '/money-movement/payees'],
    ['ACH', 'ACCOUNT', '/transfers/transfer-accounts'],
    ['ON_US', 'PERSON', '/transfers/transfer-accounts'],
  ])('by %s, a %s is listed on %s', (method, type, route) => expect(getRecipientsRouteForMethod(method, type)).toBe(route));
});

describe('searches', () => {
  test('a list keeps its search for its own pages, and until another list is searched', () => {
    dispatch(MoneyMovementActions.setRecipientsSearch('grid', Payments));
    // The page of one payee lies below the list's route, so the search survives the visit.
    dispatch({ type: 'SET_ROUTE', name: 'money-movement/payees/EXTERNAL:7' });
    expect(getRecipientsSearch(state(), Payments)).toBe('grid');
    // A search for transfers ends the one for payments, which reads as an empty text from then on.
    dispatch(MoneyMovementActions.setRecipientsSearch('savings', Transfers));
    expect([getRecipientsSearch(state(), Payments), getRecipientsSearch(state(), Transfers)]).toEqual(['', 'savings']);
    dispatch({ type: 'SET_ROUTE', name: 'accounts/overview' });
    expect(getRecipientsSearch(state(), Transfers)).toBe('');
  });

  test('the count of coming payments ends with the page, the history returns to its window', () => {
    const window = getHistorySearch(state(), 'payment');
    dispatch(MoneyMovementActions.setHistorySearch({ startDate: '2020-01-01' }, 'payment'));
    dispatch(MoneyMovementActions.SetTransfersTotalSummary({ numberOfTransfers: 3, amount: 9 }));
    expect(getHistorySearch(state(), 'payment')).toEqual({ startDate: '2020-01-01' });
    dispatch({ type: 'SET_ROUTE', name: 'money-movement/transfers' });
    expect(getHistorySearch(state(), 'payment')).toEqual(window);
    expect(MoneyMovementSelectors.getTransfersTotalSummary(state()).numberOfTransfers).toBe(0);
  });
});

test('a list that opens after midnight begins on the new day', () => {
  const search = () => MoneyMovementSelectors.getPaymentsHistorySearch(state());
  const open = () => dispatch({ type: 'SET_ROUTE', name: 'accounts/overview' });
  // Only Date is faked, so real timers keep working. Months count from 0: this is 23 December
  // 2026, one minute before midnight.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 23, 23, 59) });
  open();
  const before = search();
  open();
  expect(search()).toBe(before);
  vi.setSystemTime(new Date(2026, 11, 24, 0, 1));
  open();
  // The window starts three months before the new day: 24 December gives 24 September.
  expect(search()).toMatchObject({ startDate: '2026-09-24' });
  vi.useRealTimers();
});

describe('recipients', () => {
  const payee = (id: number, name: string, more = {}) => ({ id: `EXTERNAL:${id}`, type: 'COMPANY', name, ...more });
  const groups = { groups: [{ id: 7, name: 'Household' }] };
  const LIST = 'GET /v3/mm/endpoints';
  const GROUPS = 'GET /v3/mm/endpoints/groups';

  // Sets the bank's answers, reads the list once and waits. Entries in more replace the defaults,
  // as they are spread last. The returned record goes on growing with later requests.
  async function load(list: object[], more: Answers = {}) {
    const sent = fakeBank({ [LIST]: list, [GROUPS]: groups, ...more });
    dispatch(RecipientsActions.getRecipients(Payments));
    await settled();
    return sent;
  }

  test('stand by name in their groups, which are asked for once and with them, and may come later', async () => {
    const slow = postponed();
    const list = [payee(1, 'bob', { groupId: 7 }), payee(2, 'Alice'), payee(3, 'Aaron', { nickname: 'Zed' })];
    const sent = await load(list, { [GROUPS]: () => slow.answer });
    dispatch(RecipientsActions.getActiveRecipients(Payments));
    await settled();
    expect(sent.map(({ request }) => request).sort()).toEqual([LIST, LIST, GROUPS]);
    // The groups are held back, so the list stays undefined although its own answer has come.
    expect(recipients()).toBeUndefined();
    slow.release(groups);
    await settled();
    // Sorting ignores case and goes by nickname where there is one: Alice, bob, Zed. A payee
    // without groupId takes its type as its group.
    expect(recipients()).toEqual(['EXTERNAL:2', 'EXTERNAL:1', 'EXTERNAL:3']);
    expect(RecipientsSelectors.getRecipients(state())?.map(({ group }) => group.id)).toEqual(['COMPANY', 7, 'COMPANY']);
    expect((await load([])).map(({ request }) => request)).toEqual([LIST]);
  });

  test('are shown without their groups when those cannot be read', async () => {
    await load([payee(1, 'a', { groupId: 7 })], { [GROUPS]: new Error('busy') });
    expect([recipients(), RecipientsSelectors.getHasFetchedRecipients(state())]).toEqual([['EXTERNAL:1'], true]);
  });

  test('are asked for by numbered methods', async () => {
    offer({ BILL_PAY: { providerName: 'b' }, ACH: { providerName: 'a', availableEndpointTypes: ['COMPANY', 'PERSON'] } });
    // This first load fetches the groups too, so that addresses[0] below is the list request.
    await load([]);
    const addresses: string[] = [];
    httpClient.defaults.adapter = async (config) => {
      addresses.push(httpClient.getUri(config));
      return { data: [], status: 200, statusText: '', headers: {}, config };
    };
    dispatch(RecipientsActions.getRecipients(Payments));
    await settled();
    // In the encoded address %5B0%5D is [0] and %3A is a colon. ACH is split by endpoint type, in
    // the order of availableEndpointTypes.
    expect(addresses[0]).toMatch(
      /endpoints\?source=EXTERNAL&transferMethod%5B0%5D=BILL_PAY&transferMethod%5B1%5D=ACH%3ACOMPANY&transferMethod%5B2%5D=ACH%3APERSON$/,
    );
  });

  test('a failed read ends the wait, and the next one starts it again', async () => {
    await load([], { [LIST]: new Error('busy') });
    const { getRecipientsState } = RecipientsSelectors;
    expect(getRecipientsState(state())).toMatchObject({ areRecipientsUnavailable: true, hasFetchedRecipients: false });
    dispatch(RecipientsActions.getRecipients(Payments));
    expect(getRecipientsState(state()).areRecipientsUnavailable).toBe(false);
  });

  test('of one profile are never shown to another', async () => {
    const slow = postponed();
    await load([payee(1, 'a')]);
    // With a recipient in view and the groups loaded, the final comparison shows that these are
    // dropped too.
    dispatch(RecipientsActions.setRecipient(RecipientsSelectors.getRecipients(state())![0]!));
    fakeBank({ [LIST]: () => slow.answer, [GROUPS]: groups, 'GET /v3/mm/meta': {} });
    dispatch(RecipientsActions.getRecipients(Payments));
    dispatch(RecipientsActions.getActiveRecipients(Payments));
    dispatch({ type: 'PROFILE_SELECTED' });
    slow.release([payee(1, 'a')]);
    await settled();
    expect(RecipientsSelectors.getRecipientsState(state())).toEqual({ recipients: [], hasFetchedRecipients: false });
  });

  test('one with details is taken from the list; one in view is not replaced by the one before', async () => {
    const slow = postponed();
    // An attributes list in a provider marks the details as present: the first payee can be shown
    // from the list, the other two must be asked for.
    await load([payee(1, 'a', { providers: [{ attributes: [] }] }), payee(2, 'b'), payee(3, 'c')]);
    const sent = fakeBank({ 'GET /v3/mm/endpoints/EXTERNAL%3A2': () => slow.answer, 'GET /v3/mm/endpoints/EXTERNAL%3A3': payee(3, 'new') });
    dispatch(RecipientsActions.getRecipient('EXTERNAL:1'));
    expect([sent.length, RecipientsSelectors.getRecipient(state())?.name]).toEqual([0, 'a']);
    dispatch(RecipientsActions.getRecipientForce('EXTERNAL:2'));
    dispatch(RecipientsActions.getRecipient('EXTERNAL:3'));
    await settled();
    // The answer for 2 comes after 3 is in view. It is dropped whole: the list keeps the name b as
    // well.
    slow.release(payee(2, 'late'));
    await settled();
    expect(RecipientsSelectors.getRecipient(state())?.name).toBe('new');
    expect(sent[1]?.params).toEqual({ ebillDetails: true });
    expect(RecipientsSelectors.getRecipients(state())?.map(({ name }) => name)).toEqual(['a', 'b', 'new']);
  });

  test('what was changed about one, or deleted, late leaves another one in view, and on its way there', async () => {
    const slow = postponed();
    await load([payee(1, 'a'), payee(2, 'b')]);
    const [first] = RecipientsSelectors.getRecipients(state())!;
    fakeBank({ 'GET /v3/mm/endpoints/EXTERNAL%3A2': () => slow.answer });
    dispatch(RecipientsActions.getRecipient('EXTERNAL:2'));
    // Nothing is in view yet, since the answer for 2 is still out. This delete must neither stop
    // it nor mark it as missing.
    dispatch(RecipientsActions.deleteRecipient(first!.id));
    slow.release(payee(2, 'b'));
    await settled();
    // A late update puts the deleted payee back in the list without showing it; the second delete
    // takes it out again.
    dispatch(RecipientsActions.updateRecipient({ ...first!, name: 'A' }));
    dispatch(RecipientsActions.deleteRecipient(first!.id));
    expect(RecipientsSelectors.getRecipient(state())?.name).toBe('b');
    // The list was read before the answer about a new one came.
    dispatch(RecipientsActions.addRecipient(RecipientsSelectors.getRecipient(state())!));
    // Adding one that the list already holds replaces it, so its id stands there once.
    expect(recipients()).toEqual(['EXTERNAL:2']);
    const isMissing = () => Boolean(RecipientsSelectors.getRecipientsState(state()).isRecipientMissing);
    expect(isMissing()).toBe(false);
    dispatch(RecipientsActions.deleteRecipient('EXTERNAL:2'));
    expect(isMissing()).toBe(true);
  });

  test('one that could not be read again after a change is asked for when the customer comes back', async () => {
    // With its details present, this payee is first served from the list. The failed forced read
    // removes it there, so the last getRecipient has to send a request and brings the new name.
    await load([payee(1, 'a', { providers: [{ attributes: [] }] })]);
    dispatch(RecipientsActions.getRecipient('EXTERNAL:1'));
    fakeBank({ 'GET /v3/mm/endpoints/EXTERNAL%3A1': new Error('busy') });
    dispatch(RecipientsActions.getRecipientForce('EXTERNAL:1'));
    await settled();
    dispatch(RecipientsActions.clearRecipient());
    fakeBank({ 'GET /v3/mm/endpoints/EXTERNAL%3A1': payee(1, 'new') });
    dispatch(RecipientsActions.getRecipient('EXTERNAL:1'));
    await settled();
    expect(RecipientsSelectors.getRecipient(state())?.name).toBe('new');
  });

  test('a change of the provider shows on the page and in the list', async () => {
    await load([payee(1, 'a'), payee(2, 'b')]);
    dispatch(RecipientsActions.updateProvider({ status: 'ACTIVE' }));
    expect(RecipientsSelectors.getRecipients(state())?.map(({ provider }) => provider.status)).toEqual([undefined, undefined]);
    // Taken from the list itself, because the reducer finds the entry to change by identity.
    dispatch(RecipientsActions.setRecipient(RecipientsSelectors.getRecipients(state())![1]!));
    dispatch(RecipientsActions.updateProvider({ status: 'ACTIVE' }));
    expect(RecipientsSelectors.getRecipient(state())?.provider.status).toBe('ACTIVE');
    expect(RecipientsSelectors.getRecipients(state())?.map(({ provider }) => provider.status)).toEqual([undefined, 'ACTIVE']);
  });

  test('of all that can be paid, payments and transfers each take theirs', async () => {
    const way = (id: string, type: string, transferMethod: string) => ({ id, type, name: id, providers: [{ transferMethod }] });
    fakeBank({
      [GROUPS]: groups,
      [LIST]: [
        way('EXTERNAL:1', 'COMPANY', 'BILL_PAY'),
        way('EXTERNAL:2', 'PERSON', 'ACH'),
        way('EXTERNAL:3', 'ACCOUNT', 'ACH'),
        way('INTERNAL:4', 'ACCOUNT', 'INTERNAL'),
        way('EXTERNAL:5', 'PERSON', 'ON_US'),
      ],
    });
    expect(RecipientsSelectors.getPaymentRecipients(state())).toBeUndefined();
    dispatch(RecipientsActions.getActiveRecipients(All));
    await settled();
    const ids = (select: typeof RecipientsSelectors.getPaymentRecipients) => select(state())?.map(({ id }) => id.at(-1)).join('');
    const { getPaymentRecipients, getTransferRecipients, getExternalRecipients } = RecipientsSelectors;
    // Payments take bill pay and the person by ACH. Transfers take the account by ACH, the
    // INTERNAL id, and ON_US even for a person. The external ones are chosen by id alone.
    expect([getPaymentRecipients, getTransferRecipients, getExternalRecipients].map(ids)).toEqual(['12', '345', '1235']);
  });
});
