/*
 * Answers the bank's REST calls, whether they come over the network or straight from other code. A
 * network request has its body read first and then joins the common path: it is recorded, matched
 * with an earlier one by its idempotency key, given a queued answer if a test left one, and
 * otherwise passed to the areas. There the session, the CSRF token and the areas' guards are
 * checked before the handler runs. Failures become replies, so the caller gets an answer instead
 * of an exception.
 */
import type { IncomingMessage } from 'node:http';
import { Reply, refuse, type SandboxRequest, type World } from './area';
import { readBody } from './body';
import { controlOf, recordRequest, takeQueuedAnswer } from './controlState';
import type { Router } from './router';
import { csrfToken, isSignedIn } from './session';

/**
 * A name that occurs once gives a string, a repeated one a list: `a=1&a=2&b=3` becomes `{ a: ['1',
 * '2'], b: '3' }`.
 */
export function readQuery(query: URLSearchParams): Record<string, string | string[]> {
  return Object.fromEntries(
    [...new Set(query.keys())].map((name) => {
      const values = query.getAll(name);
      return [name, values.length > 1 ? values : (values[0] ?? '')];
    }),
  );
}

interface RestCall extends Pick<SandboxRequest, 'method' | 'headers' | 'body'> {
  /** Below /veltorest. */
  path: string;
  query: URLSearchParams;
  world: World;
  outside: string;
  bank: string;
  /** The native app's own requests stay out of the list of what the web application asked. */
  recorded: boolean;
}

/**
 * Only writes need the CSRF token and honour an idempotency key.
 */
const isWrite = (method: string) => method !== 'GET' && method !== 'HEAD';

async function askAreas(router: Router, request: SandboxRequest, needsCsrfToken: boolean): Promise<unknown> {
  const found = router.find(request.method, request.path);
  // The session comes before the question whether anybody serves the path, so a signed-out caller
  // gets 401 even for an unknown one.
  if (!router.isOpen(request.path)) {
    if (!isSignedIn(request.world)) return refuse(401, 'Please sign in to continue.', 'session.required');
    if (needsCsrfToken && isWrite(request.method) && request.headers['x-velto-csrf'] !== csrfToken(request.world)) {
      return refuse(403, 'This request did not come from your session. Please load the page again.', 'csrf.invalid');
    }
    // Guards run in the order their areas were added. The first `Reply` ends the request; any
    // other result is ignored.
    for (const guard of router.guards) {
      const result = await guard(request);
      if (result instanceof Reply) return result;
    }
  }
  if (!found) {
    console.warn(`Nobody serves ${request.method} ${request.path}`);
    // Kept in the control state as well as logged, so the gap can be looked up afterwards.
    controlOf(request.world).unserved.push(`${request.method} ${request.path}`);
    return refuse(404, 'This service isn’t available.', 'not.found');
  }
  return found.handler({ ...request, params: found.params });
}

/**
 * Held by world, so a key used in one world means nothing in another, and the answers can go when
 * their world does.
 */
const answered = new WeakMap<World, Map<string, Promise<unknown>>>();

/** Browsers repeat a request whose connection broke. The same reference gets the first answer, and nothing is done again. */
function answerOnce(world: World, reference: string | string[] | undefined, answer: () => Promise<unknown>): Promise<unknown> {
  if (!reference) return answer();
  const known = answered.get(world) ?? new Map<string, Promise<unknown>>();
  answered.set(world, known);
  const name = String(reference);
  // Stores the promise, not its result: a repeat that arrives while the first is still running
  // waits for it and starts nothing.
  if (!known.has(name)) known.set(name, answer());
  return known.get(name)!;
}

/** Answers one request of the bank's REST interface. */
export async function answerRequest(router: Router, call: RestCall): Promise<unknown> {
  const { method, path, query, headers, body, world, recorded } = call;
  world.firstDay();
  if (recorded) {
    // A copy: handlers may keep the body and change it.
    recordRequest(world, { method, path, query: readQuery(query), headers, body: structuredClone(body) });
  }
  // Comes after the recording, so a repeated request is listed twice though it is carried out
  // once.
  return answerOnce(world, isWrite(method) ? headers['idempotency-key'] : undefined, () => carryOut(router, call));
}

async function carryOut(router: Router, call: RestCall): Promise<unknown> {
  const { method, path, headers, world, recorded } = call;
  // Read before the wait below, so a session that changes meanwhile doesn't alter it. Without the
  // header the current token is used.
  const sentIn = String(headers['x-velto-csrf'] ?? csrfToken(world));
  const queued = await takeQueuedAnswer(world, method, path);
  if (queued?.status !== undefined || queued?.body !== undefined) {
    return new Reply(queued.status ?? 200, queued.body, queued.headers);
  }
  try {
    // Without `await` here a rejected promise would slip past the `catch`.
    return await askAreas(router, { ...call, sentIn, params: {} }, recorded);
  } catch (error) {
    console.error(`${method} ${path} failed:`, error);
    return refuse(500, 'Something went wrong on our side. Please try again.', 'internal');
  }
}

/** The same for a request that came over the network. */
export async function answerRest(
  router: Router,
  message: IncomingMessage,
  call: Omit<RestCall, 'method' | 'headers' | 'body'>,
): Promise<unknown> {
  let body: unknown;
  try {
    body = await readBody(message);
  } catch {
    return refuse(400, 'The request could not be read.', 'bad.request');
  }
  const answer = await answerRequest(router, { ...call, method: message.method ?? 'GET', headers: message.headers, body });
  // Whoever signs out leaves the page for this address, and would be left with the bare refusal.
  const isLeftThere = call.path === '/v3/auth/logout' && message.headers['sec-fetch-mode'] === 'navigate';
  // Only a refusal of a logout opened as a page turns into a redirect to the start page; a `fetch`
  // still sees the status.
  return isLeftThere && answer instanceof Reply && answer.status >= 400 ? new Reply(302, undefined, { location: '/' }) : answer;
}
