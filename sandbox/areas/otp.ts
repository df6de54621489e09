/*
 * Runs one-time code confirmations and makes guarded requests wait for them. First start offers
 * the masked destinations, proceed takes the choice and then the code, and confirm ends the
 * exchange with a token or, for some contexts, by lifting all guards. The before hook then looks
 * for that token on a request whose method and path are guarded. Exchanges are kept per path, so
 * one path has one running exchange at a time. A separate, simpler pair of handlers sends and
 * accepts a code without an exchange.
 */
import { randomUUID } from 'node:crypto';
import { defineArea, refuse, type Handler, type SandboxRequest, type World } from '../area';
import { CODE, maskEmail, maskPhone } from '../codeSteps';
import { controlOf } from '../controlState';
import { matchPattern } from '../router';
import { currentProfile } from '../session';

/** Features whose confirmation counts for the session: they send no token along afterwards. */
const WITHOUT_TOKEN = ['MFA_AUTH', 'MFA_MANAGE', 'USER_MANAGEMENT'];

/**
 * Appended to the challenge type: SELECT_MFA becomes SELECT_MFA_TRANSFER for TRANSFER, stays as it
 * is for MFA_AUTH, and gets _FEATURE for a context not listed.
 */
const TYPE_ENDINGS: Record<string, string> = {
  TRANSFER: '_TRANSFER',
  ENDPOINT: '_ENDPOINT',
  USER_MANAGEMENT: '_USER_MANAGEMENT',
  MFA_AUTH: '',
};

interface Exchange {
  context: string;
  /** A cancel may come with the token of the first reply. */
  firstToken: string;
  /**
   * Replaced with each reply; proceed accepts the newest one alone.
   */
  token: string;
  destination?: Item;
}

interface Item {
  id?: number;
  type: string;
  value?: string;
  field?: object;
  response?: string;
}

const stateOf = (world: World) =>
  world.part('otp', () => ({ exchanges: {} as Record<string, Exchange | undefined>, tokens: new Set<string>() }));

/**
 * Ids tell the kinds apart: emails count from 1, SMS from 11 and voice from 21, so the first phone
 * is both 11 and 21. The ranges stay distinct up to ten entries a kind.
 */
function destinationsOf(world: World): Item[] {
  const { emailAddresses, phoneNumbers } = currentProfile(world);
  const choice = (id: number, type: string, value: string, disabled = false): Item => ({
    id,
    type,
    value,
    field: { type: 'CHOICE', disabled },
  });
  const phones = phoneNumbers.filter(({ sms }) => sms).map(({ value }) => maskPhone(value));
  return [
    ...emailAddresses.map(({ value }, index) => choice(1 + index, 'EMAIL', maskEmail(value))),
    ...phones.map((value, index) => choice(11 + index, 'SMS', value)),
    ...phones.map((value, index) => choice(21 + index, 'VOICE', value)),
  ];
}

function reply(exchange: Exchange, type: string, items: Item[]) {
  exchange.token = randomUUID();
  return { challenge: { type: type + (TYPE_ENDINGS[exchange.context] ?? '_FEATURE'), items }, token: exchange.token };
}

const askForCode = (exchange: Exchange) => {
  const { id, type, value } = exchange.destination!;
  return reply(exchange, 'MFA', [
    { id, type, value },
    { id: 31, type: 'TOKEN', field: { type: 'INPUT' } },
    { id: 32, type: 'ACTION', value: 'resend' },
  ]);
};

function confirm({ world, path }: SandboxRequest, exchange: Exchange) {
  const state = stateOf(world);
  state.exchanges[path] = undefined;
  const token = WITHOUT_TOKEN.includes(exchange.context) ? '' : randomUUID();
  // With no token to send along, later requests could not pass the before hook, so all guards are
  // lifted instead.
  if (token) state.tokens.add(token);
  else controlOf(world).guarded = [];
  return { challenge: { type: 'MFA_FEATURE', items: [{ type: 'FEATURE_TOKEN', value: token }] } };
}

const contextOf = ({ path, headers }: SandboxRequest) =>
  path.startsWith('/v4/users/mfa/auth') ? 'MFA_AUTH' : headers['velto-otp-feature-context'];

