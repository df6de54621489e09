import { join } from 'node:path';
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { afterEach, beforeEach } from 'vitest';
import { promiseMiddleware } from '../webview/core/actions';
import type { FeatureModule } from '../webview/core/featureModule';
import { velto, type AppStore } from '../webview/core/global';
import { httpClient, queryStringCodec } from '../webview/core/rest';
import { sessionBootstrapped } from '../webview/core/session';
import { coreReducers } from '../webview/core/store/coreReducers';
import { Reply } from './area';
import { controlOf, type QueuedAnswer, type SeenRequest } from './controlState';
import { sandboxFolder } from './files';
import { answerRequest } from './rest';
import { loadAreas, type Router } from './router';
import { csrfToken, selectProfile, signIn } from './session';
import { readSettings } from './settings';
import { BankWorld } from './world';

let areas: Promise<Router> | undefined;

const lowerCase = (headers: object) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)]));

const addresses = { outside: 'http://outside.example', bank: 'http://bank.example' };

interface UseBankOptions {
  /** The place of the profile to begin with, when it isn't the customer's own. */
  profile?: number;
  settings?: Record<string, unknown>;
  /** The areas under test, whose slices and workers take part. */
  modules?: FeatureModule[];
}

/**
 * For unit tests: the application's requests go to the stand-in bank's own handlers,
 * and the store holds the customer's session. Each test gets a fresh world.
 *
 *   const bank = useBank('customer');
 *   test('…', async () => {
 *     bank.answerNext('GET /v4/accounts', { status: 503 });
 */
export function useBank(customer: string, { profile = 0, settings = {}, modules = [] }: UseBankOptions = {}) {
  let world: BankWorld;
  let workers: Task[] = [];
  const { adapter } = httpClient.defaults;

  const ask = async (method: string, path: string, query = '', body?: unknown, headers = {}): Promise<Reply> => {
    areas ??= loadAreas(join(sandboxFolder, 'areas'));
    const answer = await answerRequest(await areas, {
      ...addresses,
      method,
      path,
      body,
      world,
      query: new URLSearchParams(query),
      headers: { 'x-velto-csrf': csrfToken(world), ...headers },
      recorded: true,
    });
    return answer instanceof Reply ? answer : new Reply(200, answer);
  };

  async function answerClient(config: InternalAxiosRequestConfig) {
    // Other sites are out of reach here, which no screen may depend on.
    if (config.url?.startsWith(addresses.outside)) throw new AxiosError('No answer', AxiosError.ERR_NETWORK, config);
    const [path = '', query] = String(config.url).split('?');
    const params = config.paramsSerializer;
    const serialize = (typeof params === 'object' && params.serialize) || queryStringCodec.stringify;
    const search = [query, config.params && serialize(config.params)].filter(Boolean).join('&');
    const body = typeof config.data === 'string' ? JSON.parse(config.data) : config.data;
    const reply = await ask(String(config.method).toUpperCase(), path, search, body, lowerCase(config.headers));
    // As over the network: the application gets a copy, without members that are undefined.
    const data = reply.body === undefined ? '' : JSON.parse(JSON.stringify(reply.body));
    const response = { status: reply.status, data, statusText: '', headers: reply.headers, config };
    if (reply.status < 400) return response;
    throw new AxiosError(`Status ${reply.status}`, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
  }

  beforeEach(async () => {
    world = new BankWorld('unit test');
    signIn(world, customer);
    selectProfile(world, profile);
    Object.assign(controlOf(world).settings, settings);
    httpClient.defaults.adapter = answerClient;
    const systemSettings = readSettings({ world, ...addresses });
    const reducers = Object.assign({}, coreReducers, ...modules.map((one) => one.getReducers?.()));
    const sagas = createSagaMiddleware();
    velto.store = createStore(
      combineReducers({ ...reducers, systemSettings: () => systemSettings }),
      applyMiddleware(promiseMiddleware, sagas),
    ) as unknown as AppStore;
    workers = modules.flatMap((one) => one.getSagas?.() ?? []).map((worker) => sagas.run(worker));
    const session = await ask('GET', '/v3/auth/session');
    velto.store.dispatch(sessionBootstrapped({ data: session.body } as never, systemSettings, false));
    controlOf(world).requests = [];
  });

  afterEach(() => {
    httpClient.defaults.adapter = adapter;
    for (const worker of workers) worker.cancel();
    delete velto.store;
    const { unserved } = controlOf(world);
    if (unserved.length) throw new Error(`The stand-in bank has no answer to ${unserved.join(', ')}`);
  });

  return {
    /** "GET /v4/accounts/:id" and what comes in place of the bank's own answer; with a delay alone, the real one later. */
    answerNext(request: string, answer: Omit<QueuedAnswer, 'method' | 'path'>): void {
      const [method = '', path = ''] = request.split(' ');
      controlOf(world).answers.push({ method, path, ...answer });
    },
    requests: (request: string): SeenRequest[] =>
      controlOf(world).requests.filter(({ method, path }) => `${method} ${path}` === request),
    setClock: (now: string): void => world.setClock(new Date(now)),
    /** Somebody else goes on in the same browser. */
    signInAs(userName: string, place = 0): void {
      signIn(world, userName);
      selectProfile(world, place);
    },
  };
}
