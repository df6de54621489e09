/*
 * Runs the services against a made-up bank and a given state, and checks both what they return and
 * what they send. A test hands fakeBank a table from request to answer, where a Refusal stands for
 * a failing status, and reads the requests made from the list it gets back. Calling fakeBank again
 * in the middle of a test changes what the bank says from then on. The variables below feed the
 * state and are set anew before each test, but what the services keep in their own modules can
 * outlast a test, so the order of steps matters there.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { Recipient, RecipientGroup } from '@/api/money-movement';
import { givenState } from '@/core/givenState.testSupport';
import { fakeBank, Refusal, type Answers } from '@/core/rest/fakeBank.testSupport';
import { forgetPreferenceGroups } from '@/core/session';
import { normalizeRecipient } from '../model/recipient';
import { getPreferredAccountId, keepPayingAccountId, setLastUsedAccountId, setPreferredAccountId } from './preferredAccounts';
import { addRecipientGroup, resolveRecipientGroup } from './recipientGroups';
import { createRecipient, fetchExternalRecipients, saveRecipient, saveRecipientWithoutGroup } from './recipientServices';
import { fetchRoutingNumberAddresses, lookupRoutingNumber } from './routingNumbers';
import { fetchSourceOptions } from './transferServices';

/**
 * The state is built by a function that reads these, so a test can assign one after the setup and
 * still change what the services see.
 */
let groups: RecipientGroup[];
let profileType: string;
let areGroupsOn: boolean;

// The list of groups has to be a new array each time, because adding a group pushes into it and
// Staff from one test would otherwise turn up in the next.
beforeEach(() => {
  groups = [{ id: 7, name: 'Household' }];
  profileType = 'CONSUMER';
  areGroupsOn = true;
  // Several tests use EXTERNAL:8 with different stored preferences, so what an earlier one has
  // read must not answer for them.
  forgetPreferenceGroups();
  givenState(
    () => ({
      systemSettings: { 'moneyMovement.recipients.groups.enabled': areGroupsOn },
      recipients: { recipientGroups: groups },
      moneyMovement: {
        props: { BILL_PAY: { providerName: 'b', remindersEnabled: true }, ACH: { providerName: 'a', availableEndpointTypes: ['COMPANY', 'PERSON'] } },
      },
      user: { activeProfile: { profileType } },
    }),
    ({ group }) => groups.push(group),
  );
});

const PREFERENCES = '/v4/users/profiles/preferences/groups/paymentAccounts';
const staff = { id: 8, name: 'Staff' };
/**
 * The given fields come last and so replace the defaults of the same name.
 */
const draft = (fields = {}) => ({ type: 'PERSON', name: 'Ann', provider: { transferMethod: 'ACH' }, ...fields });