const start: Handler = (request) => {
  const context = contextOf(request);
  if (typeof context !== 'string') return refuse(400, 'The confirmation needs to know what it is for.');
  const exchange: Exchange = { context, token: '', firstToken: '' };
  const first = reply(exchange, 'SELECT_MFA', destinationsOf(request.world));
  // Can be copied only now, because reply creates the token.
  exchange.firstToken = exchange.token;
  stateOf(request.world).exchanges[request.path] = exchange;
  return first;
};

const wrongCode = () => refuse(400, 'That code isn’t right. Check it and try again, or ask for a new one.', 'otp.wrong');

const proceed: Handler = (request) => {
  const { world, path, body } = request;
  const exchange = stateOf(world).exchanges[path];
  // The context is compared as well, so an exchange started for one purpose cannot confirm
  // another.
  if (!exchange || body?.token !== exchange.token || contextOf(request) !== exchange.context) {
    return refuse(400, 'This confirmation has ended. Please start again.', 'otp.ended');
  }
  const answers = ((body.challenge?.items ?? []) as Item[]).filter(({ response }) => response);
  const answerOf = (type: string) => answers.find((item) => item.type === type)?.response;

  if (!exchange.destination) {
    // Id and masked value must both match. A failed choice leaves the destination unset and the
    // token unchanged, so the customer can choose again with it.
    exchange.destination = destinationsOf(world).find(({ id, value }) => answers.some((item) => item.id === id && item.response === value));
    return exchange.destination ? askForCode(exchange) : refuse(400, 'Please choose where to send the code.');
  }
  // Comes before the code check, so asking for a resend needs no code. It brings a new token,
  // while a wrong code keeps the present one.
  if (answerOf('ACTION') === 'resend') return askForCode(exchange);
  if (answerOf('TOKEN') !== CODE) return wrongCode();
  return confirm(request, exchange);
};

const cancel: Handler = ({ world, path, body }) => {
  const { exchanges } = stateOf(world);
  const start = path.replace(/\/cancel$/, '');
  const exchange = exchanges[start];
  if (!exchange || ![exchange.token, exchange.firstToken].includes(body?.token)) return refuse(400, 'There is nothing to cancel.');
  exchanges[start] = undefined;
  return {};
};

/** The refusal of a request without a valid token; each token is good for one request. */
function demandCode({ world, headers }: SandboxRequest) {
  const token = String(headers['velto-otp-feature-token'] ?? '');
  // The result of delete tells whether the token was there, so checking it and using it up are one
  // step.
  return stateOf(world).tokens.delete(token)
    ? undefined
    : refuse(412, 'Please confirm this with a one-time code.', 'otp.required');
}

/** A code that the customer gets before a recipient is entered; a new one ends the one before. */
const verification = (world: World) => world.part('verification-code', () => ({ sentFor: '' }));

const sendCode: Handler = ({ world, body }) => {
  verification(world).sentFor = String(body?.verificationType ?? 'ANY');
  return {};
};

const acceptCode: Handler = ({ world, params, body }) => {
  const state = verification(world);
  // The type must be the one the code was sent for; where neither request names one, both fall
  // back to ANY.
  if (params.code !== CODE || state.sentFor !== String(body?.verificationType ?? 'ANY')) return wrongCode();
  state.sentFor = '';
  return {};
};

export default defineArea({
  /** The paths named through the control path "guard" want a code once. */
  before: (request) => {
    const { guarded } = controlOf(request.world);
    const index = guarded.findIndex(({ method, path }) => method === request.method && matchPattern(path)(request.path));
    if (index < 0) return undefined;
    const refusal = demandCode(request);
    // A guard goes only after a token was accepted, so a refused request is still guarded when it
    // is repeated.
    if (!refusal) guarded.splice(index, 1);
    return refusal;
  },
  routes: {
    'GET /v4/auth/otp/feature': start,
    'POST /v4/auth/otp/feature': proceed,
    'POST /v4/auth/otp/feature/cancel': cancel,
    'GET /v4/users/mfa/auth': start,
    'POST /v4/users/mfa/auth': proceed,
    'POST /v4/users/mfa/auth/cancel': cancel,
    'POST /v3/users/current/auth': sendCode,
    'POST /v3/users/current/auth/:code': acceptCode,
    // Serves the page that tries the one-time code out.
    'POST /v4/tryout/recipients': (request) => demandCode(request) ?? { name: request.body?.name },
  },
});
