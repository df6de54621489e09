/*
 * Runs the shared client with its real request and response steps against a stubbed adapter, and
 * checks how they behave while the page's address asks for partner mode. Each test sets the
 * answer, sends a request, and compares what the caller gets or what the parent window is posted.
 * The client and the spy are shared by all tests, so the hooks set both up anew around each one.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { configureRestClient, httpClient } from './httpClient';

const postMessage = vi.fn();
let origin: string | undefined;

function answerWith(status: number, data: unknown) {
  httpClient.defaults.adapter = async (config) => {
    const response = { status, data, config, headers: {}, statusText: '' };
    // An adapter has to reject by itself, since axios leaves the judging of a status to it.
    if (status >= 400) throw Object.assign(new Error('refused'), { config, response });
    return response;
  };
}

// The address and the settings come before `configureRestClient`, which asks once for partner mode
// and registers its steps only then.
beforeEach(() => {
  postMessage.mockClear();
  origin = 'https://partner.example';
  vi.stubGlobal('parent', { postMessage });
  window.history.replaceState(null, '', '/?mode=Vozidadi');
  // A function, so that a test can still change `origin` after this setup.
  givenState(() => ({ systemSettings: { 'partner.frame.origin': origin } }));
  configureRestClient('');
});

// Each configuration adds its steps to the same client; left in place, they would run twice in the
// second test.
afterEach(() => {
  httpClient.interceptors.request.clear();
  httpClient.interceptors.response.clear();
  window.history.replaceState(null, '', '/');
  delete velto.store;
});

describe("sign-in inside a partner's page", () => {
  it('keeps the user signed out here and tells the partner who it is', async () => {
    answerWith(200, { isAuthenticated: true, hostId: 'h7', token: 'secret' });
    const { data } = await httpClient.post('/v3/auth/challenge', {});
    // An extra key would fail here, so the token mustn't reach the caller either.
    expect(data).toEqual({
      isAuthenticated: false,
      hostId: 'h7',
      challenge: { type: 'LOGIN_SUCCESS', message: { type: 'INFO', text: 'common.vozidadi.success.text' } },
    });
    expect(postMessage.mock.calls).toEqual([[{ partyId: 'h7' }, 'https://partner.example']]);
  });

  // With "*", the browser would deliver the message to a parent of any origin.
  it.each([undefined, '*', 'javascript:alert(1)'])("posts nothing when the partner's origin is %s", async (setting) => {
    origin = setting;
    answerWith(200, { isAuthenticated: true, hostId: 'h7' });
    await httpClient.post('/v3/auth/challenge', {});
    expect(postMessage).not.toHaveBeenCalled();
  });

  it('asks for the challenge in this mode, and takes over no session', async () => {
    answerWith(200, { isAuthenticated: false });
    const { config } = await httpClient.get('/v3/auth/challenge', { params: { step: 1 } });
    // The mode goes out in lower case, although the address says "Vozidadi".
    expect(config.params).toEqual({ step: 1, mode: 'vozidadi' });
    // The adapter would answer 200 here too; the rejection comes from the client's steps and
    // carries no error.
    await expect(httpClient.get('/v3/auth/session')).rejects.toBeUndefined();
  });

  it("switches off what a partner's page must not offer", async () => {
    answerWith(200, { settings: { 'consumerAuthentication.passwordReset.enabled': true, other: 1 }, states: [] });
    const { data } = await httpClient.get('/v3/startup/ui');
    expect(data).toMatchObject({
      settings: {
        'consumerAuthentication.passwordReset.enabled': false,
        'consumerAuthentication.cancel.url': '',
        other: 1,
      },
      states: [],
    });
  });

  // With a redirect the promise resolves to undefined, so the caller sees no failure.
  it.each([
    ['a refusal reaches the caller too', 400, { code: 'c', message: 'm' }, true],
    ['a redirect is left to the partner', 401, { code: 'c', message: 'm', redirect: '/x' }, false],
  ])('%s', async (_, status, body, reachesCaller) => {
    answerWith(status, body);
    const request = httpClient.post('/v3/auth/challenge/cancel');
    await (reachesCaller
      ? expect(request).rejects.toMatchObject({ response: { status } })
      : expect(request).resolves.toBeUndefined());
    expect(postMessage.mock.calls).toEqual([[{ code: 'c', message: 'm' }, 'https://partner.example']]);
  });
});