describe('the group of a new recipient', () => {
  // An id finds its group as a number or as text. Words that are no id give no group, and neither
  // does NEW as long as no name comes with it.
  test.each([
    [7, 7],
    ['7', 7],
    ['COMPANY', undefined],
    ['NEW', undefined],
    [undefined, undefined],
  ])('%s sends %s', async (groupId, expected) => {
    expect((await resolveRecipientGroup({ groupId, groups })).group?.id).toBe(expected);
  });

  test('is made once, however often the save is tried', async () => {
    // The counter is 0 at the first save, which is refused with 412, and 1 at the second, which
    // gets its own body back with an id.
    let tries = 0;
    const sent = fakeBank({
      'POST /v3/mm/endpoints/groups': staff,
      'POST /v3/mm/endpoints': (body: object) => (tries++ ? { ...body, id: 'EXTERNAL:9' } : new Refusal(412)),
    });
    // The same draft goes into both tries, as it would when a customer presses the button again.
    // The spaces around the name must be gone when it is sent.
    const ann = draft({ groupId: 'NEW', newGroupName: ' Staff ' });
    await expect(createRecipient(ann)).rejects.toMatchObject({ response: { status: 412 } });
    const saved = await createRecipient(ann, [], { headers: { 'x-token': '1' } });
    // Three requests and not four: the second try sends group 8 at once, without making Staff
    // again.
    expect(sent.map(({ request, body }) => [request.split('/').pop(), body.name, body.groupId])).toEqual([
      ['groups', 'Staff', undefined],
      ['endpoints', 'Ann', 8],
      ['endpoints', 'Ann', 8],
    ]);
    expect(saved.group).toEqual(staff);
  });

  // The refusal of the POST alone doesn't decide: the list is read, and “staff” matches its Staff
  // despite the capital. With an empty list the same refusal has to reach the caller.
  test('is found when the bank has made it and its answer got lost', async () => {
    fakeBank({ 'POST /v3/mm/endpoints/groups': new Refusal(400), 'GET /v3/mm/endpoints/groups': { groups: [staff] } });
    expect((await resolveRecipientGroup({ groupId: 'NEW', newGroupName: 'staff' })).group).toEqual(staff);
    fakeBank({ 'POST /v3/mm/endpoints/groups': new Refusal(400), 'GET /v3/mm/endpoints/groups': { groups: [] } });
    await expect(resolveRecipientGroup({ groupId: 'NEW', newGroupName: 'other' })).rejects.toThrow();
  });

  test('is left out while groups are turned off', async () => {
    areGroupsOn = false;
    const sent = fakeBank({});
    // The elements are evaluated in order, so the length is read after the call has ended and
    // would count a request it had made.
    expect([await addRecipientGroup('x'), sent.length]).toEqual([undefined, 0]);
  });
});

describe('a changed recipient', () => {
  const PATH = '/v3/mm/endpoints/EXTERNAL%3A8';
  // This is built while the tests are collected, before beforeEach has run, so it can't rely on
  // the state given there.
  const ann: Recipient = normalizeRecipient({ id: 'EXTERNAL:8', type: 'PERSON', name: 'Ann', groupId: 7, providers: [{ id: 3, employeeId: 'old' }] });

  // Saves against a bank that knows only this recipient and its provider 3, and picks out the body
  // of the recipient's own PUT. The request is compared in full, since the provider's path begins
  // with the same text.
  async function sentBy(save: () => Promise<Recipient>) {
    const answers: Answers = { [`PUT ${PATH}`]: {}, [`PUT ${PATH}/providers/3`]: {}, [`GET ${PATH}`]: { id: 'EXTERNAL:8', groupId: 7 } };
    const sent = fakeBank(answers);
    const saved = await save();
    return { saved, sent, body: sent.find(({ request }) => request === `PUT ${PATH}`)?.body };
  }

  // Without a word about the group, 7 is sent again, even when the list is empty and 7 can't be
  // looked up in it. Another group replaces it by 8, and only the save without a group drops the
  // key from the body.
  test('stays in its group unless it is taken out, also while the groups cannot be read', async () => {
    const kept = await sentBy(() => saveRecipient({ recipient: { ...ann, nickname: 'A' } }));
    expect([kept.body.groupId, kept.saved.group.name]).toEqual([7, 'Household']);
    groups = [];
    expect((await sentBy(() => saveRecipient({ recipient: ann, group: ann.group }))).body.groupId).toBe(7);
    expect((await sentBy(() => saveRecipient({ recipient: ann, group: staff }))).body.groupId).toBe(8);
    expect((await sentBy(() => saveRecipientWithoutGroup({ recipient: ann }))).body).not.toHaveProperty('groupId');
  });

  // The bank in sentBy has no answer for the preferences, so storing the account fails, and the
  // whole save must reject instead of passing over it.
  test.each(['INTERNAL:2', ''])('is not saved while the choice of the account that pays, “%s”, could not be stored', async (preferredAccountId) => {
    await expect(sentBy(() => saveRecipient({ recipient: ann, preferredAccountId }))).rejects.toThrow();
  });

  // The recipient's body carries its providers as well. With the old one in it, a late arrival
  // would undo the provider's own PUT, so both must hold the new one. The record is read back
  // after the two changes.
  test('is sent with its new provider, whichever of the two requests arrives last', async () => {
    const { sent, body } = await sentBy(() => saveRecipient({ recipient: ann, provider: { id: 3, employeeId: 'new' } }));
    expect(body.providers).toEqual([{ id: 3, employeeId: 'new' }]);
    expect(sent.map(({ request }) => request)).toEqual([`PUT ${PATH}`, `PUT ${PATH}/providers/3`, `GET ${PATH}`]);
    expect(sent[2]?.params).toEqual({ ebillDetails: true, reminderDetails: true });
  });
});

