import { velto } from '@/core/global';
import { hrefOf, pathOfAddress, resolvePath, type Location, type To } from './location';

export type Action = 'PUSH' | 'REPLACE' | 'POP';
export type LocationListener = (location: Location, action: Action) => void;

/** Returns nothing to let a navigation pass, or the text to confirm it with. */
export type Blocker = (next: Location, action: Action) => string | undefined;

/** Asks the user; calls `proceed` with the answer. */
export type Confirmation = (message: string, proceed: (agreed: boolean) => void) => void;

/** What stands open above the page. */
export interface WayBack {
  take: () => void;
  /** Nothing that was entered is lost, or not without a question of its own. */
  isSafe: boolean;
}

export interface History {
  readonly location: Location;
  readonly action: Action;
  push(to: To, state?: unknown): void;
  replace(to: To, state?: unknown): void;
  go(delta: number): void;
  goBack(): void;
  goForward(): void;
  listen(listener: LocationListener): () => void;
  block(blocker: Blocker): () => void;
  /** Without a confirmation nothing is held up. */
  confirmWith(confirmation: Confirmation): () => void;
  /** Going back takes the way that `find` knows, if any, in place of leaving the page. */
  backThrough(find: () => WayBack | undefined): () => void;
  createHref(to: To): string;
}

declare module '@/core/global' {
  interface VeltoGlobal {
    history?: History;
  }
}

/** What each browser history entry carries: its running number tells back from forward. */
interface Entry {
  index: number;
  key: string;
  state?: unknown;
}

/** Quick presses of "back" arrive one by one; the return waits until they are over. */
const RETURN_DELAY = 20;
const RETURN_TIMEOUT = 2000;

const newKey = () => Math.random().toString(36).slice(2, 10);

function readEntry(): Entry | undefined {
  const entry = window.history.state as Entry | null;
  return typeof entry?.index === 'number' ? entry : undefined;
}

const readLocation = (entry: Entry): Location => ({
  ...pathOfAddress(window.location.href),
  state: entry.state,
  key: entry.key,
});

/** Numbers an entry that a plain link or the address bar made, and takes the slash off its address. */
function adoptEntry(index: number): Entry {
  const entry: Entry = { index, key: newKey() };
  const path = pathOfAddress(window.location.href);
  window.history.replaceState(entry, '', window.location.hash ? hrefOf(path) : undefined);
  return entry;
}

function createHistory(): History {
  let entry = readEntry() ?? adoptEntry(0);
  let location = readLocation(entry);
  let lastAction: Action = 'POP';
  let blocker: Blocker | undefined;
  let confirmation: Confirmation | undefined;
  let findWayBack: (() => WayBack | undefined) | undefined;
  const listeners = new Set<LocationListener>();

  // While a question is open the browser stays at, or returns to, the entry on show.
  let questions = 0;
  let holding = false;
  let agreedIndex: number | undefined;
  let whenReturned: (() => void) | undefined;
  let returnTimer: ReturnType<typeof setTimeout> | undefined;

  /** Where the application itself goes. It means the page, whatever is still closing above it. */
  let ownIndex: number | undefined;
  const go = (delta: number) => {
    ownIndex = entry.index + delta;
    window.history.go(delta);
  };

  const isAtEntry = () => (readEntry() ?? entry).key === entry.key;

  function accept(next: Entry, action: Action) {
    clearTimeout(returnTimer);
    questions++;
    holding = false;
    agreedIndex = undefined;
    whenReturned = undefined;
    entry = next;
    location = readLocation(next);
    lastAction = action;
    for (const listener of listeners) listener(location, action);
  }

  function returnToEntry() {
    clearTimeout(returnTimer);
    returnTimer = setTimeout(() => {
      const away = readEntry() ?? entry;
      // An entry that cannot be reached must not hold the user for ever.
      returnTimer = setTimeout(() => !isAtEntry() && accept(readEntry() ?? adoptEntry(entry.index), 'POP'), RETURN_TIMEOUT);
      // Single steps, since an address replaced by other code leaves a gap in the numbers.
      window.history.go(entry.index > away.index ? 1 : -1);
    }, RETURN_DELAY);
  }

  function atEntry(run: () => void) {
    if (!holding || isAtEntry()) run();
    else whenReturned = run;
  }

  function ask(message: string, go: () => void) {
    const question = ++questions;
    holding = true;
    const answer = (agreed: boolean) => {
      if (question !== questions) return;
      questions++;
      atEntry(() => {
        holding = false;
        if (agreed) go();
      });
    };
    if (confirmation) confirmation(message, answer);
    else answer(true);
  }

  function onMove() {
    const isNew = !readEntry();
    const next = readEntry() ?? adoptEntry(entry.index + 1);
    if (next.key === entry.key) {
      clearTimeout(returnTimer);
      const run = whenReturned;
      whenReturned = undefined;
      run?.();
      return;
    }
    const action = isNew ? 'PUSH' : 'POP';
    if (next.index === agreedIndex) return accept(next, action);
    if (holding) return returnToEntry();
    const wayBack = next.index < entry.index && next.index !== ownIndex ? findWayBack?.() : undefined;
    ownIndex = undefined;
    const message = wayBack?.isSafe ? undefined : blocker?.(readLocation(next), action);
    if (message === undefined && !wayBack) return accept(next, action);
    returnToEntry();
    const leave = () => {
      agreedIndex = next.index;
      window.history.go(next.index - entry.index);
    };
    if (message !== undefined) return ask(message, wayBack?.take ?? leave);
    holding = true;
    atEntry(() => {
      holding = false;
      wayBack?.take();
    });
  }

  function write(to: To, state: unknown, replace: boolean) {
    const path = resolvePath(to, location.pathname);
    const next: Entry = { index: entry.index, key: newKey(), state: typeof to === 'string' ? state : (to.state ?? state) };
    // Like a browser's link, a way to the very page on show makes no second entry.
    const isSamePage = next.state === undefined && hrefOf(path) === hrefOf(location);
    const action = replace || isSamePage ? 'REPLACE' : 'PUSH';
    const go = () => {
      if (action === 'PUSH') {
        next.index = entry.index + 1;
        window.history.pushState(next, '', hrefOf(path));
      } else {
        next.index = entry.index;
        window.history.replaceState(next, '', hrefOf(path));
      }
      accept(next, action);
    };
    const message = blocker?.({ ...path, state: next.state, key: next.key }, action);
    if (message === undefined) atEntry(go);
    else ask(message, go);
  }

  window.addEventListener('popstate', onMove);
  // Engines that announce a plain link only this way still get their entry numbered.
  window.addEventListener('hashchange', () => !readEntry() && onMove());

  return {
    get location() {
      return location;
    },
    get action() {
      return lastAction;
    },
    push: (to, state) => write(to, state, false),
    replace: (to, state) => write(to, state, true),
    go,
    goBack: () => go(-1),
    goForward: () => go(1),
    createHref: (to) => hrefOf(resolvePath(to, location.pathname)),
    listen(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    block(next) {
      blocker = next;
      return () => {
        if (blocker === next) blocker = undefined;
      };
    },
    backThrough(find) {
      findWayBack = find;
      return () => {
        if (findWayBack === find) findWayBack = undefined;
      };
    },
    confirmWith(next) {
      confirmation = next;
      return () => {
        if (confirmation === next) confirmation = undefined;
      };
    },
  };
}

/** One for the page: extension bundles bring their own copy of this module. */
export const history: History = (velto.history ??= createHistory());
