/*
 * Runs the same requests through axios and through `createRestClient` against a local HTTP server
 * and expects equal outcomes. The server must be listening before a test starts, since its port
 * completes the shared `baseURL`. `outcome` registers the same interceptors on either client and
 * reduces the result, answered or failed, to a plain record that can be compared. File uploads are
 * checked on their own, without axios.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import axios, { type AxiosRequestConfig } from 'axios';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { createRestClient, type RestClient } from './restClient';

/** A server that tells what reached it, and refuses with the status in the address. */
let server: Server;
let baseURL: string;

/**
 * Decodes only after joining the chunks, so that a character of several bytes, such as the "ü" in
 * one case, survives being split between two.
 */
const readAll = async (request: IncomingMessage) => {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts).toString();
};

beforeAll(async () => {
  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    const { method, url = '', headers } = request;
    // A browser refuses "*" for requests with credentials, so the caller's own origin is echoed.
    response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    response.setHeader('Access-Control-Allow-Credentials', 'true');
    response.setHeader('Access-Control-Allow-Headers', 'content-type, x-own');
    response.setHeader('Access-Control-Allow-Methods', 'GET, PUT, POST, DELETE');
    response.setHeader('Access-Control-Expose-Headers', 'location');
    response.setHeader('Location', '/async/9');
    // The preflight succeeds for every address; the status in the path is left to the request that
    // follows.
    if (method === 'OPTIONS') return response.end();
    const body = await readAll(request);
    // Closing the socket with nothing written gives the client a failure without a response.
    if (url.includes('cut')) return request.socket.destroy();
    // Takes the first three digits after a slash: "/root/503" gives 503, while "/root/v4/x/1" has
    // none and gives 200.
    response.statusCode = Number(/\/(\d{3})/.exec(url)?.[1] ?? 200);
    if (url.includes('empty')) return response.end();
    if (url.includes('text')) return response.end('no {json');
    // The boundary differs from one form to the next, so it is cut off to leave a constant text.
    const type = headers['content-type']?.replace(/boundary=.*/, '');
    response.end(JSON.stringify({ method, url, type, own: headers['x-own'], accept: headers.accept, body }));
  };
  server = createServer((...exchange) => void answer(...exchange));
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}/root`;
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

/**
 * A function, because `baseURL` gets its value only in `beforeAll`.
 */
const settings = (): AxiosRequestConfig => ({
  baseURL,
  paramsSerializer: { serialize: (params) => new URLSearchParams(params).toString() },
});

async function outcome(client: RestClient, options: AxiosRequestConfig) {
  const steps: string[] = [];
  // Registered first but run last, so `steps` starts with "second". A record still counts as
  // "object" here, as bodies are written after the interceptors.
  client.interceptors.request.use((config) => {
    steps.push(`first ${config.method} ${config.url} ${typeof config.data}`);
    return config;
  });
  client.interceptors.request.use((config) => {
    steps.push('second');
    // With false, a header the caller gave stays: "x-own: theirs" wins over "ours".
    config.headers.set('X-Own', 'ours', false);
    return config;
  });
  // If ejecting failed, a successful answer would turn into this error, which has no `config`, and
  // reading it below would throw.
  const unwanted = client.interceptors.response.use(() => Promise.reject(new Error('was taken out')));
  client.interceptors.response.eject(unwanted);
  client.interceptors.response.use(
    (answer) => ({ ...answer, statusText: 'seen' }),
    (failure) => Promise.reject(Object.assign(failure, { seen: true })),
  );
  try {
    const { data, status, statusText, headers } = await client.request(options);
    return { steps, data, status, statusText, location: headers.location };
  } catch (failure: any) {
    const { name, code, isAxiosError, seen, response, config } = failure;
    const { status, data, headers } = response ?? {};
    // `data` is the body as written: for the 400 case the text {"a":1}, no longer the record.
    const { url, method, data: sent } = config;
    return { steps, name, code, isAxiosError, seen, status, data, location: headers?.location, url, method, sent };
  }
}

// What axios does is what the application and its extensions were written for.
it.each<[string, AxiosRequestConfig]>([
  ['a plain read', { url: '/v4/accounts' }],
  ['a read with a query', { url: 'v4/accounts?a=1#part', params: { b: 'x y' } }],
  ['a record', { method: 'POST', url: '/v4/x', data: { amount: 12.5, note: 'ü', none: undefined } }],
  ['a list', { method: 'put', url: '/v4/x', data: [1, { a: 2 }] }],
  ['a text', { method: 'put', url: '/v4/x', data: 'a=b' }],
  ['a text declared as JSON', { method: 'put', url: '/v4/x', data: '{"a":1}', headers: { 'content-type': 'application/json' } }],
  ['a write without a body', { method: 'post', url: '/v4/x' }],
  ['a deletion', { method: 'delete', url: '/v4/x/1' }],
  ['own headers in another case', { url: '/v4/x', headers: { 'x-own': 'theirs' } }],
  ['an empty answer', { url: '/empty' }],
  ['an answer that is no JSON', { url: '/text' }],
  ['an answer read as text', { url: '/v4/x', responseType: 'text' }],
  ['a refusal', { method: 'post', url: '/400', data: { a: 1 } }],
  ['a fault of the bank', { url: '/503' }],
  ['a refusal without a body', { url: '/401/empty' }],
  ['no answer', { url: '/cut' }],
])('%s goes as with axios', async (_, options) => {
  // Each client gets its own copy, so that nothing one changes in the options reaches the other.
  const expected = await outcome(axios.create(settings()), structuredClone(options));
  expect(await outcome(createRestClient(settings()), structuredClone(options))).toEqual(expected);
});

it('sends files as a form', async () => {
  const form = new FormData();
  form.append('file', new File(['text'], 'a.txt'));
  const { data } = await createRestClient(settings()).post('/v4/file', form);
  expect(data.type).toBe('multipart/form-data; ');
  expect(data.body).toContain('filename="a.txt"');
});