// The state offers ACH to companies and persons alike, so it is the BUSINESS profile alone that
// takes ACH:PERSON off the list.
test('a company’s list for payments leaves its employees out', async () => {
  const methods = async () => {
    const sent = fakeBank({ 'GET /v3/mm/endpoints': [] });
    await fetchExternalRecipients('payments');
    return sent[0]?.params?.transferMethod;
  };
  expect(await methods()).toEqual(['BILL_PAY', 'ACH:COMPANY', 'ACH:PERSON']);
  profileType = 'BUSINESS';
  expect(await methods()).toEqual(['BILL_PAY', 'ACH:COMPANY']);
});

describe('routing numbers', () => {
  // The failures must come before the success: a bank once found stays in the module's map, and no
  // later answer would be asked for. Neither 500 nor 404 is kept, which is why the third bank is
  // still asked, and then only once for two lookups.
  test('a bank is looked up once; only 404 means that there is none', async () => {
    const path = 'GET /v4/rtn/institutions/330000000';
    fakeBank({ [path]: new Refusal(500) });
    await expect(lookupRoutingNumber('330000000')).rejects.toThrow();
    fakeBank({ [path]: new Refusal(404) });
    expect(await lookupRoutingNumber('330000000')).toBeUndefined();
    const sent = fakeBank({ [path]: { fiName: 'Ferry Bank' } });
    expect([await lookupRoutingNumber('330000000'), await lookupRoutingNumber('330000000')]).toEqual([{ fiName: 'Ferry Bank' }, { fiName: 'Ferry Bank' }]);
    expect(sent).toHaveLength(1);
  });

  test('each page of branches is read once', async () => {
    const sent = fakeBank({ 'GET /v4/rtn/institutions/330000000/addresses': { content: [] } });
    // No page and page 0 share the key ending in “:0”, so four calls make two requests. They run
    // one after another because a page is stored only once its answer is there.
    for (const page of [undefined, 0, 1, 1]) await fetchRoutingNumberAddresses('330000000', page);
    expect(sent.map(({ params }) => params?.page)).toEqual([undefined, 1]);
  });
});

