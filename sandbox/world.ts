import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { TLSSocket } from 'node:tls';
import type { World } from './area';

const IDLE_LIMIT_MS = 4 * 60 * 60 * 1000;
/** More than one run of all journeys opens: each has a world of its own. */
const MOST_WORLDS = 2000;

export class BankWorld implements World {
  /** The signed-in customer: each customer of a session has parts of their own. */
  owner = '';
  lastSeen = Date.now();
  /** False while nobody has come back with the cookie, as robots and scripts never do. */
  hasReturned = false;
  #clockOffset = 0;
  #firstDay?: Date;
  #parts = new Map<string, unknown>();

  constructor(readonly id: string) {}

  part<T>(key: string, seed: (world: World) => T): T {
    return this.partOf(this.owner, key, seed);
  }

  partOf<T>(owner: string, key: string, seed: (world: World) => T): T {
    const name = `${owner}/${key}`;
    if (!this.#parts.has(name)) this.#parts.set(name, seed(this));
    return this.#parts.get(name) as T;
  }

  firstDay(): Date {
    return (this.#firstDay ??= this.now());
  }

  now(): Date {
    return new Date(Date.now() + this.#clockOffset);
  }

  /** The clock goes on from the given moment. */
  setClock(now: Date): void {
    this.#clockOffset = now.getTime() - Date.now();
  }
}

/** One world per browser session, known by a cookie. */
export class Worlds {
  #worlds = new Map<string, BankWorld>();

  /** Cookies don't tell ports apart, so the name must. */
  constructor(readonly cookie: () => string) {}

  of(request: IncomingMessage, response: ServerResponse): BankWorld {
    const name = this.cookie();
    const sent = new RegExp(`(?:^|; )${name}=([0-9a-f-]{36})(?:;|$)`).exec(request.headers.cookie ?? '')?.[1];
    // An id from before a restart is taken over: a page that is still open sends
    // many requests with it at once, and they must meet in one world.
    const id = sent ?? randomUUID();
    const isSafe = (request.socket as TLSSocket | undefined)?.encrypted;
    if (!sent) response.setHeader('Set-Cookie', `${name}=${id}; Path=/; HttpOnly; SameSite=Lax${isSafe ? '; Secure' : ''}`);
    const world = this.#worlds.get(id) ?? new BankWorld(id);
    world.lastSeen = Date.now();
    world.hasReturned ||= Boolean(sent);
    // The map stays in the order of last use, so the oldest stand first.
    this.#worlds.delete(id);
    this.#worlds.set(id, world);
    this.#dropOld();
    return world;
  }

  reset(id: string): BankWorld {
    const world = new BankWorld(id);
    this.#worlds.set(id, world);
    return world;
  }

  #dropOld() {
    if (this.#worlds.size > MOST_WORLDS) {
      const passerBy = [...this.#worlds.values()].slice(0, -1).find(({ hasReturned }) => !hasReturned);
      if (passerBy) this.#worlds.delete(passerBy.id);
    }
    for (const [id, world] of this.#worlds) {
      if (this.#worlds.size <= MOST_WORLDS && Date.now() - world.lastSeen < IDLE_LIMIT_MS) return;
      this.#worlds.delete(id);
    }
  }
}
