import type {
  AxiosHeaders,
  AxiosInstance,
  AxiosRequestConfig,
  AxiosResponse,
  InternalAxiosRequestConfig,
} from 'axios';
import { velto } from '@/core/global';

/**
 * The part of axios that the application and its extensions use, with the same behavior and the same types, for a
 * seventh of its weight: everybody's sign-in waits for this code. Unit tests hold the two against each other.
 */
export type RestClient = Pick<
  AxiosInstance,
  'request' | 'get' | 'delete' | 'post' | 'put' | 'getUri' | 'defaults' | 'interceptors'
>;

/** Header names count the same in any case; the first spelling stays. */
class RequestHeaders {
  [name: string]: unknown;

  constructor(...records: (object | undefined)[]) {
    for (const [name, value] of records.flatMap((record) => Object.entries(record ?? {}))) this.set(name, value);
  }

  private spelling(name: string): string {
    return Object.keys(this).find((known) => known.toLowerCase() === name.toLowerCase()) ?? name;
  }

  /** With `rewrite` false, a header that is there already stays. */
  set(name: string, value: unknown, rewrite?: boolean): this {
    const known = this.spelling(name);
    if (value !== undefined && value !== null && !(rewrite === false && this.has(name))) this[known] = value;
    return this;
  }

  get(name: string): unknown {
    return this[this.spelling(name)];
  }

  has(name: string): boolean {
    return this.get(name) !== undefined;
  }

  delete(name: string): boolean {
    const had = this.has(name);
    delete this[this.spelling(name)];
    return had;
  }

  toJSON(): Record<string, unknown> {
    return Object.fromEntries(Object.entries(this));
  }
}

class RequestFailure extends Error {
  readonly isAxiosError = true;
  readonly status?: number;

  constructor(
    message: string,
    readonly code: string,
    readonly config: InternalAxiosRequestConfig,
    readonly request?: XMLHttpRequest,
    readonly response?: AxiosResponse,
  ) {
    super(message);
    this.name = 'AxiosError';
    this.status = response?.status;
  }

  /** For reports: nothing of what was sent or answered. */
  toJSON(): object {
    const { name, message, code, status } = this;
    return { name, message, code, status };
  }
}

const isWhole = (address: string) => /^([a-z][a-z\d+\-.]*:)?\/\//i.test(address);

export function addressOf({ baseURL, url = '', params, paramsSerializer }: AxiosRequestConfig): string {
  const path = url && `/${url.replace(/^\/+/, '')}`;
  const address = baseURL && !isWhole(url) ? baseURL.replace(/\/+$/, '') + path : url;
  const { serialize } = Object(paramsSerializer) as { serialize?: (params: object) => string };
  const query = params && serialize?.(params);
  if (!query) return address;
  const [page = ''] = address.split('#');
  return `${page}${page.includes('?') ? '&' : '?'}${query}`;
}

const NATIVE_BODIES = [FormData, Blob, URLSearchParams, ArrayBuffer];

/** Records and lists travel as JSON; the browser itself names the type of forms and files. */
function writeBody({ data, headers }: InternalAxiosRequestConfig): unknown {
  const isRecord = data === Object(data) && !NATIVE_BODIES.some((type) => data instanceof type);
  if (isRecord) headers.set('Content-Type', 'application/json', false);
  else if (typeof data === 'string') headers.set('Content-Type', 'application/x-www-form-urlencoded', false);
  return isRecord || (data !== undefined && /json/.test(String(headers.get('Content-Type')))) ? toJson(data) : data;
}

const toJson = (data: unknown) => (typeof data === 'string' ? data : JSON.stringify(data));

function readBody(request: XMLHttpRequest, { responseType }: InternalAxiosRequestConfig): unknown {
  if (responseType && responseType !== 'json') return request.response;
  try {
    return JSON.parse(request.responseText);
  } catch {
    return request.responseText;
  }
}

function readHeaders(request: XMLHttpRequest): RequestHeaders {
  const headers = new RequestHeaders();
  for (const line of request.getAllResponseHeaders().split('\r\n')) {
    const colon = line.indexOf(':');
    if (colon > 0) headers.set(line.slice(0, colon).trim().toLowerCase(), line.slice(colon + 1).trim());
  }
  return headers;
}

declare module '@/core/global' {
  interface VeltoGlobal {
    /** Requests that the host page has sent before this code was there, by their addresses. */
    sent?: Record<string, XMLHttpRequest>;
  }
}

/** Each answer serves once, and one that got lost not at all. */
function takeSent(config: InternalAxiosRequestConfig): XMLHttpRequest | undefined {
  const address = addressOf(config);
  const request = config.method === 'get' ? velto.sent?.[address] : undefined;
  if (request) delete velto.sent![address];
  return request?.readyState === XMLHttpRequest.DONE && !request.status ? undefined : request;
}

