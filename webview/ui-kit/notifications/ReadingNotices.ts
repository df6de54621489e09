import { isReading } from '@/core/rest';
import { history } from '@/core/router';

/** The request of a reading that failed; undefined for every other message. */
const readingOf = (message: unknown) => (isReading(message) ? message.config : undefined);

/** Parts of a page often ask for the same, and fail for one reason. */
const subjectOf = (message: unknown) => readingOf(message)?.url?.replace(/\?.*/, '');

interface Toasts {
  hide(toast: Element): void;
  leaveRefusals(isBrowsers?: boolean): void;
}

/** Toasts about what could not be read: they belong to the page that wanted it, and most pages tell of it themselves. */
export class ReadingNotices {
  private readonly shown = new Map<Element, unknown>();
  private readonly toldInPlace = new Set<unknown>();
  /** The page on show; more than one address where it has led on by itself. */
  private readonly addresses = new Set<string>();

  constructor(private readonly service: Toasts) {
    let page = history.location.pathname;
    this.addresses.add(history.createHref(page));
    history.listen(({ pathname }, action, isBrowsers) => {
      if (pathname !== page) {
        service.leaveRefusals(isBrowsers);
        if (action !== 'REPLACE') {
          this.end();
          this.addresses.clear();
        }
      }
      page = pathname;
      this.addresses.add(history.createHref(page));
    });
  }

  /** Whether the customer has left the page, or reads it there. */
  isSuperfluous(message: unknown): boolean {
    const reading = readingOf(message);
    if (!reading) return false;
    const address = reading.headers?.['X-Velto-Hash'] as string | undefined;
    const isLeft = address !== undefined && !this.addresses.has(address.replace(/\?.*/, ''));
    return isLeft || [...this.toldInPlace].some((failure) => subjectOf(failure) === subjectOf(message));
  }

  add(toast: Element, message: unknown): void {
    if (readingOf(message)) this.shown.set(toast, message);
  }

  /** The place itself says what it could not load, until the returned function is called. */
  tellInPlace(failure: unknown): (() => void) | undefined {
    if (!readingOf(failure)) return undefined;
    this.toldInPlace.add(failure);
    this.end((message) => subjectOf(message) === subjectOf(failure));
    return () => void this.toldInPlace.delete(failure);
  }

  end(isOver: (message: unknown) => boolean = () => true): void {
    for (const [toast, message] of this.shown) {
      if (!isOver(message)) continue;
      this.service.hide(toast);
      this.shown.delete(toast);
    }
  }
}
