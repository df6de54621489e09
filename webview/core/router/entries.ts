import { getSessionStorageItem, setSessionStorageItem } from '@/core/browser/storage';
import { velto } from '@/core/global';
import { hrefOf, pathOfAddress, type Location } from './location';

/** What the application keeps in `window.history.state`, for each entry of the browser's history. */
export interface Entry {
  /** Counts up from the first page of a visit: it tells "Back" from "Forward". */
  index: number;
  key: string;
  /** The paths of the pages behind it. Absent on the first page, and empty once that stands above its doorstep. */
  behind?: string[];
  /** What one screen hands the next. */
  state?: unknown;
  /** Whose state it is: the browser keeps it for longer than its customer stays. */
  visit?: string;
}

export const newKey = () => Math.random().toString(36).slice(2, 10);

/** Session storage key of a random text. Every sign-out empties that storage. */
const VISIT = 'veltoVisit';

/** Where nothing can be stored, a visit ends with its page. */
let visitHere = newKey();

export function readVisit(): string {
  const visit = getSessionStorageItem(VISIT);
  if (visit) return visit;
  // A page that opens while the sign-out is on its way begins no new visit: the next customer would find its state.
  if (velto.loggingOut === undefined) setSessionStorageItem(VISIT, newKey());
  return getSessionStorageItem(VISIT) ?? visitHere;
}

export function endVisit(): void {
  setSessionStorageItem(VISIT, null);
  visitHere = newKey();
}

/** The entry where the browser is. A plain link or a typed address has made one that isn't numbered yet. */
export function readEntry(): Entry | undefined {
  const entry = window.history.state as Entry | null;
  return typeof entry?.index === 'number' ? entry : undefined;
}

export const readLocation = (entry: Entry): Location => ({
  ...pathOfAddress(window.location.href),
  state: entry.visit === readVisit() ? entry.state : undefined,
  key: entry.key,
});

/** Numbers such an entry, and takes the slash off its address. */
export function adoptEntry(index: number, behind?: string[]): Entry {
  const entry: Entry = { index, key: newKey(), behind };
  const path = pathOfAddress(window.location.href);
  window.history.replaceState(entry, '', window.location.hash ? hrefOf(path) : undefined);
  return entry;
}
