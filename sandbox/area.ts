import type { IncomingHttpHeaders } from 'node:http';

/** One request as an area's handler sees it. */
export interface SandboxRequest {
  method: string;
  /** The path below /veltorest, without the query. */
  path: string;
  /** Values of the ":name" segments, decoded. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** Parsed JSON or form fields; undefined when the request had no body. */
  body: any;
  world: World;
  /** The token of the session that asked the bank: by the time of a late answer, somebody else may be signed in. */
  sentIn?: string;
  /** The address of the second port, which plays the sites of others. */
  outside: string;
  /** The bank's own address. */
  bank: string;
}

/**
 * Everything one browser session sees and changes. Each area keeps its own part
 * under a key of its own, seeded on first use: `part` for what belongs to the
 * one who signs in, `profilePart` (session.ts) for what a person or company owns.
 */
export interface World {
  readonly id: string;
  part<T>(key: string, seed: (world: World) => T): T;
  /** The moment of the first request: sample data is dated from here, whenever it is first seen. */
  firstDay(): Date;
  /** The bank's clock; tests may set it. */
  now(): Date;
}

export class Reply {
  constructor(
    readonly status: number,
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** A refusal in the server's own form. */
export const refuse = (status: number, message: string, code = 'error') => new Reply(status, { code, message });

/** Returns the answer body (sent with 200), or a `Reply` for anything else. */
export type Handler = (request: SandboxRequest) => unknown;

export interface Area {
  /** Paths that answer without a signed-in session; all others answer 401 then. */
  open?: string[];
  /** "GET /v4/accounts/:id" to its handler; the first match in this order answers. */
  routes: Record<string, Handler>;
  /** Runs before every signed-in request, also of other areas; a `Reply` it returns is the answer. */
  before?: Handler;
}

export const defineArea = (area: Area): Area => area;