describe('the account from which a recipient is paid', () => {
  test('is the preferred one, else the last one on demand, and neither overwrites the other', async () => {
    let stored = { 'EXTERNAL:8': '{"lastUsedAccountId":"INTERNAL:1"}' };
    // The answer is a function, so each read sees what the PUTs before it have merged in.
    fakeBank({ [`GET ${PREFERENCES}`]: () => stored, [`PUT ${PREFERENCES}`]: (body: typeof stored) => (stored = { ...stored, ...body }) });
    // Only a last used account is stored, so it shows up just for the caller who asks for it with
    // true.
    expect([await getPreferredAccountId('EXTERNAL:8'), await getPreferredAccountId('EXTERNAL:8', true)]).toEqual([undefined, 'INTERNAL:1']);
    expect(await setPreferredAccountId('EXTERNAL:8', 'INTERNAL:2')).toBe('INTERNAL:2');
    await setLastUsedAccountId('EXTERNAL:8', 'INTERNAL:3');
    expect(await getPreferredAccountId('EXTERNAL:8', true)).toBe('INTERNAL:2');
    await setPreferredAccountId('EXTERNAL:8', '');
    expect(await getPreferredAccountId('EXTERNAL:8', true)).toBe('INTERNAL:3');
  });

  test('is the one chosen on another device meanwhile, unless the payer has chosen, too', async () => {
    let stored: Record<string, string> = {};
    fakeBank({ [`GET ${PREFERENCES}`]: () => stored, [`PUT ${PREFERENCES}`]: (body: typeof stored) => (stored = { ...stored, ...body }) });
    // Both writes start together and go into the same record of the recipient, as after a real
    // payment, and neither field may get lost. The last argument is the account to compare the
    // choice with.
    const pay = (accountId: string) =>
      Promise.all([setLastUsedAccountId('EXTERNAL:8', accountId), keepPayingAccountId('EXTERNAL:8', accountId, 'INTERNAL:1')]);
    await pay('INTERNAL:1');
    // Assigned past the service, like a change from another device. Paying from INTERNAL:1 again
    // is no new choice, so INTERNAL:2 stays; paying from INTERNAL:3 is one and replaces it.
    stored = { 'EXTERNAL:8': '{"preferredAccountId":"INTERNAL:2"}' };
    await pay('INTERNAL:1');
    expect(JSON.parse(stored['EXTERNAL:8']!)).toEqual({ preferredAccountId: 'INTERNAL:2', lastUsedAccountId: 'INTERNAL:1' });
    await pay('INTERNAL:3');
    expect(await getPreferredAccountId('EXTERNAL:8')).toBe('INTERNAL:3');
  });

  // There is no answer for the GET, so the read fails. The call then resolves with undefined and
  // sends no PUT, which could have wiped out what is stored.
  test('is not written over one that could not be read, and never stops a payment', async () => {
    const sent = fakeBank({ [`PUT ${PREFERENCES}`]: {} });
    expect(await setPreferredAccountId('EXTERNAL:8', 'INTERNAL:2')).toBeUndefined();
    expect(sent.map(({ request }) => request)).toEqual([`GET ${PREFERENCES}`]);
  });

  test('is offered with its ways of paying, the faster one of a payee apart', async () => {
    // Of two BILL_PAY options the first, 1, is the usual way and the last, 2, the faster one. The
    // single ACH option further down leaves the faster one undefined.
    const option = { source: { id: 'INTERNAL:1', type: 'ACCOUNT' }, providerOptions: [{ id: 1, transferMethod: 'BILL_PAY' }, { id: 2, transferMethod: 'BILL_PAY' }] };
    const sent = fakeBank({
      'GET /v3/mm/transfers/source-options/EXTERNAL:7': [option],
      'GET /v3/mm/transfers/source-options': [{ ...option, providerOptions: [{ id: 3, transferMethod: 'ACH' }] }],
    });
    const [toPayee] = await fetchSourceOptions({ id: 'EXTERNAL:7', transferMethod: 'BILL_PAY' });
    // Without an id the accounts are asked for by query, with the provider name “a” that the state
    // holds for ACH. FEDWIRE has no properties there and is rejected before a request is made.
    const [toAnybody] = await fetchSourceOptions({ destinationType: 'PERSON', transferMethod: 'ACH' });
    expect([toPayee, toAnybody].map((one) => [one?.id, one?.providerOption?.id, one?.expeditedOption?.id])).toEqual([
      ['INTERNAL:1', 1, 2],
      ['INTERNAL:1', 3, undefined],
    ]);
    expect(sent[1]?.params).toEqual({ destinationType: 'PERSON', profileType: 'CONSUMER', providerName: 'a' });
    await expect(fetchSourceOptions({ transferMethod: 'FEDWIRE' })).rejects.toThrow('No properties found for transfer method FEDWIRE');
  });
});
