import { getSessionStorageItem, setSessionStorageItem } from '@/core/browser/storage';
import { velto } from '@/core/global';
import { hrefOf, pathOfAddress, resolvePath, type Location, type To } from './location';

export type Action = 'PUSH' | 'REPLACE' | 'POP';
/** `isBrowsers`: the customer has used the browser's own way back, or its address. */
export type LocationListener = (location: Location, action: Action, isBrowsers?: boolean) => void;

/** Returns nothing to let a navigation pass, or the text to confirm it with. `next` is absent when the page itself is being left. */
export type Blocker = (next: Location | undefined, action: Action) => string | undefined;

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
  /**
   * To the page above, in place of all pages below it that came since: else "Back" leads through what was left.
   * `ended` is the page of what is no more, where that stands elsewhere.
   */
  goUpTo(path: string, ended?: string): void;
  /** Leaves the application, unless the customer wants to stay with unsaved work. */
  askToLeave(go: () => void): void;
  listen(listener: LocationListener): () => void;
  block(blocker: Blocker): () => void;
  /** Without a confirmation nothing is held up. */
  confirmWith(confirmation: Confirmation): () => void;
  /** Going back takes the way that `find` knows, if any, in place of leaving the page. */
  backThrough(find: () => WayBack | undefined): () => void;
  /** Whoever comes next gets nothing that screens have handed over until now. */
  forgetStates(): void;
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
  /** The paths behind it, as far as they are known. None: only the page's own doorstep lies there. */
  behind?: string[];
  state?: unknown;
  /** Whose state it is: the browser keeps it for longer than its customer stays. */
  visit?: string;
}

/** Quick presses of "back" arrive one by one; the return waits until they are over. */
const RETURN_DELAY = 20;
/** One that comes still later calls the browser off its return, which begins again then. */
const RETURN_TIMEOUT = 500;
const RETURN_TRIES = 3;

/** For that long a press lets the page do what needs one. */
const LEAVING_TIME = 5000;

/** Browsers forget older entries, and ignore a way back to them. */
const MOST_BEHIND = 49;

const newKey = () => Math.random().toString(36).slice(2, 10);

/** Session storage key of a random text. Every sign-out empties that storage. */
const VISIT = 'veltoVisit';

/** Where nothing can be stored, a visit ends with its page. */
let visitHere = newKey();

function readVisit(): string {
  const visit = getSessionStorageItem(VISIT);
  if (visit) return visit;
  // What is still pressed while the sign-out is on its way is over with it.
  if (velto.loggingOut === undefined) setSessionStorageItem(VISIT, newKey());
  return getSessionStorageItem(VISIT) ?? visitHere;
}

function endVisit(): void {
  setSessionStorageItem(VISIT, null);
  visitHere = newKey();
}

function readEntry(): Entry | undefined {
  const entry = window.history.state as Entry | null;
  return typeof entry?.index === 'number' ? entry : undefined;
}

const readLocation = (entry: Entry): Location => ({
  ...pathOfAddress(window.location.href),
  state: entry.visit === readVisit() ? entry.state : undefined,
  key: entry.key,
});

