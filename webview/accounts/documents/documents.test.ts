/*
 * Checks the rules behind the document pages without rendering anything: which tab or enrolment
 * comes first, how addresses are built, what delivery choices and terms follow from a preference,
 * and how an enrolment is put together and its result sorted. Most cases are tables in which each
 * row is one situation with its expected answer.
 */
import { expect, test } from 'vitest';
import type { Account, DeliveryPreference } from '@/api/accounts';
import type { EdocAccountPreference } from '@/api/edocs';
import { getFirstEnrollment } from './AccountDocuments';
import { getDocumentsEnrollmentPath, getDocumentsPath, getDocumentTabFromPath } from './documentTypes';
import { buildEnrollment, getChosenAtFirst, getEligibleAccounts, sortOutcome } from './enrollment/enrollment';
import { canChangeDelivery, getDeliveryChangeDisclosures, getDeliveryOptions } from './manage/deliveryOptions';

/**
 * By default every delivery is on offer; cases about limited offers pass their own list.
 */
const account = (
  userAccountId: number,
  preference: DeliveryPreference,
  availablePreferences: DeliveryPreference[] = ['ELECTRONIC', 'PAPER', 'BOTH'],
): EdocAccountPreference => ({ userAccountId, preference, availablePreferences, hidden: false });

// A type named in the path wins even if it isn't allowed, as in the first row, where statements
// are `false`. Only a path without a type falls back on the two flags: statements first, then
// notices, and tax documents when neither is allowed.
test.each([
  ['/accounts/documents/enrollment/estatements', false, true, 'STATEMENT'],
  ['/accounts/12/documents/notices', true, true, 'NOTICE'],
  ['/accounts/documents/manage/tax', true, true, 'TAX'],
  ['/accounts/documents', true, true, 'STATEMENT'],
  ['/accounts/documents', false, true, 'NOTICE'],
  ['/accounts/documents', false, false, 'TAX'],
])('%s with statements %s and notices %s begins with %s', (path, statements, notices, type) => {
  expect(getDocumentTabFromPath(path, statements, notices).desiredTab).toBe(type);
});

// Account 12 appears in the address for statements but is dropped from the one for tax documents.
test('each type has its addresses, and taxes belong to no account', () => {
  expect([
    getDocumentsPath('NOTICE'),
    getDocumentsPath('STATEMENT', true),
    getDocumentsEnrollmentPath('STATEMENT', 12),
    getDocumentsEnrollmentPath('TAX', 12),
  ]).toEqual([
    '/accounts/documents/notices',
    '/accounts/documents/manage/estatements',
    '/accounts/12/documents/enrollment/estatements',
    '/accounts/documents/enrollment/tax',
  ]);
});

// In the second row statements are already settled by `goPaperless`, so notices come first. In the
// third, statements are allowed but can't be enrolled in, which rules out starting with an
// enrolment at all. The empty row passes that first check, yet has nothing to enrol in.
test.each<[string, NonNullable<Account['capabilities']>, string | undefined]>([
  ['can enrol in all', { allowEstatements: true, allowNotices: true, enrollInEstatements: true, enrollInNotices: true }, 'estatements'],
  ['gets neither yet, but both on paper', { allowNotices: true, enrollInNotices: true, enrollInEstatements: true, goPaperless: true }, 'notices'],
  ['has statements to see', { allowEstatements: true, allowNotices: true, enrollInNotices: true, viewEstatements: true }, undefined],
  ['can do nothing', {}, undefined],
])('an account that %s begins with the right page', (_name, capabilities, route) => {
  expect(getFirstEnrollment({ capabilities } as Account)).toBe(route);
});

// The present preference stays among the options even when the list lacks it: `PAPER` with
// `ELECTRONIC` and `BOTH` on offer gives all three. The result keeps one fixed order whatever the
// order of the list, and a change is possible only with more than one option.
test.each<[string, DeliveryPreference, DeliveryPreference[] | undefined, DeliveryPreference[], canChange: boolean]>([
  ['all, in their order', 'BOTH', ['BOTH', 'PAPER', 'ELECTRONIC'], ['ELECTRONIC', 'PAPER', 'BOTH'], true],
  ['the present one although it is no longer offered', 'PAPER', ['ELECTRONIC', 'BOTH'], ['ELECTRONIC', 'PAPER', 'BOTH'], true],
  ['nothing else', 'ELECTRONIC', ['ELECTRONIC'], ['ELECTRONIC'], false],
  ['nothing else, without a list', 'PAPER', undefined, ['PAPER'], false],
])('the delivery offers %s', (_name, preference, availablePreferences, options, canChange) => {
  expect(getDeliveryOptions({ preference, availablePreferences })).toEqual(options);
  expect(canChangeDelivery('STATEMENT', { preference, availablePreferences })).toBe(canChange);
});

