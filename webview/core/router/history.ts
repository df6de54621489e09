import { velto } from '@/core/global';
import { adoptEntry, endVisit, newKey, readEntry, readLocation, readVisit, type Entry } from './entries';
import { hrefOf, pathOfAddress, resolvePath, type Location, type To } from './location';

export type Action = 'PUSH' | 'REPLACE' | 'POP';
/** `isBrowsers`: the customer has used the browser's own way back, or its address. */
export type LocationListener = (location: Location, action: Action, isBrowsers?: boolean) => void;

/** Returns nothing to let a navigation pass, or the text to confirm it with. `next` is absent when the page itself is being left. */
export type Blocker = (next: Location | undefined, action: Action) => string | undefined;

/** Asks the user; calls `proceed` with the answer. */
export type Confirmation = (message: string, proceed: (agreed: boolean) => void) => void;

/** Out of a drawer, dialog or menu that stands open above the page. */
export interface WayBack {
  take: () => void;
  /** Nothing that was typed gets lost, or what is open asks by itself. */
  isSafe: boolean;
}

type FindWayBack = (isOut: boolean) => WayBack | undefined;

export interface History {
  readonly location: Location;
  readonly action: Action;
  push(to: To, state?: unknown): void;
  replace(to: To, state?: unknown): void;
  go(delta: number): void;
  goBack(): void;
  goForward(): void;
  /**
   * To the page above, such as a list from one of its records. The pages below it are taken out of the way: the next
   * "Back" leads to what came before them. So are those of `ended`, a record that is gone and has its page elsewhere.
   */
  goUpTo(path: string, ended?: string): void;
  /** Leaves the application, unless the customer wants to stay with unsaved work. */
  askToLeave(go: () => void): void;
  listen(listener: LocationListener): () => void;
  block(blocker: Blocker): () => void;
  /** Without a confirmation nothing is held up. */
  confirmWith(confirmation: Confirmation): () => void;
  /** "Back" closes what `find` finds open above the page, in place of leaving the page, or the application (`isOut`). */
  backThrough(find: FindWayBack): () => void;
  /** What screens have handed each other until now is not for the next customer or profile. */
  forgetStates(): void;
  createHref(to: To): string;
}

declare module '@/core/global' {
  interface VeltoGlobal {
    history?: History;
  }
}

/** Several quick presses of "Back" arrive one by one: the browser is brought back once they are over. */
const RETURN_DELAY = 20;
/** A press that comes still later calls the browser off its way back, and it has to be sent again. */
const RETURN_TIMEOUT = 500;
const RETURN_TRIES = 3;

/** As long as a press counts for browsers. */
const LEAVING_TIME = 5000;

/** Browsers forget older entries, and ignore a way back to them. */
const MOST_BEHIND = 49;

/**
 * A browser tells of "Back" only when it has gone there: its address is that of another page, while the last one is still
 * on show. If that page has something to lose, or something open above it, the browser is brought back to its entry
 * first. Then the customer is asked, or what is open closes; whoever agrees to leave is sent on to where "Back" led.
 */
