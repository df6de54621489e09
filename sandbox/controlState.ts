import type { IncomingHttpHeaders } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import type { World } from './area';
import { matchPattern } from './router';

export interface QueuedAnswer {
  method: string;
  /** Below /veltorest; ":name" segments match anything. */
  path: string;
  /** Without a status and a body the real answer is sent, after the delay. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** Milliseconds. */
  delay?: number;
  /** Stays until the test lets go of it, however long a slow machine takes to get there. */
  held?: boolean;
  times?: number;
}

export interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: IncomingHttpHeaders;
  body: unknown;
}

interface ControlState {
  answers: QueuedAnswer[];
  /** Lets go of all answers that wait. */
  hurry: AbortController;
  requests: SeenRequest[];
  /** What the application asked for and no area answers, as "GET /v3/…". */
  unserved: string[];
  /** System settings that differ from the bank's own. */
  settings: Record<string, unknown>;
  theme: string;
  /** Requests that want a one-time code. */
  guarded: { method: string; path: string }[];
}

const MOST_REQUESTS = 1000;
const FOR_GOOD = 3_600_000;
const states = new WeakMap<World, ControlState>();

export function controlOf(world: World): ControlState {
  let state = states.get(world);
  if (!state) {
    state = { answers: [], hurry: new AbortController(), requests: [], unserved: [], settings: {}, theme: 'harbour', guarded: [] };
    states.set(world, state);
  }
  return state;
}

export function recordRequest(world: World, request: SeenRequest): void {
  const { requests } = controlOf(world);
  requests.push(request);
  if (requests.length > MOST_REQUESTS) requests.shift();
}

/** What the test has queued for this request, after its delay. */
export async function takeQueuedAnswer(world: World, method: string, path: string): Promise<QueuedAnswer | undefined> {
  const { answers, hurry } = controlOf(world);
  const index = answers.findIndex((answer) => answer.method === method && matchPattern(answer.path)(path));
  const answer = answers[index];
  if (!answer) return undefined;
  answer.times = (answer.times ?? 1) - 1;
  if (answer.times <= 0) answers.splice(index, 1);
  const delay = answer.held ? FOR_GOOD : answer.delay;
  if (delay) await wait(delay, undefined, { signal: hurry.signal, ref: false }).catch(() => {});
  return answer;
}