// Only `BOTH` to `ELECTRONIC` counts as going paperless, as it gives up paper that came beside the
// electronic copy. Leaving `ELECTRONIC` for `BOTH` counts as going back to paper, while `PAPER` to
// `BOTH` asks for neither.
test.each<[DeliveryPreference, DeliveryPreference, paperless: boolean, backToPaper: boolean]>([
  ['BOTH', 'ELECTRONIC', true, false],
  ['BOTH', 'PAPER', false, true],
  ['ELECTRONIC', 'PAPER', false, true],
  ['ELECTRONIC', 'BOTH', false, true],
  ['PAPER', 'ELECTRONIC', false, false],
  ['PAPER', 'BOTH', false, false],
])('from %s to %s asks for the right terms, wherever the account stands', (before, after, isGoingPaperless, isGoingBackToPaper) => {
  // Accounts 1 and 3 don't change. Account 2 stands first in the new list and last in the old one,
  // so comparing by position would pair the wrong accounts and fail.
  const others = [account(1, 'PAPER'), account(3, 'ELECTRONIC')];
  expect(getDeliveryChangeDisclosures([account(2, after), ...others], [...others, account(2, before)])).toEqual({
    isGoingPaperless,
    isGoingBackToPaper,
  });
});

test('an enrolment holds only accounts on offer, and gives up paper only when that was asked for', () => {
  const group = {
    electronicDocumentType: 'STATEMENT',
    accounts: [account(1, 'PAPER'), account(2, 'PAPER', ['ELECTRONIC']), account(3, 'PAPER', []), account(4, 'BOTH')],
  };
  // Account 3 has nothing on offer and account 4 already gets both, which leaves 1 and 2.
  const onPaper = getEligibleAccounts('estatements', group);
  expect(onPaper.map(({ userAccountId }) => userAccountId)).toEqual([1, 2]);
  // An account that isn't eligible is not preselected, even if its page led here.
  expect(getChosenAtFirst(onPaper, 4, false)).toEqual([]);
  expect(getChosenAtFirst(onPaper, 2, false)).toEqual([2]);
  expect(getChosenAtFirst(onPaper, undefined, true)).toEqual([1, 2]);
  // The id `'1'` is found although it is a string, and 4 is dropped. Account 1 keeps its paper
  // through `BOTH`; account 2 becomes `ELECTRONIC` because that is its only offer.
  expect(buildEnrollment('estatements', onPaper, ['1', 2, 4], undefined).accounts).toEqual([
    { userAccountId: 1, preference: 'BOTH', hidden: false },
    { userAccountId: 2, preference: 'ELECTRONIC', hidden: false },
  ]);

  // The same group seen by the other route: now only account 4 qualifies, and it is chosen without
  // being named or flagged.
  const withBoth = getEligibleAccounts('go-paperless', group);
  expect(getChosenAtFirst(withBoth, undefined, false)).toEqual([4]);
  expect(buildEnrollment('go-paperless', withBoth, [4], 'x')).toMatchObject({
    electronicDocumentType: 'STATEMENT',
    accounts: [{ userAccountId: 4, preference: 'ELECTRONIC' }],
    code: 'x',
  });
});

// Account 2 is recognised by `id` instead of `userAccountId` and is still on paper; account 3
// comes back without a preference. Both count as failed. Account 9 was never eligible, so it
// appears in neither list.
test('an account that the bank left as it was counts as failed', () => {
  const eligible = [account(1, 'PAPER'), account(2, 'PAPER'), account(3, 'PAPER')];
  const outcome = [
    { userAccountId: 1, statementPreference: 'BOTH' },
    { id: 2, statementPreference: 'PAPER' },
    { userAccountId: 3 },
    { userAccountId: 9, statementPreference: 'BOTH' },
  ];
  expect(sortOutcome('estatements', eligible, outcome)).toEqual({ updated: [outcome[0]], failed: [outcome[1], outcome[2]] });
});
