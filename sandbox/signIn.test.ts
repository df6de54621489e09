// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { ChallengeEnvelope, ChallengeItem } from '../webview/api/challenge-records';
import type { Bank } from './bank';
import { startSandbox, visitBank } from './testClient';

let bank: Bank;
beforeAll(async () => {
  bank = await startSandbox();
});
afterAll(() => bank.close());

const CHALLENGE = '/v3/auth/challenge';

/** Answers each challenge of a sign-in; an answer names the item's type, its place among those, and the response. */
async function signIn(userName: string, answers: Partial<ChallengeItem>[][], query = '') {
  const visitor = await visitBank(bank.url);
  let { body } = (await visitor.get(CHALLENGE + query)) as { body: ChallengeEnvelope };
  // Holds the type of the first challenge and then one entry for each round posted, so it ends one
  // longer than the number of rounds. The last entry is undefined once the bank asks nothing more.
  const seen = [body.challenge?.type];
  const first = [
    { type: 'USER_NAME', response: userName },
    { type: 'PASSWORD', response: 'demo' },
  ];
  for (const items of [first, ...answers]) {
    // The type comes from the latest answer, so a case with more rounds than the bank asks for
    // throws here, where no challenge is left to take it from.
    const { type } = body.challenge!;
    // The whole body is replaced because the next round must bring the newest token.
    ({ body } = await visitor.post(CHALLENGE, { challenge: { type, items }, token: body.token }));
    seen.push(body.challenge?.type);
  }
  return { visitor, body, seen };
}

const act = (response: string) => [{ type: 'ACTION', response } as const];
const code = [{ type: 'TOKEN', response: '123456' } as const];

// A row holds a user name, the rounds after the password, and the challenge types expected in
// between. For 'code', the password brings SELECT_MFA, the choice of SMS brings MFA, the resend
// brings MFA again, and the code ends it.
test.each<[string, Partial<ChallengeItem>[][], string[]]>([
  ['customer', [], []],
  ['code', [[{ id: 2, type: 'SMS' }], act('resend'), code], ['SELECT_MFA', 'MFA', 'MFA']],
  [
    'questions',
    [[{ type: 'SECRET_QUESTION', response: 'wrong' }], [{ type: 'SECRET_QUESTION', response: 'Rex' }], [{ type: 'SECRET_QUESTION', response: 'Bath' }]],
    ['SECRET_QUESTION', 'SECRET_QUESTION', 'SECRET_QUESTION'],
  ],
  ['enrol', [act('abort')], ['MFA_ENROLL']],
  [
    'enrol',
    [
      [{ type: 'OTP', response: 'email' }],
      act('restart'),
      [{ type: 'OTP', response: 'sms' }],
      [{ id: 0, type: 'NEW_SMS', response: '617-555-0110' }],
      code,
      act('false'),
      [],
      [{ id: 1, type: 'NEW_QUESTION', value: 'Q1' }, { id: 2, type: 'NEW_QUESTION', value: 'Q2' }],
    ],
    ['MFA_ENROLL', 'MFA_ENROLL_EMAIL', 'MFA_ENROLL', 'MFA_ENROLL_SMS', 'MFA_ENROLL_CODE', 'MFA_ENROLL_ANOTHER', 'MFA_ENROLL_COMPLETE', 'MFA_ENROLL_QUESTION'],
  ],
])('%s signs in by answering %j', async (userName, answers, steps) => {
  const { visitor, body, seen } = await signIn(userName, answers);
  expect(seen).toEqual(['USER_NAME_PASSWORD', ...steps, undefined]);
  expect(body.isAuthenticated).toBe(true);
  // Asks again with the visitor's cookie, as isAuthenticated alone would not show that the session
  // knows the customer.
  expect((await visitor.get('/v3/auth/session')).body.profiles[0].loginId).toBe(userName);
});

test('an answer with an earlier token is refused; a cancel may bring the first one', async () => {
  const visitor = await visitBank(bank.url);
  const { challenge, token } = (await visitor.get(CHALLENGE)).body;
  const answer = { challenge: { ...challenge, items: [] }, token };
  expect((await visitor.post(CHALLENGE, answer)).body.challenge.message.type).toBe('ERROR');
  // The first post failed for want of a name and password, but it used up the token, so the very
  // same answer now gets 400.
  expect((await visitor.post(CHALLENGE, answer)).status).toBe(400);
  // A newer token has been handed out since, yet a cancel still takes this one, and takes it once.
  expect((await visitor.post(`${CHALLENGE}/cancel`, { token })).status).toBe(200);
  expect((await visitor.post(`${CHALLENGE}/cancel`, { token })).status).toBe(400);
});

test('a partner learns who the customer is, and no session begins', async () => {
  // The mode goes with the first GET alone; the posts that follow do not repeat it.
  const { visitor, body } = await signIn('customer', [], '?mode=vozidadi');
  expect(body).toMatchObject({ isAuthenticated: true, hostId: expect.any(String) });
  expect((await visitor.get('/v3/auth/session')).status).toBe(401);
});
