/*
 * Checks the rules behind the user wizard without rendering it: which steps a user gets, how
 * rights and limits follow from one another, and what the information form accepts and writes
 * back. Most records start as server-shaped data, go through the program's own converters, and are
 * then handed to the functions under test.
 */
import { expect, test } from 'vitest';
import type { ServerSubUser } from '@/api/user-management';
import { useBank } from '../../../sandbox/useBank';
import { DEFAULT_LIMIT, toSubUserAccountAccess } from '../users/accountRights';
import { limitWarning } from '../users/limitWarning';
import { fetchNewSubUserTemplate, toSubUser } from '../users/userRequests';
import { accountAccessSchema, changeAccountAccess, startCustomAccess } from './accountAccess';
import { isForeign, userInformationSchema, userInformationValues, withInformation } from './userInformation';
import { buildUserWizardState, goToStep, placeAccessSteps, withRights, type UserWizardOptions } from './wizardState';

// The rules read the bank's settings and texts.
useBank('business', { profile: 1 });

const options: UserWizardOptions = {
  userApprovalsAllowed: false,
  userInformationChangeAllowed: true,
  fullyEntitledUserAllowed: true,
  fullyEntitledAccountAllowed: true,
  workPhoneRequired: false,
  physicalAddressRequired: true,
};

/**
 * The given fields come last and may replace the defaults, as an id of undefined does for a user
 * who waits to be created.
 */
const user = (fields: ServerSubUser = {}) => toSubUser({ id: 1, firstName: 'Ann', lastName: 'Lee', ...fields });
const start = (fields: ServerSubUser, more: Partial<UserWizardOptions> = {}) =>
  buildUserWizardState({ user: user(fields), options: { ...options, ...more }, activeApprovalSettings: [] });

// The third case turns off the information and entitlement steps and adds the approvals step. Its
// user has every right, but since that choice is not offered, the access steps appear as they do
// for chosen rights.
test.each<[string, ServerSubUser, Partial<UserWizardOptions>, string[]]>([
  ['every right', { fullyEntitled: true }, {}, ['user-information', 'entitlement']],
  ['chosen rights', {}, {}, ['user-information', 'entitlement', 'account-access', 'banking-services']],
  [
    'every right, where only chosen ones are offered',
    { fullyEntitled: true },
    { fullyEntitledUserAllowed: false, userInformationChangeAllowed: false, userApprovalsAllowed: true },
    ['account-access', 'banking-services', 'user-approvals'],
  ],
])('the steps for a user with %s', (_name, fields, more, steps) => {
  expect(start(fields, more).steps).toEqual(steps);
});

test('going back drops a choice that was not submitted, with the steps it brought', () => {
  const state = { ...start({ fullyEntitled: true }), activeStepId: 'entitlement' as const };
  // Only the steps change, from two to four. The record in the state still has every right, which
  // fits the two steps expected after going back.
  const changed = { ...state, steps: placeAccessSteps(state.steps, 'entitlement', false) };
  expect(changed.steps).toHaveLength(4);
  expect(goToStep(changed, 'user-information').steps).toEqual(state.steps);
});

test('whoever is restricted in one place no longer has every right, and nobody else', () => {
  const accountGroups = [{ name: 'Company', accounts: [{ id: 1, access: ['READ'] }] }];
  const [full, same] = [user({ fullyEntitled: true, accountGroups }), user({ fullyEntitled: true, accountGroups })];
  // The same groups, built in a second call, take nothing away; the empty list below lacks the one
  // account and so ends the full right.
  expect(withRights(full, { accountGroups: same.accountGroups }).fullyEntitled).toBe(true);
  expect(withRights(full, { accountGroups: [] }).fullyEntitled).toBe(false);
});

test('a limit brings the right to see the account, and the limit for all ways together', async () => {
  const server = { id: 1, access: ['READ'], hasAchAccess: true, hasAllMMAccess: true, achLimit: { amount: 500, count: 10, period: undefined } };
  const account = toSubUserAccountAccess(server);
  // Turning on position 0 means that money can be moved, which in turn switches on the statements
  // and the total at position 1.
  const on = changeAccountAccess(account, 'limits.0.enabled', true);
  expect([on.statementsAndTransactions, ...on.limits.map(({ enabled }) => enabled)]).toEqual([true, true, true]);
  expect(on.limits[0]!.limit).toEqual({ ...DEFAULT_LIMIT, amount: 500, count: 10 });
  const off = changeAccountAccess(on, 'limits.0.enabled', false);
  // Switching off puts the amount of 500 back to the default but keeps the count of 10. With no
  // other way left on, the total goes off as well.
  expect(off.limits.map(({ enabled, limit }) => [enabled, limit])).toEqual([[false, { ...DEFAULT_LIMIT, count: 10 }], [false, DEFAULT_LIMIT]]);
  // A right that the bank's record lacks shows before it is applied.
  const granted = toSubUserAccountAccess({ ...server, access: ['READ', 'ACH'] });
  expect([granted, startCustomAccess(granted)].map((one) => one.statementsAndTransactions)).toEqual([false, true]);
  // This name does not end in enabled, so the value is set alone and no limit is switched.
  const withAmount = (amount: unknown) => changeAccountAccess(on, 'limits.0.limit.amount', amount);
  // Both limits are on, so the amount is checked: null is missing, -1 lies below 0, a billion lies
  // above the maximum, and the maximum itself is allowed.
  const verdicts = [null, -1, 1_000_000_000, 999_999_999.99].map((amount) => accountAccessSchema.isValidSync(withAmount(amount)));
  expect(verdicts).toEqual([false, false, false, true]);
});

