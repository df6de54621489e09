/*
 * Checks the text and link chosen for six sets of capabilities, from none at all to seeing one
 * kind of document while enrolling in the other.
 */
import { expect, it } from 'vitest';
import type { Account, AccountCapabilities } from '@/api/accounts';
import { edocsButtonChoice } from './edocsButtonChoice';

const documents = '/accounts/7/documents';

it.each<[string, AccountCapabilities, string | undefined, string?]>([
  ['nothing allowed', {}, undefined],
  ['statements to see', { viewEstatements: true }, 'estatements.view', documents],
  ['statements to enrol in', { enrollInEstatements: true }, 'estatements.enroll', `${documents}/enrollment/estatements`],
  ['notices to enrol in', { allowNotices: true, enrollInNotices: true }, 'edocs.enroll', `${documents}/enrollment/notices`],
  ['all to see', { allowNotices: true, viewNotices: true, viewEstatements: true }, 'edocs.view', documents],
  [
    'notices to see, statements to enrol in',
    { allowNotices: true, viewNotices: true, allowEstatements: true, enrollInEstatements: true },
    'edocs.enroll-and-view',
    documents,
  ],
])('%s', (_what, capabilities, text, to) => {
  const choice = edocsButtonChoice({ id: 7, capabilities } as Account);
  // The first row has no text, so undefined itself is expected, not an object. In the others
  // 'edocs.view' becomes 'accounts.details.edocs.view'.
  expect(choice).toEqual(text && { text: `accounts.details.${text}`, to });
});
