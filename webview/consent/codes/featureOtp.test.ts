/*
 * Checks the exchange beneath the user interface: which path and header each request uses, and
 * what its body holds. The replaced adapter records requests in `sent` and answers them from the
 * queue `replies`, so a test lists its replies in the order in which the calls will use them up.
 */
import type { InternalAxiosRequestConfig } from 'axios';
import { beforeEach, expect, it } from 'vitest';
import { httpClient } from '@/core/rest';
import { buildOtpVerification, startFeatureOtp } from './featureOtp';

let sent: { request: string; context: unknown; body: any }[];
let replies: object[];

beforeEach(() => {
  sent = [];
  replies = [];
  httpClient.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const context = config.headers.get('velto-otp-feature-context');
    sent.push({ request: `${config.method} ${config.url}`, context, body: config.data && JSON.parse(config.data) });
    // An exhausted queue answers with an empty object, which is enough for a cancel at the end.
    return { data: replies.shift() ?? {}, status: 200, statusText: '', headers: {}, config };
  };
});

const email = { id: 7, type: 'EMAIL', value: 'm•••@example.com', data: 'd7' };
/**
 * `hostId` plays no part in the steps; it is there to show that the whole reply travels back with
 * the answer.
 */
const choice = { challenge: { type: 'SELECT_MFA', items: [{ ...email, field: { type: 'CHOICE' } }] }, token: 'first', hostId: 'h' };
/**
 * Holds a second action beside 'resend', so the tests can show that just the matching one is
 * answered.
 */
const codeStep = {
  challenge: {
    type: 'MFA',
    items: [
      { ...email, field: { type: 'TEXT' } },
      { id: 8, type: 'TOKEN', value: 'old', field: { type: 'INPUT' } },
      { id: 9, type: 'ACTION', value: 'abort' },
      { id: 10, type: 'ACTION', value: 'resend', field: {} },
    ],
  },
  token: 'second',
};
const done = { challenge: { type: 'MFA', items: [{ type: 'FEATURE_TOKEN', value: 'key' }] } };

// A context name goes to the common path and is sent as a header. 'MFA_AUTH' has a path of its
// own, and a target that is already a path is used as it stands; both go without the header.
it.each([
  ['TRANSFER', '/v4/auth/otp/feature', 'TRANSFER'],
  ['MFA_AUTH', '/v4/users/mfa/auth', undefined],
  ['/v4/users/mfa/7', '/v4/users/mfa/7', undefined],
])('runs the whole exchange for %s on its own path', async (target, path, context) => {
  replies = [choice, codeStep, done];
  const start = await startFeatureOtp(target);
  const verification = await start.links.sendCode(7);
  expect(await verification.links.validateCode('123')).toBe('key');
  await start.links.cancel();
  expect(sent.map(({ request }) => request)).toEqual([`get ${path}`, `post ${path}`, `post ${path}`, `post ${path}/cancel`]);
  expect(sent.map((one) => one.context)).toEqual(Array(4).fill(context));
  // The start's own cancel keeps the start's token, even after the send reply brought 'second'.
  expect(sent[3]?.body).toEqual({ token: 'first' });
});

it('answers with the received reply, and with nothing in its items but the answer', async () => {
  replies = [choice, codeStep, codeStep, done];
  const start = await startFeatureOtp('TRANSFER');
  const verification = await start.links.sendCode(7);
  const again = await verification.links.resendCode!();
  await again.links.validateCode('123');
  const { data, id, type, value } = email;
  // `field` is dropped from the items, and in an answered item `response` takes the place of
  // `value`. A resend keeps the other items and answers the action; a validation leaves the
  // actions out and turns the token's 'old' into the response '123'.
  expect(sent.slice(1).map(({ body }) => body)).toEqual([
    { ...choice, challenge: { type: 'SELECT_MFA', items: [{ id, type, data, response: value }] } },
    {
      ...codeStep,
      challenge: {
        type: 'MFA',
        items: [
          email,
          { id: 8, type: 'TOKEN', value: 'old' },
          { id: 9, type: 'ACTION', value: 'abort' },
          { id: 10, type: 'ACTION', response: 'resend' },
        ],
      },
    },
    { ...codeStep, challenge: { type: 'MFA', items: [email, { id: 8, type: 'TOKEN', response: '123' }] } },
  ]);
});

it('takes being asked again with an error for a refusal, and answers or cancels the newer question next', async () => {
  // Has the same kind of challenge as before, so the ERROR message is what marks it as a refusal;
  // its text becomes that of the thrown error.
  const refusal = { challenge: { ...codeStep.challenge, message: { type: 'ERROR', text: 'Wrong code' } }, token: 'third' };
  replies = [refusal, {}, done];
  const { links } = buildOtpVerification('TRANSFER', codeStep as never);
  await expect(links.validateCode('1')).rejects.toThrow('Wrong code');
  await links.cancel();
  expect(await links.validateCode('2')).toBe('key');
  // The same `links` object moves on to the newer reply: the first code goes out with 'second',
  // the cancel and the next code with 'third'.
  expect(sent.map(({ body }) => body.token)).toEqual(['second', 'third', 'third']);
});