// Each case lists the warning for the single way first and the one for the total second. In the
// third, a monthly total of 500 is used up by one day at 500; in the last, 2500 a month covers
// five weeks at 500.
test.each<[string, object, object, string[]]>([
  ['$500 a day, and nothing in all', { periodAmount: 500, amount: 500 }, { periodAmount: 0 }, ['', 'nothingAtAll']],
  ['less in all than one way allows', { periodAmount: 500, amount: 500 }, { periodAmount: 300 }, ['', 'lessThanOthers']],
  ['a month that is over on its first day', { periodAmount: 500, amount: 500 }, { period: 'MONTHLY', periodAmount: 500 }, ['', 'lessThanOthers']],
  ['nothing per payment', { periodAmount: 500, amount: 0 }, { periodAmount: 500 }, ['nothingThisWay', '']],
  ['limits that agree', { period: 'WEEKLY', periodAmount: 500, amount: 500 }, { period: 'MONTHLY', periodAmount: 2500 }, ['', '']],
])('%s: whoever reads the limits is told', (_name, achLimit, allMMLimit, expected) => {
  const server = { id: 1, access: ['READ', 'ACH', 'ALL_MM'], hasAchAccess: true, hasAllMMAccess: true, achLimit, allMMLimit };
  const { limits } = toSubUserAccountAccess(server);
  expect(limits.map((limit) => String(limitWarning(limit, limits) ?? '').split('.').pop())).toEqual(expected);
});

test('a copied user begins with nothing that no step shows', async () => {
  const copied = { ...(await fetchNewSubUserTemplate(2)), fullyEntitled: true, approvalPermissions: ['ACH', 'FEDWIRE'] };
  const activeApprovalSettings = [{ approvalTypeName: 'ACH', displayText: '', required: true }];
  const begin = (fullyEntitledUserAllowed: boolean) =>
    buildUserWizardState({ user: copied, options: { ...options, fullyEntitledUserAllowed }, activeApprovalSettings, copyFromUserId: '2' }).user;
  // Only ACH has an active approval setting, so FEDWIRE is dropped. Where full rights are not on
  // offer, that flag is dropped too.
  expect(begin(true)).toMatchObject({ fullyEntitled: true, approvalPermissions: ['ACH'] });
  expect(begin(false).fullyEntitled).toBe(false);
});

test('a user abroad stays there, and is not asked for a ZIP code', async () => {
  const physicalAddress = { line1: '5 Rue du Port', city: 'Nantes', postalCode: '44', countryCode: 'FR' };
  const abroad = user({ physicalAddress, emailAddresses: [{ value: 'a@example.com' }] });
  const values = userInformationValues(abroad, true);
  const rules = { hasLogin: false, isNew: false, workPhoneRequired: false, taken: new Set<string>() };
  expect(isForeign(physicalAddress)).toBe(true);
  expect(await userInformationSchema({ ...rules, isAbroad: true }).isValid(values)).toBe(true);
  // The same values fail here, so it is the flag alone that spares a foreign address the rules for
  // one at home.
  expect(await userInformationSchema({ ...rules, isAbroad: false }).isValid(values)).toBe(false);
  expect(withInformation(abroad, values).physicalAddress).toMatchObject(physicalAddress);
});

test('the password of a user who waits to be created may stay as it is', async () => {
  const waiting = user({ id: undefined, loginId: 'jonah.w', emailAddresses: [{ value: 'a@example.com' }] });
  const values = userInformationValues(waiting, false);
  const rules = { hasLogin: true, isNew: false, workPhoneRequired: false, isAbroad: false, taken: new Set<string>() };
  expect(await userInformationSchema(rules).isValid(values)).toBe(true);
  // The confirmation is still empty and no longer matches, so a new password can't be saved by
  // typing it once.
  expect(await userInformationSchema(rules).isValid({ ...values, password: 'Joinery#2026' })).toBe(false);
  expect(withInformation(waiting, values)).not.toHaveProperty('password');
});

test('what the bank holds in a form of its own keeps nobody from saving', async () => {
  const [workPhone, mobilePhone] = ['+16175550142', '+44 20 7946 0958'];
  const held = { ...userInformationValues(user({ emailAddresses: [{ value: 'a@example.com' }] }), false), firstName: 'Ann (Joinery)', workPhone, mobilePhone };
  const rules = { hasLogin: false, isNew: false, workPhoneRequired: true, isAbroad: false, taken: new Set<string>() };
  const judge = (values: object, more = {}) => userInformationSchema({ ...rules, ...more }).isValid({ ...held, ...values });
  // Held values pass because they are known; without held the same record is refused. The newly
  // typed home phone is not among them and passes by the phone rule itself.
  expect(await Promise.all([judge({}, { held }), judge({}), judge({ homePhone: '+1 617-555-0143' }, { held })])).toEqual([true, false, true]);
  // Held numbers excuse only themselves: an empty required phone and one with nine digits are both
  // refused.
  expect(await Promise.all(['', '617555014'].map((typed) => judge({ workPhone: typed }, { held })))).toEqual([false, false]);
});
