import type { IncomingMessage } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { Reply, refuse, type SandboxRequest, type World } from './area';
import { readBody } from './body';
import { recordRequest, takeQueuedAnswer } from './controlState';
import type { Router } from './router';
import { isSignedIn } from './session';

export function readQuery(query: URLSearchParams): Record<string, string | string[]> {
  return Object.fromEntries(
    [...new Set(query.keys())].map((name) => {
      const values = query.getAll(name);
      return [name, values.length > 1 ? values : (values[0] ?? '')];
    }),
  );
}

interface RestCall {
  message: IncomingMessage;
  /** Below /veltorest. */
  path: string;
  query: URLSearchParams;
  world: World;
  outside: string;
  bank: string;
  /** The native app's own requests stay out of the list of what the web application asked. */
  recorded: boolean;
}

async function askAreas(router: Router, request: SandboxRequest): Promise<unknown> {
  const found = router.find(request.method, request.path);
  if (!router.isOpen(request.path)) {
    if (!isSignedIn(request.world)) return refuse(401, 'Please sign in to continue.', 'session.required');
    for (const guard of router.guards) {
      const result = await guard(request);
      if (result instanceof Reply) return result;
    }
  }
  if (!found) {
    console.warn(`Nobody serves ${request.method} ${request.path}`);
    return refuse(404, 'This service isn’t available.', 'not.found');
  }
  return found.handler({ ...request, params: found.params });
}

/** Answers one request of the bank's REST interface. */
export async function answerRest(router: Router, call: RestCall): Promise<unknown> {
  const { message, path, query, world, outside, bank, recorded } = call;
  const method = message.method ?? 'GET';
  world.firstDay();
  let body: unknown;
  try {
    body = await readBody(message);
  } catch {
    return refuse(400, 'The request could not be read.', 'bad.request');
  }
  if (recorded) {
    // A copy: handlers may keep the body and change it.
    const seen = body === undefined ? undefined : JSON.parse(JSON.stringify(body));
    recordRequest(world, { method, path, query: readQuery(query), headers: message.headers, body: seen });
  }
  const queued = takeQueuedAnswer(world, method, path);
  if (queued?.delay) await wait(queued.delay);
  if (queued?.status !== undefined || queued?.body !== undefined) {
    return new Reply(queued.status ?? 200, queued.body, queued.headers);
  }
  try {
    const { headers } = message;
    return await askAreas(router, { method, path, params: {}, query, headers, body, world, outside, bank });
  } catch (error) {
    console.error(`${method} ${path} failed:`, error);
    return refuse(500, 'Something went wrong at the bank. Please try again.', 'internal');
  }
}
