/*
 * Checks the model's rules for amounts, enumeration values and recipients against small server
 * records. `recipient` sends a partial record through `normalizeRecipient`, so that the rules get
 * the derived `provider`, `scheduleTypes` and `group` they rely on. Rights come from a state that
 * is built from the `permissions` variable, which some tests empty midway to see a rule turn
 * false.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { Recipient, RecipientGroup, ServerRecipient } from '@/api/money-movement';
import { givenState } from '@/core/givenState.testSupport';
import { amountFromPercent, percentOf } from './amounts';
import { matchEnumValue, TransferMethod } from './enumerations';
import {
  canActivateEbill,
  canEditProvider,
  canEnableAutoPay,
  getAchSecCode,
  getDeleteRecipientConfirmText,
  getRecipientGroup,
  getScheduleTypes,
  getTransferType,
  groupRecipients,
  isEbillTrialAvailable,
  normalizeRecipient,
  requiresBillerAccountNumber,
  requiresSixFactorEntry,
  toEndpointRequest,
  withRecipientGroup,
} from './recipient';

/**
 * Shared by the tests and the state below. Tests overwrite it, so it is filled again before each
 * one.
 */
let permissions: string[];

beforeEach(() => {
  permissions = ['ebills.create', 'ebills.update', 'recipients.update'];
  // Handed over as a function, so that a later `permissions = []` can show in the state that the
  // rules read.
  givenState(() => ({
    user: {
      activeProfile: {
        calculatedPermissions: Object.fromEntries(
          permissions.map((name) => {
            const [area, operation] = name.split('.');
            // Both e-bill permissions produce the key "money-movement.ebills", and the later one
            // replaces the earlier. CREATE and UPDATE are therefore added every time, or
            // 'ebills.update' would wipe out 'ebills.create'.
            return [`money-movement.${area}`, { access: [operation!.toUpperCase(), 'CREATE', 'UPDATE'] }];
          }),
        ),
      },
    },
  }));
});

/**
 * A company with an external id unless `fields` says otherwise, so each test names only what
 * matters to it.
 */
const server = (fields: Partial<ServerRecipient>): ServerRecipient => ({ id: 'EXTERNAL:1', type: 'COMPANY', name: 'Northern Grid', ...fields });
const recipient = (fields: Partial<ServerRecipient>, groups?: RecipientGroup[]): Recipient => normalizeRecipient(server(fields), groups);

describe('amounts', () => {
  // The first row is the rounding case: 10 * 5555 / 100 is 555.5 cents, which rounds to 556. In
  // the third, 33 * 10 / 100 is 3.3 cents and becomes 3.
  test.each([
    [10, 55.55, 5.56],
    [25, 200, 50],
    [33, 0.1, 0.03],
    [7, 115, 8.05],
  ])('%d percent of %d is %d', (percent, total, amount) => expect(amountFromPercent(percent, total)).toBe(amount));

  test('parts are in whole percent', () => expect([percentOf(25, 100), percentOf(1, 3)]).toEqual([25, 33]));
});

test('a server’s value is known or none', () => {
  // The empty text is refused although the enumeration contains it, because a falsy value is
  // turned away before the search.
  expect([matchEnumValue('INTL_WIRE', TransferMethod), matchEnumValue('', { A: '' })]).toEqual(['INTL_WIRE', undefined]);
});

// Autopay takes the place of the e-bill tag, even with an active e-bill. NOT_AVAILABLE gives no
// tag at all, while a status the model doesn't know is tagged as not available.
test.each([
  [{ autoPayEnabled: true, eBillActivationStatus: 'ACTIVE', inRecurringTransfer: true }, ['AUTOPAY', 'RECURRING']],
  [{ eBillActivationStatus: 'CAPABLE', inRecurringTransfer: true }, ['EBILL_CAPABLE', 'RECURRING']],
  [{ eBillActivationStatus: 'NOT_AVAILABLE' }, []],
  [{ eBillActivationStatus: 'BRAND_NEW' }, ['EBILL_NOT_AVAILABLE']],
])('%o is tagged %o', (fields, tags) => expect(getScheduleTypes(fields)).toEqual(tags));

