import { velto } from '@/core/global';

export type EventListener<Detail = any> = (detail: Detail) => void;

export interface RouteListener {
  /** Selector of the element to wait for on the page. */
  domSelector: string;
  onSuccess: (element: Element) => void;
}

const segmentsOf = (path: string) =>
  path
    .replace(/[?#].*$/, '')
    .split('/')
    .filter(Boolean);

function matchesPattern(pattern: string, path: string): boolean {
  const expected = segmentsOf(pattern);
  const actual = segmentsOf(path);
  return (
    expected.length === actual.length &&
    expected.every((segment, index) => segment.startsWith(':') || segment === actual[index])
  );
}

/** A listener may belong to an extension: its failure must not reach a sender that has just moved money. */
function runGuarded(run: () => void) {
  try {
    run();
  } catch (error) {
    console.error(error);
  }
}

/**
 * Signals between parts of the page that do not know each other: named events
 * with an optional detail, and listeners that get an element of a page once the
 * user has gone there.
 */
export class EventService {
  private readonly listeners = new Map<string, Set<EventListener>>();
  private readonly routeListeners: (RouteListener & { pattern: string })[] = [];
  private stopWaiting: (() => void)[] = [];

  addEventListener = <Detail = any>(name: string, listener: EventListener<Detail>): void => {
    const named = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, named.add(listener));
  };

  removeEventListener = (name: string, listener: EventListener): void => {
    this.listeners.get(name)?.delete(listener);
  };

  dispatchEvent = (name: string, detail?: unknown): void => {
    // A copy, since listeners may add and remove listeners.
    for (const listener of Array.from(this.listeners.get(name) ?? [])) runGuarded(() => listener(detail));
  };

  addRouteListener = (pattern: string, listener: RouteListener): void => {
    this.routeListeners.push({ pattern, ...listener });
  };

  /** Elements of the page the user has left are no longer waited for. */
  executeRouteListeners = (path: string): void => {
    for (const stop of this.stopWaiting.splice(0)) stop();
    for (const listener of this.routeListeners) {
      if (matchesPattern(listener.pattern, path)) this.waitForElement(listener);
    }
  };

  private waitForElement({ domSelector, onSuccess }: RouteListener): void {
    const find = () => document.querySelector(domSelector);
    const present = find();
    if (present) {
      runGuarded(() => onSuccess(present));
      return;
    }
    const observer = new MutationObserver(() => {
      const element = find();
      if (!element) return;
      observer.disconnect();
      runGuarded(() => onSuccess(element));
    });
    observer.observe(document.documentElement, { childList: true, subtree: true, attributes: true });
    this.stopWaiting.push(() => observer.disconnect());
  }
}

declare module '@/core/global' {
  interface VeltoGlobal {
    eventService?: EventService;
  }
}

export const eventService = (velto.eventService ??= new EventService());