/** Numbers an entry that a plain link or the address bar made, and takes the slash off its address. */
function adoptEntry(index: number, behind?: string[]): Entry {
  const entry: Entry = { index, key: newKey(), behind };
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
  /** What shall stand there, if not the page that does. */
  let agreedPath: string | undefined;
  let whenReturned: (() => void) | undefined;
  let returnTimer: ReturnType<typeof setTimeout> | undefined;

  /** Where the application itself goes. It means the page, whatever is still closing above it. */
  let ownIndex: number | undefined;
  const go = (delta: number) => {
    ownIndex = entry.index + delta;
    window.history.go(delta);
  };

  /** On the way out of the application, over the doorstep of its first page. */
  let isLeaving = false;

  const readBehindNext = () => [...(entry.behind ?? []), location.pathname].slice(-MOST_BEHIND);

  const isAtEntry = () => (readEntry() ?? entry).key === entry.key;

  function settleAt(next: Entry) {
    clearTimeout(returnTimer);
    questions++;
    holding = false;
    agreedIndex = undefined;
    agreedPath = undefined;
    whenReturned = undefined;
    isLeaving = false;
    entry = next;
  }

  function accept(next: Entry, action: Action, isBrowsers?: boolean) {
    settleAt(next);
    location = readLocation(next);
    lastAction = action;
    for (const listener of listeners) listener(location, action, isBrowsers);
  }

  /**
   * Nothing can hold up "Back" on the first page of a visit: the browser leaves at once, whatever is open or typed there.
   * So that page moves to an entry of its own, and the first one is left as a doorstep, where "Back" can be caught.
   */
  function addDoorstep() {
    // Browsers pass by a doorstep that no press has led to.
    if (entry.behind || holding || isLeaving || velto.loggingOut !== undefined || navigator.userActivation?.isActive === false) return;
    if (!isAtEntry() || (!findWayBack?.() && blocker?.(undefined, 'POP') === undefined)) return;
    refillEntry();
    const { state } = window.history;
    entry = { ...entry, index: entry.index + 1, behind: [] };
    window.history.replaceState({ ...state, key: newKey() }, '');
    window.history.pushState({ ...state, ...entry }, '');
  }

  /** Over the doorstep and out of the application. Where nothing lies behind, the page stays, and has this entry again. */
  function leaveOver(doorstep: Entry) {
    settleAt({ ...entry, index: doorstep.index, behind: undefined, key: newKey() });
    window.history.replaceState({ ...window.history.state, ...entry }, '', hrefOf(location));
    isLeaving = true;
    setTimeout(() => (isLeaving = false), LEAVING_TIME);
    window.history.back();
  }

  function returnToEntry(tries = RETURN_TRIES) {
    clearTimeout(returnTimer);
    returnTimer = setTimeout(() => {
      const away = readEntry();
      if (!away || isAtEntry()) return;
      // An entry that cannot be reached must not hold the user for ever.
      if (tries === 0) return accept(away, 'POP');
      returnToEntry(tries - 1);
      // Single steps, since an address replaced by other code leaves a gap in the numbers.
      window.history.go(entry.index > away.index ? 1 : -1);
    }, tries === RETURN_TRIES ? RETURN_DELAY : RETURN_TIMEOUT);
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

  /** A plain link to the very page on show empties its entry in some browsers, without a `popstate`. */
  function refillEntry() {
    if (!readEntry() && hrefOf(pathOfAddress(window.location.href)) === hrefOf(location)) window.history.replaceState(entry, '');
  }

  function onMove() {
    refillEntry();
    const isNew = !readEntry();
    const next = readEntry() ?? adoptEntry(entry.index + 1, readBehindNext());
    if (next.key === entry.key) {
      clearTimeout(returnTimer);
      const run = whenReturned;
      whenReturned = undefined;
      run?.();
      return;
    }
    const action = isNew ? 'PUSH' : 'POP';
    // Going on would call off a sign-out that is on its way.
    const leadsOut = next.index < entry.index && entry.behind?.length === 0 && velto.loggingOut === undefined;
    const arrive = (isBrowsers?: boolean) => (leadsOut ? leaveOver(next) : accept(next, action, isBrowsers));
    if (next.index === agreedIndex) {
      if (agreedPath === undefined) return arrive();
      const above: Entry = { index: next.index, key: newKey(), behind: next.behind };
      window.history.replaceState(above, '', hrefOf(resolvePath(agreedPath, agreedPath)));
      return accept(above, action);
    }
    if (holding) return returnToEntry();
    const isOwn = next.index === ownIndex;
    ownIndex = undefined;
    const wayBack = next.index < entry.index && !isOwn ? findWayBack?.() : undefined;
    const message = wayBack?.isSafe ? undefined : blocker?.(leadsOut ? undefined : readLocation(next), action);
    if (message === undefined && !wayBack) {
      // Unlike a press elsewhere, going back doesn't leave the field, which may save only then.
      (document.activeElement as HTMLElement | null)?.blur();
      return arrive(!isOwn);
    }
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

  /** Asks first, if there is something to ask. */
  function leadOn(next: Location | undefined, action: Action, go: () => void) {
    const message = blocker?.(next, action);
    if (message === undefined) atEntry(go);
    else ask(message, go);
  }

  function goUpTo(path: string, ended?: string) {
    const { behind = [] } = entry;
    const isLeft = (other: string) => other.startsWith(`${path}/`) || other === ended || other.startsWith(`${ended}/`);
    const place = behind.findLastIndex((other) => !isLeft(other));
    const isBehind = behind[place] === path;
    const steps = (isBehind ? place : place + 1) - behind.length;
    if (steps === 0) return write(path, undefined, 'POP');
    // Not only on arrival: by then a form that was just saved counts as typed again.
    leadOn({ ...resolvePath(path, path), state: undefined, key: '' }, 'POP', () => {
      if (agreedIndex !== undefined) return;
      agreedIndex = entry.index + steps;
      agreedPath = isBehind ? undefined : path;
      window.history.go(steps);
    });
  }

  function write(to: To, state: unknown, wanted: Action) {
    const path = resolvePath(to, location.pathname);
    const next: Entry = {
      index: entry.index,
      key: newKey(),
      behind: entry.behind,
      state: typeof to === 'string' ? state : (to.state ?? state),
      visit: readVisit(),
    };
    // Like a browser's link, a way to the very page on show makes no second entry.
    const isSamePage = next.state === undefined && hrefOf(path) === hrefOf(location);
    const action = wanted === 'PUSH' && isSamePage ? 'REPLACE' : wanted;
    const go = () => {
      // The page above may lead on itself while the browser is still on its way to that page's own place.
      const goesOnTo = action === 'REPLACE' && location.pathname === agreedPath ? agreedIndex : undefined;
      if (action === 'PUSH') {
        refillEntry();
        next.index = entry.index + 1;
        next.behind = readBehindNext();
        window.history.pushState(next, '', hrefOf(path));
      } else {
        next.index = entry.index;
        window.history.replaceState(next, '', hrefOf(path));
      }
      accept(next, action);
      if (goesOnTo === undefined) return;
      agreedIndex = goesOnTo;
      agreedPath = path.pathname;
    };
    leadOn({ ...path, state: next.state, key: next.key }, action, go);
  }

  window.addEventListener('popstate', onMove);
  // Whoever has something to lose was asked at the doorstep.
  window.addEventListener('beforeunload', (event) => isLeaving && event.stopImmediatePropagation(), true);
  // Engines that announce a plain link only this way still get their entry numbered.
  window.addEventListener('hashchange', () => !readEntry() && onMove());
  // At once where the browser tells so much: a reload would number an emptied entry anew.
  window.navigation?.addEventListener('currententrychange', refillEntry);

  return {
    get location() {
      return location;
    },
    get action() {
      return lastAction;
    },
    push: (to, state) => write(to, state, 'PUSH'),
    replace: (to, state) => write(to, state, 'REPLACE'),
    go,
    goBack: () => go(-1),
    goForward: () => go(1),
    goUpTo,
    askToLeave: (go) => leadOn(undefined, 'POP', go),
    createHref: (to) => hrefOf(resolvePath(to, location.pathname)),
    listen(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    block(next) {
      blocker = next;
      addDoorstep();
      return () => {
        if (blocker === next) blocker = undefined;
      };
    },
    backThrough(find) {
      findWayBack = find;
      const observer = new MutationObserver(addDoorstep);
      observer.observe(document.body, { childList: true, subtree: true });
      return () => {
        observer.disconnect();
        if (findWayBack === find) findWayBack = undefined;
      };
    },
    forgetStates() {
      endVisit();
      location = { ...location, state: undefined };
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