// For ACH the kind of recipient decides, and of the two wire methods only FEDWIRE counts as a
// wire.
test.each([
  ['BILL_PAY', 'COMPANY', 'payment'],
  ['ACH', 'PERSON', 'payment'],
  ['ACH', 'ACCOUNT', 'transfer'],
  ['FEDWIRE', 'COMPANY', 'wire'],
  ['INTL_WIRE', 'COMPANY', 'transfer'],
  [undefined, 'ACCOUNT', 'transfer'],
])('%s to %s is a %s, for a recipient and for its transfer', (transferMethod, type, expected) => {
  expect(getTransferType(recipient({ type, providers: [{ transferMethod }] }))).toBe(expected);
  // In the row without a method the key is present but empty, so the record is read as a recipient
  // and still ends as a transfer.
  expect(getTransferType({ method: transferMethod, destination: { type } })).toBe(expected);
});

test.each([
  ['ACCOUNT', false, 'a2a'],
  ['COMPANY', true, 'ccd'],
  ['COMPANY', false, 'cie'],
  ['PERSON', true, 'ppd'],
  ['PERSON', false, 'web'],
])('ACH to %s, for a business: %s, has the code %s', (type, isBusiness, code) => {
  expect(getAchSecCode(type, isBusiness)).toBe(code);
  // ALL is a valid endpoint type but has no code of its own, whoever sends the money.
  expect(() => getAchSecCode('ALL', isBusiness)).toThrow('Unknown type.');
});

describe('groups', () => {
  const household: RecipientGroup = { id: 7, name: 'Household' };

  // A group id matches as text too. Group 8 isn't in the list, so the type takes over, and
  // accounts go by what stands before the colon of their id; without a colon that part is empty.
  test.each([
    [{ groupId: 7 }, 7],
    [{ groupId: '7' as unknown as number }, 7],
    [{ groupId: 8 }, 'COMPANY'],
    [{ type: 'ACCOUNT', id: 'INTERNAL:1' }, 'INTERNAL-ACCOUNT'],
    [{ type: 'ACCOUNT', id: 'EXTERNAL:1' }, 'EXTERNAL-ACCOUNT'],
    [{ type: 'ACCOUNT', id: '1' }, '-ACCOUNT'],
  ])('%o stands in the group %s', (fields, id) => expect(getRecipientGroup(server(fields), [household]).id).toBe(id));

  test('a recipient finds its group once the groups can be read, and leaves one that is deleted', () => {
    // No groups are passed yet, so the recipient starts in the default group of its type but keeps
    // `groupId` 7 for the later search.
    const early = recipient({ groupId: 7 });
    const found = withRecipientGroup(early, [household]);
    expect([early.group.isDefault, found.group, withRecipientGroup(found, []).group.id]).toEqual([true, household, 'COMPANY']);
  });

  test('visible groups come first, then names count without their capitals', () => {
    // Group 1 has no `hidden` at all and must count as visible. The name "a2" would come before
    // "b", so its last place shows that hidden outranks the name.
    const groups = [{ id: 1, name: 'b' }, { id: 2, name: 'A', hidden: false }, { id: 3, name: 'a2', hidden: true }];
    const grouped = groupRecipients([3, 1, 2, 1].map((groupId) => recipient({ groupId }, groups)));
    expect(grouped.map(({ name, recipients, collapsed }) => [name, recipients.length, collapsed])).toEqual([
      ['A', 1, false],
      ['b', 2, false],
      ['a2', 1, true],
    ]);
  });
});

