import type { ApiRequest, ApiResponse, RequestAdapter, HttpMethod, RequestOptions } from '@/core/rest';

/** One of the listed texts, or one that only a newer server knows. */
export type ServerValue<List> = List[keyof List] | (string & {});

export type PathValue = string | number;

/** What an endpoint takes besides path values, or its answer; `types` exists for the compiler alone. */
interface Part<Values extends unknown[] = any[], Answer = unknown> {
  field?: 'data' | 'queryParams';
  types?: { values: Values; answer: Answer };
}

export interface Endpoint<Values extends unknown[] = any[], Answer = any> {
  method: HttpMethod;
  path: string;
  parts: Part[];
  types?: { values: Values; answer: Answer };
}

type PathValues<Path extends string> = Path extends `${string}{${string}}${infer Rest}`
  ? [pathValue: PathValue, ...PathValues<Rest>]
  : [];
type PartValues<Parts> = Parts extends [Part<infer Values>, ...infer Rest] ? [...Values, ...PartValues<Rest>] : [];
type LastAnswer<Parts> = Parts extends [...unknown[], Part<any, infer Answer>] ? Answer : unknown;

type DefineEndpoint = <Path extends string, Parts extends Part[]>(
  path: Path,
  ...parts: Parts
) => Endpoint<[...PathValues<Path>, ...PartValues<Parts>, options?: RequestOptions], LastAnswer<Parts>>;

// The marks let the bundler drop the table of a service class that nobody uses.

/* @__NO_SIDE_EFFECTS__ */
export const get: DefineEndpoint = (path, ...parts) => ({ method: 'GET', path, parts });
/* @__NO_SIDE_EFFECTS__ */
export const put: DefineEndpoint = (path, ...parts) => ({ method: 'PUT', path, parts });
/* @__NO_SIDE_EFFECTS__ */
export const post: DefineEndpoint = (path, ...parts) => ({ method: 'POST', path, parts });
/* @__NO_SIDE_EFFECTS__ */
export const del: DefineEndpoint = (path, ...parts) => ({ method: 'DELETE', path, parts });

/* @__NO_SIDE_EFFECTS__ */
export const body = <Body = object>(): Part<[body: Body]> => ({ field: 'data' });
/* @__NO_SIDE_EFFECTS__ */
export const query = <Query = object>(): Part<[query?: Query]> => ({ field: 'queryParams' });
/** Without it, what the bank answers is `unknown`: whoever reads it gives the row its type first. */
/* @__NO_SIDE_EFFECTS__ */
export const answer = <Answer>(): Part<[], Answer> => ({});

function encodeSegment(value: PathValue | undefined): string {
  const text = String(value);
  // A browser, or a server that decodes the path first, would take them for steps within it, and do something else.
  if (text.split(/[/\\]/).some((step) => step === '.' || step === '..')) {
    throw Object.assign(new Error(`"${text}" names nothing.`), { response: { status: 404 } });
  }
  return encodeURIComponent(text);
}

/** The path with each "{name}" replaced by its value, encoded as one segment. */
export function apiPath(path: string, values: readonly PathValue[]): string {
  let position = 0;
  return path.replace(/\{\w+\}/g, () => encodeSegment(values[position++]));
}

function buildRequest({ method, path, parts }: Endpoint, values: any[]): ApiRequest {
  const pathValueCount = path.split('{').length - 1;
  const request: ApiRequest = { method, url: apiPath(path, values.slice(0, pathValueCount)) };
  const fields = [...parts.flatMap(({ field }) => field ?? []), 'options' as const];
  fields.forEach((field, position) => {
    const value = values[pathValueCount + position];
    if (value !== undefined) request[field] = value;
  });
  return request;
}

type Service<Table> = {
  [Name in keyof Table]: Table[Name] extends Endpoint<infer Values, infer Answer>
    ? (...values: Values) => Promise<ApiResponse<Answer>>
    : never;
};

/**
 * A class with one method per row of the table. A method takes the path values,
 * then the parts in the order of the row (the body before the query), then the
 * options of the request.
 */
/* @__NO_SIDE_EFFECTS__ */
export function serviceClass<Table extends Record<string, Endpoint>>(
  endpoints: Table,
): { new (adapter: RequestAdapter): Service<Table>; endpoints: Table } {
  class ApiService {
    static readonly endpoints = endpoints;
    constructor(readonly adapter: RequestAdapter) {}
  }
  const methods = ApiService.prototype as ApiService & Record<string, unknown>;
  for (const [name, endpoint] of Object.entries(endpoints)) {
    methods[name] = function (this: ApiService, ...values: unknown[]) {
      let request: ApiRequest;
      try {
        request = buildRequest(endpoint, values);
      } catch (error) {
        return Promise.reject(error);
      }
      return this.adapter.request(request);
    };
  }
  return ApiService as any;
}

/**
 * A record built from another: it takes over the fields that the class declares.
 * What the source lacks stays absent, and what is not declared is left behind.
 */
/* @__NO_SIDE_EFFECTS__ */
export function model<Fields extends object>(
  Declared: new () => Fields,
): new (source: Partial<Fields>) => { [Name in keyof Fields]: Fields[Name] } {
  class Model {
    constructor(source: Partial<Fields>) {
      // Declared fields are members of every instance, if only with the value undefined.
      const names = Object.keys(new Declared()) as (keyof Fields)[];
      const given = names.filter((name) => source[name] !== undefined);
      Object.assign(this, Object.fromEntries(given.map((name) => [name, source[name]])));
    }
  }
  return Model as any;
}