function open(config: InternalAxiosRequestConfig): XMLHttpRequest {
  const request = new XMLHttpRequest();
  request.open(config.method!.toUpperCase(), addressOf(config), true);
  request.withCredentials = config.withCredentials ?? false;
  request.timeout = config.timeout ?? 0;
  // Left open, Firefox reads an answer without a type as XML, and reports an empty one as an error.
  const { responseType = 'text' } = config;
  request.responseType = responseType === 'json' ? 'text' : (responseType as XMLHttpRequestResponseType);
  for (const [name, value] of Object.entries(config.headers)) request.setRequestHeader(name, String(value));
  return request;
}

const send = (config: InternalAxiosRequestConfig): Promise<AxiosResponse> =>
  new Promise((resolve, reject) => {
    const sent = takeSent(config);
    const request = sent ?? open(config);
    const read = () => {
      const { status, statusText } = request;
      const headers = readHeaders(request) as unknown as AxiosHeaders;
      const response = { data: readBody(request, config), status, statusText, headers, config, request };
      // Pages that the native app reads from its own files answer without a status.
      if (!status || (status >= 200 && status < 300)) return resolve(response);
      const code = status < 500 ? 'ERR_BAD_REQUEST' : 'ERR_BAD_RESPONSE';
      reject(new RequestFailure(`Request failed with status code ${status}`, code, config, request, response));
    };
    request.onload = read;
    // Browsers tell a connection that timed out apart from one that broke.
    request.onerror = request.ontimeout = () => reject(new RequestFailure('Network Error', 'ERR_NETWORK', config, request));
    request.onabort = () => reject(new RequestFailure('Request aborted', 'ECONNABORTED', config, request));
    if (!sent) request.send((config.data as XMLHttpRequestBodyInit | undefined) ?? null);
    else if (sent.readyState === XMLHttpRequest.DONE) read();
  });

type Step<Value> = [
  fulfilled?: ((value: Value) => Value | Promise<Value>) | null,
  rejected?: ((failure: any) => unknown) | null,
];

class Interceptors<Value> {
  private steps: (Step<Value> | undefined)[] = [];

  use(...step: Step<Value>): number {
    return this.steps.push(step) - 1;
  }

  eject(id: number): void {
    this.steps[id] = undefined;
  }

  clear(): void {
    this.steps = [];
  }

  get inUse(): Step<Value>[] {
    return this.steps.filter((step) => step !== undefined);
  }
}

const without = <Value extends object>(unwanted: undefined, record: Value): Value =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== unwanted)) as Value;

/** Params and bodies are of any kind. */
type Options = AxiosRequestConfig<any, any>;

type Way = <Answer>(options: Options, send: () => Promise<Answer>) => Promise<Answer>;

/** Each request goes out by the given way: it may have to wait, or not go at all. */
export function createRestClient(settings: Options, way: Way = (_options, send) => send()): RestClient {
  const defaults = { adapter: send, ...settings, headers: {} } as AxiosInstance['defaults'];
  const interceptors = {
    request: new Interceptors<InternalAxiosRequestConfig>(),
    response: new Interceptors<AxiosResponse>(),
  };

  const transmit = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    config.data = writeBody(config);
    return (config.adapter as typeof send)(config);
  };

  const goThroughSteps = (options: Options): Promise<any> => {
    const config = {
      ...defaults,
      ...without(undefined, options),
      method: (options.method ?? 'get').toLowerCase(),
      headers: new RequestHeaders({ Accept: 'application/json, text/plain, */*' }, options.headers),
    } as unknown as InternalAxiosRequestConfig;
    const steps: Step<any>[] = [
      // Those of the request run in the reverse order of their registration.
      ...interceptors.request.inUse.reverse(),
      [transmit as Step<any>[0], undefined],
      ...interceptors.response.inUse,
    ];
    return steps.reduce<Promise<any>>((before, step) => before.then(...step), Promise.resolve(config));
  };
  const request = (options: Options) => way(options, () => goThroughSteps(options));

  return {
    request,
    defaults,
    interceptors,
    getUri: (options: Options) => addressOf({ ...defaults, ...options } as Options),
    get: (url: string, options?: Options) => request({ ...options, method: 'get', url }),
    delete: (url: string, options?: Options) => request({ ...options, method: 'delete', url }),
    post: (url: string, data?: unknown, options?: Options) => request({ ...options, method: 'post', url, data }),
    put: (url: string, data?: unknown, options?: Options) => request({ ...options, method: 'put', url, data }),
  } as unknown as RestClient;
}