test('the application’s own fields stay out of what is sent', () => {
  // Two providers go in and one comes out, since the request is rebuilt from `provider`, the first
  // of them.
  const draft = { ...recipient({ providers: [{ id: 1 }, { id: 2 }] }), newGroupName: 'x', groupId: 7 };
  const sent = toEndpointRequest(draft);
  expect(sent).toMatchObject({ providers: [{ id: 1 }], groupId: 7, name: 'Northern Grid' });
  expect(Object.keys(sent)).not.toEqual(expect.arrayContaining(['group']));
  expect(sent).not.toHaveProperty('provider');
  expect(sent).not.toHaveProperty('newGroupName');
});

// The first row meets every condition, and each of the others breaks one: a locked method, a
// status that isn't active, or editing not allowed.
test.each([
  ['ACTIVE', 'BILL_PAY', true, true],
  ['ACTIVE', 'ACH', true, false],
  ['PENDING', 'BILL_PAY', true, false],
  ['ACTIVE', 'BILL_PAY', false, false],
])('a provider that is %s by %s, editable: %s, can be edited: %s', (status, transferMethod, editAllowed, expected) => {
  const payee = recipient({ providers: [{ status, transferMethod, editAllowed }] });
  expect(canEditProvider(payee)).toBe(expected);
  // The same payee is asked again without permissions, which matters for the first row, the one
  // that was true before.
  permissions = [];
  expect(canEditProvider(payee)).toBe(false);
});

test('e-bill tools read flags that are texts, and each needs its permission', () => {
  // `unknown` lets a real boolean in, to show that only the text 'true' makes a payee eligible.
  const payee = (autoPayEligible: unknown, eBillActivationStatus: string) =>
    recipient({
      eBillActivationStatus,
      providers: [
        {
          ebillAccountDetails: { autoPayEligible: autoPayEligible as string },
          attributes: [{ name: 'ebillTrialPeriodStarted', value: 'true' }],
        },
      ],
    });
  expect([payee('true', 'ACTIVE'), payee(true, 'ACTIVE'), payee('true', 'CAPABLE')].map(canEnableAutoPay)).toEqual([true, false, false]);
  // Activation is open to the statuses that autopay refuses: an e-bill that is active already
  // can't be activated again.
  expect(['ACTIVE', 'CAPABLE', 'REJECTED'].map((status) => canActivateEbill(payee('true', status)))).toEqual([false, true, true]);
  expect(isEbillTrialAvailable(payee('true', 'ACTIVE'))).toBe(true);
  permissions = [];
  expect([canEnableAutoPay, isEbillTrialAvailable].map((rule) => rule(payee('true', 'ACTIVE')))).toEqual([false, false]);
  expect(canActivateEbill(payee('true', 'CAPABLE'))).toBe(false);
});

// A search result or an address on file identifies the company, which asks for an account number
// and spares the entry by hand. `sixFactorRequired` demands that entry all the same, so the last
// row needs both.
test.each([
  [{}, false, true],
  [{ addressOnFile: true }, true, false],
  [{ searchResult: { name: 'x' } }, true, false],
  [{ searchResult: { name: 'x' }, sixFactorRequired: true }, true, true],
])('a company with %o needs an account number: %s, entry by hand: %s', (provider, needsNumber, byHand) => {
  const payee = recipient({ providers: [provider] });
  expect([requiresBillerAccountNumber(payee), requiresSixFactorEntry(payee)]).toEqual([needsNumber, byHand]);
  // The bank's setting asks for the number in every row, even for the company that nothing
  // identifies.
  expect(requiresBillerAccountNumber(payee, { endpointAccountNumberRequired: true })).toBe(true);
});

test('before a payee is deleted, one reads what ends with it', () => {
  // An active e-bill or autopay puts its own sentence first; the status of the provider chooses
  // the closing one.
  const text = (fields: Partial<ServerRecipient>, status: string) => getDeleteRecipientConfirmText(recipient({ ...fields, providers: [{ status }] }));
  expect(text({ eBillActivationStatus: 'ACTIVE' }, 'ACTIVE')).toMatch(/ebill recipient\S+\.active$/);
  expect(text({ autoPayEnabled: true }, 'PENDING')).toMatch(/autopay recipient\S+\.inactive$/);
});
