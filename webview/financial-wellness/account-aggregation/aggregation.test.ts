import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useBank } from '../../../sandbox/useBank';
import {
  pollAggregationChallenge,
  refreshAggregatedAccount,
  submitChallengeAnswers,
  updateAccountCredentials,
  type AggregationChallenge,
} from './aggregationServices';
import { createChallengeSchema, readAnswers } from './challengeForm';

const bank = useBank('customer');
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
});

const ACCOUNTS = 'POST /v3/aggregation/accounts';
const REFRESH = 'POST /v3/aggregation/accounts/refresh';

const questions = [
  { keyId: '1', name: 'login.user', description: '<b>User</b> name' },
  { keyId: '2', name: 'login.password', description: 'Password', password: true },
];
const challenge: AggregationChallenge = {
  marker: 'AUTHENTICATION',
  institutionId: 5,
  institutionName: 'Driftwood',
  institutionUrl: 'https://driftwood.example',
  sessionKey: 's1',
  challengeKeys: questions,
  links: {},
};

test('answers reach their questions though names hold dots, and nothing of the application’s own is sent', async () => {
  const answers = readAnswers(questions, { answer0: 'maya', answer1: ' demo' });
  expect(answers).toEqual({ 'login.user': 'maya', 'login.password': ' demo' });
  const next = await submitChallengeAnswers(challenge, answers);
  expect(bank.requests(ACCOUNTS)[0]?.body).toEqual({
    marker: 'AUTHENTICATION',
    aggregatorBankId: 5,
    sessionKey: 's1',
    challengeKeys: [{ ...questions[0], userInput: 'maya' }, { ...questions[1], userInput: ' demo' }],
  });
  expect(next).toMatchObject({ marker: 'AUTHENTICATION_FAILED', institutionId: 5, institutionName: 'Driftwood' });
  expect(next).not.toHaveProperty('aggregatorBankId');
  await expect(createChallengeSchema(questions).validate({ answer0: '  ', answer1: 'x' })).rejects.toThrow('validation.field');
});

test('a refresh stays one: its answers go where it began', async () => {
  const asked = await refreshAggregatedAccount(16, 1009);
  expect(bank.requests(REFRESH)[0]?.body).toEqual({
    challengeKeys: [],
    userAccounts: [],
    userAccountId: 1009,
    aggregatorBankId: 16,
  });
  const next = await submitChallengeAnswers(asked, { 'login.user': 'maya', 'login.password': 'demo' });
  expect(next).toMatchObject({ marker: 'MFA', isRefresh: true });
  expect([bank.requests(REFRESH).length, bank.requests(ACCOUNTS).length]).toEqual([2, 0]);
});

test.each([
  [undefined, 1000],
  [0, 1000],
  [5, 5000],
])('a wait of %s seconds asks again after %i ms', async (waitTime, expected) => {
  const next = pollAggregationChallenge({ ...challenge, marker: 'WAIT', waitTime });
  await vi.advanceTimersByTimeAsync(expected - 1);
  expect(bank.requests(ACCOUNTS)).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(await next).toMatchObject({ marker: 'SELECT_ACCOUNTS' });
});

test('a poll refreshes the account by its own link, and ends in the error step when it can’t', async () => {
  const links = { refresh: { href: '/v3/aggregation/accounts/1009/password', type: 'PUT' } };
  const refresh = { ...challenge, marker: 'REFRESH_ACCOUNTS', userAccounts: [{ id: 1009, sourceAccountId: 'A', links }] };
  const polls = [pollAggregationChallenge(refresh), pollAggregationChallenge({ ...refresh, userAccounts: [] })];
  await vi.advanceTimersByTimeAsync(1000);
  const [refreshed, failed] = await Promise.all(polls);
  expect(refreshed).toMatchObject({ marker: 'AUTHENTICATION_FAILED', isRefresh: true });
  expect(failed).toMatchObject({ marker: 'ERROR', institutionName: 'Driftwood' });
  expect(bank.requests(REFRESH)).toEqual([]);
});

test('new credentials mend the account, wrong ones don’t', async () => {
  const asked = { ...challenge, userAccountId: 1009 };
  expect(await updateAccountCredentials(asked, { 'login.password': 'wrong' })).toEqual({ marker: 'AUTHENTICATION_FAILED' });
  expect(await updateAccountCredentials(asked, { 'login.password': 'demo' })).toEqual({ marker: 'COMPLETED' });
});