function createHistory(): History {
  /** That of the page on show, wherever the browser is. */
  let entry = readEntry() ?? adoptEntry(0);
  let location = readLocation(entry);
  let lastAction: Action = 'POP';
  const listeners = new Set<LocationListener>();

  let blocker: Blocker | undefined;
  let confirmation: Confirmation | undefined;
  let findWayBack: FindWayBack | undefined;

  /** The page stays on show, whatever the browser does: a question is open, or the browser is still on its way back. */
  let isHeld = false;
  /** The number of the latest question. An answer to an older one does nothing. */
  let question = 0;
  let whenReturned: (() => void) | undefined;
  let returnTimer: ReturnType<typeof setTimeout> | undefined;

  /** The browser is on its way to this entry, and nobody is asked again. The page of `path` takes the place of what stands there. */
  let agreed: { index: number; path?: string } | undefined;
  /** Where the application itself goes back to: that leaves the page, and closes nothing above it. */
  let ownIndex: number | undefined;
  /** The browser is on its way out of the application, over the doorstep. */
  let isLeaving = false;

  const isAtEntry = () => (readEntry() ?? entry).key === entry.key;
  const readBehindNext = () => [...(entry.behind ?? []), location.pathname].slice(-MOST_BEHIND);

  /** A plain link to the very page on show empties its entry in some browsers, without a `popstate`. */
  function refillEntry() {
    if (!readEntry() && hrefOf(pathOfAddress(window.location.href)) === hrefOf(location)) window.history.replaceState(entry, '');
  }

  function settleAt(next: Entry) {
    clearTimeout(returnTimer);
    question++;
    isHeld = false;
    agreed = undefined;
    whenReturned = undefined;
    isLeaving = false;
    entry = next;
  }

  function show(next: Entry, action: Action, isBrowsers?: boolean) {
    settleAt(next);
    location = readLocation(next);
    lastAction = action;
    for (const listener of listeners) listener(location, action, isBrowsers);
  }

  // Holding the page, and asking

  function bringBrowserBack(tries = RETURN_TRIES) {
    clearTimeout(returnTimer);
    returnTimer = setTimeout(() => {
      const away = readEntry();
      if (!away || isAtEntry()) return;
      // An entry that cannot be reached must not hold the customer for ever.
      if (tries === 0) return show(away, 'POP');
      bringBrowserBack(tries - 1);
      // Single steps, since an address replaced by other code leaves a gap in the numbers.
      window.history.go(entry.index > away.index ? 1 : -1);
    }, tries === RETURN_TRIES ? RETURN_DELAY : RETURN_TIMEOUT);
  }

  /** At once, or when the browser is back at the entry of the page on show. */
  function onceBack(run: () => void) {
    if (!isHeld || isAtEntry()) run();
    else whenReturned = run;
  }

  function ask(message: string, go: () => void) {
    const asked = ++question;
    isHeld = true;
    const answer = (isAgreed: boolean) => {
      if (asked !== question) return;
      question++;
      onceBack(() => {
        isHeld = false;
        if (isAgreed) go();
      });
    };
    if (confirmation) confirmation(message, answer);
    else answer(true);
  }

  /** Asks first, if there is something to ask. */
  function leadOn(next: Location | undefined, action: Action, go: () => void) {
    const message = blocker?.(next, action);
    if (message === undefined) onceBack(go);
    else ask(message, go);
  }

  // The first page of a visit

  /**
   * Behind it lies another site, or nothing: "Back" would leave at once, whatever is open or typed, and nothing could hold
   * it up. So the page moves on to an entry of its own, and leaves the first one behind as a doorstep: there "Back" is told.
   */
  function addDoorstep() {
    if (entry.behind || isHeld || velto.loggingOut !== undefined || !isAtEntry()) return;
    // Browsers skip a doorstep that was made without a press.
    if (navigator.userActivation?.isActive === false) return;
    // Whoever is leaving has been asked about what is typed, but may have stayed, and opened something.
    if (!findWayBack?.(true) && (isLeaving || blocker?.(undefined, 'POP') === undefined)) return;
    isLeaving = false;
    refillEntry();
    const { state } = window.history;
    entry = { ...entry, index: entry.index + 1, behind: [] };
    window.history.replaceState({ ...state, key: newKey() }, '');
    window.history.pushState({ ...state, ...entry }, '');
  }

  /** On from the doorstep, out of the application. Where nothing lies behind, the page stays, and has its first entry again. */
  function leaveOver(doorstep: Entry) {
    settleAt({ ...entry, index: doorstep.index, behind: undefined, key: newKey() });
    window.history.replaceState({ ...window.history.state, ...entry }, '', hrefOf(location));
    isLeaving = true;
    setTimeout(() => (isLeaving = false), LEAVING_TIME);
    window.history.back();
  }

  // Where the browser goes: "Back", "Forward", plain links, typed addresses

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
    const isBack = next.index < entry.index;
    // Leaving would call off a sign-out that is on its way.
    const isDoorstep = isBack && entry.behind?.length === 0 && velto.loggingOut === undefined;
    const goOn = (isBrowsers?: boolean) => (isDoorstep ? leaveOver(next) : show(next, action, isBrowsers));
    if (next.index === agreed?.index) {
      if (agreed.path === undefined) return goOn();
      const above: Entry = { index: next.index, key: newKey(), behind: next.behind };
      window.history.replaceState(above, '', hrefOf(resolvePath(agreed.path, agreed.path)));
      return show(above, action);
    }
    if (isHeld) return bringBrowserBack();

    const isOwn = next.index === ownIndex;
    ownIndex = undefined;
    const wayBack = isBack && !isOwn ? findWayBack?.(isDoorstep) : undefined;
    const message = wayBack?.isSafe ? undefined : blocker?.(isDoorstep ? undefined : readLocation(next), action);
    if (message === undefined && !wayBack) {
      // Unlike a press elsewhere, going back doesn't leave the field, which may save only then.
      (document.activeElement as HTMLElement | null)?.blur();
      return goOn(!isOwn);
    }

    bringBrowserBack();
    const leave = () => {
      agreed = { index: next.index };
      window.history.go(next.index - entry.index);
    };
    if (message !== undefined) return ask(message, wayBack?.take ?? leave);
    isHeld = true;
    onceBack(() => {
      isHeld = false;
      wayBack?.take();
    });
  }

  // Where the application goes

  function go(delta: number) {
    ownIndex = entry.index + delta;
    window.history.go(delta);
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
    leadOn({ ...path, state: next.state, key: next.key }, action, () => {
      // `goUpTo` may still be on its way to the entry of this page, which leads on by itself: then the new one belongs there.
      const goesOnTo = action === 'REPLACE' && location.pathname === agreed?.path ? agreed.index : undefined;
      if (action === 'PUSH') {
        refillEntry();
        next.index = entry.index + 1;
        next.behind = readBehindNext();
        window.history.pushState(next, '', hrefOf(path));
      } else {
        next.index = entry.index;
        window.history.replaceState(next, '', hrefOf(path));
      }
      show(next, action);
      if (goesOnTo !== undefined) agreed = { index: goesOnTo, path: path.pathname };
    });
  }

  function goUpTo(path: string, ended?: string) {
    const { behind = [] } = entry;
    const isLeft = (other: string) => other.startsWith(`${path}/`) || other === ended || other.startsWith(`${ended}/`);
    const place = behind.findLastIndex((other) => !isLeft(other));
    const isBehind = behind[place] === path;
    const steps = (isBehind ? place : place + 1) - behind.length;
    if (steps === 0) return write(path, undefined, 'POP');
    // Asked here and not on arrival: by then a form that was just saved counts as typed again.
    leadOn({ ...resolvePath(path, path), state: undefined, key: '' }, 'POP', () => {
      if (agreed) return;
      agreed = { index: entry.index + steps, path: isBehind ? undefined : path };
      window.history.go(steps);
    });
  }

  window.addEventListener('popstate', onMove);
  // Engines that announce a plain link only this way still get their entry numbered.
  window.addEventListener('hashchange', () => !readEntry() && onMove());
  // At once where the browser tells so much: a reload would number an emptied entry anew.
  window.navigation?.addEventListener('currententrychange', refillEntry);
  // Whoever leaves over the doorstep was asked there, and the browser needn't ask again.
  window.addEventListener('beforeunload', (event) => isLeaving && event.stopImmediatePropagation(), true);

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
