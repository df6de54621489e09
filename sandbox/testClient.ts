/*
 * Starts a bank for a test and talks to it over HTTP as one browser session. A first request
 * collects the cookie that the later ones send. The REST helpers add the current CSRF token, while
 * the control helper goes straight to /_control. Refusals come back as ordinary answers with their
 * status, so tests can check them too.
 */
import { startBank, type Bank } from './bank';

/** Starts a stand-in bank for a test; port 0 takes any free one. */
export const startSandbox = ({ port = 0 }: { port?: number } = {}): Promise<Bank> => startBank(port);

export interface BankAnswer {
  status: number;
  headers: Headers;
  body: any;
}

/**
 * One browser session of its own, for tests of the bank's areas:
 * `const maya = await visitBank(bank.url, 'customer'); await maya.get('/v4/accounts');`
 */
export async function visitBank(url: string, customer?: string) {
  const first = await fetch(`${url}/_control/session`);
  // Keeps the name and value alone: "a=1; Path=/" becomes "a=1".
  const cookie = first.headers.get('set-cookie')?.split(';')[0] ?? '';

  const send = async (method: string, path: string, body?: unknown, headers = {}): Promise<BankAnswer> => {
    // Redirects are not followed, so a test sees the redirect itself.
    const response = await fetch(url + path, {
      method,
      headers: { cookie, ...(body !== undefined && { 'content-type': 'application/json' }), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
      redirect: 'manual',
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, headers: response.headers, body: isJson ? JSON.parse(text) : text };
  };
  const rest = (method: string) => async (path: string, body?: unknown, headers?: Record<string, string>) => {
    // Read before each call, because a sign-in replaces the token and a kept one would be out of
    // date.
    const { csrfToken } = (await send('GET', '/_control/session')).body;
    return send(method, `/veltorest${path}`, body, { 'x-velto-csrf': csrfToken, ...headers });
  };

  const visitor = {
    send,
    get: (path: string, headers?: Record<string, string>) => rest('GET')(path, undefined, headers),
    post: rest('POST'),
    put: rest('PUT'),
    delete: rest('DELETE'),
    control: (path: string, body?: unknown) => send(body === undefined ? 'GET' : 'POST', `/_control/${path}`, body),
  };
  if (customer) await visitor.control('sign-in', { customer });
  return visitor;
}
