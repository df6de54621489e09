import { getLocalStorageItem, setLocalStorageItem } from '@/core/browser';
import { getState } from '@/core/global';
import { isPageLeft } from '@/core/rest';
import { getActiveLoginId, getActiveProfileId } from '@/core/session';

/** An order that the bank hasn't answered. It outlasts page and sign-out, for a day. */
interface Note {
  id: number;
  at: number;
  /** The customer and the profile, as a hash. */
  owner: string;
  /** By what the same order is known again, as a hash. */
  subject?: string;
  /** Where to look for it, as long as nobody has read that it may have gone through. */
  place?: string;
}

const KEY = 'orders.unanswered';
const DAY = 86_400_000;
/** Milliseconds after which a message in view counts as read. */
const READING_TIME = 10_000;

/** So short that many customers, payees and amounts share each: who tries them all out still doesn't know which it was. */
function hash(...parts: unknown[]): string {
  let sum = 0x811c9dc5;
  for (const character of parts.join(' ')) sum = Math.imul(sum ^ character.codePointAt(0)!, 0x01000193);
  return (sum >>> 16).toString(36);
}

/** Another profile has other payees by the same ids. */
const getOwner = () => [getActiveLoginId(getState()), getActiveProfileId(getState())];

/** For browsers that keep nothing. */
let remembered: Note[] = [];
/** Sent or told by this very page. */
const knownHere = new Set<number>();

function readNotes(): Note[] {
  const kept = getLocalStorageItem(KEY);
  try {
    const notes = kept === undefined ? remembered : (JSON.parse(kept ?? '[]') as Note[]);
    return notes.filter(({ at }) => Math.abs(Date.now() - at) < DAY);
  } catch {
    // Whatever stands there mustn't keep anybody from paying.
    return [];
  }
}

function changeNotes(change: (notes: Note[]) => Note[]): void {
  remembered = change(readNotes());
  setLocalStorageItem(KEY, remembered.length ? remembered : null, JSON.stringify);
}

/** Not at once: phones end pages that nobody looks at, and some browsers report a lost answer while they leave the page. */
function noteRead(ids: number[]): void {
  const timer = setInterval(() => {
    if (document.hidden) return;
    clearInterval(timer);
    const asRead = ({ place: _place, ...note }: Note) => (note.subject ? [note] : []);
    changeNotes((notes) => notes.flatMap((note) => (ids.includes(note.id) ? asRead(note) : [note])));
  }, READING_TIME);
}

/** Notes an order before it leaves, since a page can end without a word. Call what it returns with the order's end. */
export function noteSending(place: string, subject?: string): (end: 'done' | 'refused' | 'unknown') => void {
  const note: Note = { id: Math.random(), at: Date.now(), owner: hash(...getOwner()), place };
  if (subject !== undefined) note.subject = hash(...getOwner(), subject);
  const withoutThis = (notes: Note[]) => notes.filter(({ id }) => id !== note.id);
  const put = () => changeNotes((notes) => [...withoutThis(notes), note]);
  knownHere.add(note.id);
  put();
  return (end) => {
    // Whoever has signed out meanwhile reads no outcome here: the next page tells where to look for it.
    if (isPageLeft()) return;
    // A refusal says nothing about the same order before. Who sent it again all the same has decided about that one.
    if (end === 'refused') changeNotes(withoutThis);
    else if (end === 'done') changeNotes((notes) => withoutThis(notes).filter((one) => !subject || one.subject !== note.subject));
    else {
      put();
      noteRead([note.id]);
    }
  };
}

/** Whether this customer has sent the same within a day, and no answer told what became of it. */
export const isUnanswered = (subject: string): boolean =>
  readNotes().some((note) => note.subject === hash(...getOwner(), subject));

/**
 * Where this customer should look for what was on its way when its page ended, or still is in another window. Each page
 * tells of it once; asked for one `place`, only of what is seen there.
 */
export function takeUnanswered(place?: string): string[] {
  const owner = hash(...getOwner());
  const notes = readNotes().filter(
    (note) => note.place && note.place === (place ?? note.place) && note.owner === owner && !knownHere.has(note.id),
  );
  const ids = notes.map(({ id }) => id);
  for (const id of ids) knownHere.add(id);
  if (ids.length) noteRead(ids);
  return [...new Set(notes.map((note) => note.place!))];
}
