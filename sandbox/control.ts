/*
 * Answers the calls that steer one world of the bank: it looks up the method and path in a table
 * of handlers, reads the body and passes it on with the world. Many handlers read or change the
 * record that controlOf keeps for that world, the same one that takeQueuedAnswer and recordRequest
 * use. What a handler returns is the result of answerControl, and what it throws becomes a 400.
 */
import type { IncomingMessage } from 'node:http';
import { refuse, Reply } from './area';
import { themes } from './areas/themes';
import { readBody } from './body';
import { controlOf, type QueuedAnswer } from './controlState';
import { customers } from './customers';
import type { Router } from './router';
import { csrfToken, currentCustomer, isSignedIn, selectProfile, signIn, signOut } from './session';
import type { BankWorld, Worlds } from './world';

/**
 * The body is whatever the caller sent, so handlers check the fields they need themselves.
 */
interface ControlCall {
  world: BankWorld;
  worlds: Worlds;
  router: Router;
  body: any;
}

const done = { done: true };

/** What a test, or a curious person, may do to their own world of the bank. */
const ROUTES: Record<string, (call: ControlCall) => unknown> = {
  'GET /customers': () => customers.map(({ userName, about, profiles }) => ({
    userName,
    about,
    name: `${profiles[0]?.firstName} ${profiles[0]?.lastName}`,
  })),
  'GET /session': ({ world }) => ({ customer: isSignedIn(world) ? currentCustomer(world).userName : null, now: world.now(), csrfToken: csrfToken(world) }),
  'POST /sign-in': ({ world, body }) => {
    const name = String(body?.customer ?? '');
    if (!customers.some(({ userName }) => userName === name)) {
      return refuse(404, `There is no customer "${name}". There are: ${customers.map((one) => one.userName).join(', ')}.`);
    }
    // Comes after the check of the name, so an unknown customer leaves the present session as it
    // was.
    signIn(world, name);
    // The place of the profile, for who has several.
    if (body?.profile) selectProfile(world, Number(body.profile));
    return done;
  },
  'POST /sign-out': ({ world }) => {
    signOut(world);
    return done;
  },
  'GET /answers': ({ world }) => controlOf(world).answers,
  'POST /answers': ({ world, body }) => {
    const answer = body as QueuedAnswer | undefined;
    if (!answer?.method || !answer.path) return refuse(400, 'An answer needs a method and a path.');
    // The method is put in capitals because takeQueuedAnswer compares it exactly. New answers go
    // to the end and the first match is taken, so two for the same request are sent in the order
    // they were queued.
    controlOf(world).answers.push({ ...answer, method: answer.method.toUpperCase() });
    return done;
  },
  'DELETE /answers': ({ world }) => {
    // An answer that was already taken and is waiting out its delay is still sent.
    controlOf(world).answers = [];
    return done;
  },
  'POST /answers/now': ({ world }) => {
    const control = controlOf(world);
    // What nobody has asked for yet needn't wait either.
    for (const answer of control.answers) Object.assign(answer, { held: false, delay: 0 });
    // Ends the waits in progress, which listen to this controller's signal. An aborted controller
    // stays aborted, so without a new one all later delays would end at once.
    control.hurry.abort();
    control.hurry = new AbortController();
    return done;
  },
  'GET /requests': ({ world }) => controlOf(world).requests,
  'DELETE /requests': ({ world }) => {
    controlOf(world).requests = [];
    return done;
  },
  'GET /unserved': ({ world }) => controlOf(world).unserved,
  'POST /clock': ({ world, body }) => {
    const now = new Date(body?.now);
    // A missing or unreadable date has the time NaN; it is refused before the clock is touched.
    if (Number.isNaN(now.getTime())) return refuse(400, 'The clock needs a date-time in "now".');
    world.setClock(now);
    return { now: world.now() };
  },
  'GET /settings': ({ world }) => controlOf(world).settings,
  'POST /settings': ({ world, body }) => Object.assign(controlOf(world).settings, body),
  'POST /guard': ({ world, body }) => {
    if (!body?.method || !body.path) return refuse(400, 'A guard needs a method and a path.');
    controlOf(world).guarded.push({ method: body.method.toUpperCase(), path: body.path });
    return done;
  },
  'POST /theme': ({ world, body }) => {
    // Looks at own keys alone, so a name that objects inherit, such as "toString", is refused too.
    if (!Object.hasOwn(themes, body?.theme)) return refuse(400, `Choose one of: ${Object.keys(themes).join(', ')}.`);
    controlOf(world).theme = body.theme;
    return done;
  },
  'POST /reset': ({ world, worlds }) => {
    worlds.reset(world.id);
    return done;
  },
  'GET /routes': ({ router }) => router.list(),
};

export async function answerControl(
  message: IncomingMessage,
  path: string,
  call: Omit<ControlCall, 'body'>,
): Promise<unknown> {
  const route = ROUTES[`${message.method} ${path}`];
  if (!route) return refuse(404, `The control paths are: ${Object.keys(ROUTES).join(', ')}.`);
  // Other sites must not steer a person's demo: browsers name the page that sent the request.
  if (message.method !== 'GET' && message.headers['sec-fetch-site'] === 'cross-site') return new Reply(403);
  try {
    // The await has to stay inside the try: without it, a handler's rejected promise would get
    // past the catch and not become a 400.
    return await route({ ...call, body: await readBody(message) });
  } catch (error) {
    return refuse(400, error instanceof Error ? error.message : String(error));
  }
}
