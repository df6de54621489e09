/*
 * Checks what the answer builders put into `items`, and when the two predicates say yes, on small
 * challenges made by the helpers at the top. The first table runs the builders, the second pairs a
 * challenge with both expected booleans.
 */
import { describe, expect, it } from 'vitest';
import { buildActionAnswer, buildCodeAnswer, buildItemAnswer, hasAbortAction, hasCancelConfirmHint } from './challenge-answers';
import type { AuthChallenge, ChallengeItem } from './challenge-records';

/**
 * `as const` keeps the literal type; as a plain `string`, 'CHOICE' would not fit
 * `ChallengeFieldType`.
 */
const field = { type: 'CHOICE' } as const;
const phone: ChallengeItem = { id: 2, type: 'SMS', value: '•••0133', data: { route: 7 }, field };
const code: ChallengeItem = { id: 10, type: 'TOKEN', field };
const act = (value: string): ChallengeItem => ({ type: 'ACTION', value, field });
const challenge = (type: AuthChallenge['type'], ...items: ChallengeItem[]): AuthChallenge => ({
  type,
  items,
  message: { type: 'INFO', text: 'Sent.' },
});

const mfa = challenge('MFA', phone, code, act('resend'));

describe('what the bank gets', () => {
  // The phone without `field` but with its value: a code answer and a resend echo it like this,
  // whereas a chosen item loses its value and carries a response.
  const sentTo = { id: 2, type: 'SMS', value: '•••0133', data: { route: 7 } };

  it.each<[string, AuthChallenge, object[]]>([
    ['a chosen item', buildItemAnswer(mfa, phone, '•••0133'), [{ id: 2, type: 'SMS', data: { route: 7 }, response: '•••0133' }]],
    ['nothing chosen', buildItemAnswer(mfa, undefined, 'x'), []],
    ['a code, and where it went', buildCodeAnswer('123456', mfa, phone), [sentTo, { id: 10, type: 'TOKEN', response: '123456' }]],
    ['a code that nobody asked for', buildCodeAnswer('123456', challenge('MFA', phone), phone), []],
    [
      'the wish for another code',
      buildActionAnswer(mfa, 'resend'),
      [sentTo, { id: 10, type: 'TOKEN' }, { type: 'ACTION', response: 'resend' }],
    ],
    ['an action that is not offered', buildActionAnswer(mfa, 'restart'), []],
    ['one of two actions', buildActionAnswer(challenge('MFA_ENROLL_ANOTHER', act('true'), act('false')), 'false'), [{ type: 'ACTION', response: 'false' }]],
  ])('%s', (_, answer, items) => {
    // Only `items` is compared, and `toEqual` overlooks keys that are undefined.
    expect(answer.items).toEqual(items);
  });
});

const hint: ChallengeItem = { type: 'HINT', value: 'cancel-confirm' };

// The word alone is not enough: the hint counts for nothing on MFA_ENROLL_CODE, nor does the abort
// action on MFA_ENROLL_ANOTHER.
it.each<[AuthChallenge, boolean, boolean]>([
  [challenge('MFA_ENROLL_CODE', act('abort')), true, false],
  [challenge('MFA_ENROLL_CODE', act('restart'), hint), false, false],
  [challenge('MFA_ENROLL_ANOTHER', act('abort')), false, false],
  [challenge('SELECT_MFA', hint), false, true],
])('%j can be skipped: %s, and cancelling asks: %s', (asked, skips, asks) => {
  expect([hasAbortAction(asked), hasCancelConfirmHint(asked)]).toEqual([skips, asks]);
});
