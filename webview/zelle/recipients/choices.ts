/*
 * Turns the saved recipients and the phone's contacts into the lists a customer picks from.
 * Without a search, orderRecipientChoices splits the recipients into the latest used and the rest
 * and leaves hits empty. With one, it fills hits through matchesSearch instead, and offers the
 * search text itself as candidate when nothing matches. Nothing here keeps state or alters the
 * arrays passed in.
 */
import type { ZelleRecipient } from '@/api/zelle';
import { searchable } from '@/ui-kit/search/searchable';
import { getRecipientToken, getZelleRecipientName } from '../model/recipient';
import { normalizeZelleToken } from '../model/tokens';
import { ZelleWorksheetType } from '../state/records';

/** One e-mail address or phone number of a contact on the phone. */
export interface ReadyContact {
  id: string;
  name: string;
  token: string;
  /** The network knows it. */
  enrolled: boolean;
}

export type RecipientChoice = ZelleRecipient | ReadyContact;

/**
 * The mere presence of the key decides, so a contact must never be given a providers field.
 */
export const isDeviceContact = (choice: RecipientChoice): choice is ReadyContact => !('providers' in choice);

export const getChoiceName = (choice: RecipientChoice): string =>
  isDeviceContact(choice) ? choice.name : getZelleRecipientName(choice);

const getChoiceToken = (choice: RecipientChoice) => (isDeviceContact(choice) ? choice.token : getRecipientToken(choice));

/** Whether a search finds it: by its names, or by its token however that is written. */
export function matchesSearch(choice: RecipientChoice, search: string): boolean {
  const wanted = searchable(search.trim());
  const token = getChoiceToken(choice) ?? '';
  const names = [choice.name, isDeviceContact(choice) ? '' : choice.nickname, token];
  // Digits count only when the search looks like a phone number: "(555) 12" becomes "55512", while
  // "ann 5" gives ''. The check for '' below is needed because every string includes the empty
  // one.
  const wantedDigits = /^[\d\s().+-]+$/.test(wanted) ? wanted.replace(/\D/g, '') : '';
  return (
    names.some((name) => searchable(name).includes(wanted)) ||
    (wantedDigits !== '' && normalizeZelleToken({ token }).includes(wantedDigits))
  );
}

const byName = <Choice extends RecipientChoice>(choices: Choice[]): Choice[] =>
  choices
    .map((choice) => ({ choice, name: choice.name.trim().toUpperCase() }))
    .sort((a, b) => (a.name < b.name ? -1 : a.name > b.name ? 1 : 0))
    .map(({ choice }) => choice);

/**
 * A missing or unreadable date parses to NaN, which would upset the sorting; 0 puts such a
 * recipient last.
 */
const lastUsedAt = ({ providers }: ZelleRecipient) => Date.parse(providers?.[0]?.lastUsed ?? '') || 0;

const SUGGESTED = 6;

export interface OrderedChoices {
  suggested: ZelleRecipient[];
  others: ZelleRecipient[];
  /** Of the phone's contacts those whom the network knows. */
  enrolledContacts: ReadyContact[];
  hits: RecipientChoice[];
  /** What was searched for and not found may be somebody new. */
  candidate?: string;
}

export function orderRecipientChoices(
  recipients: ZelleRecipient[],
  contacts: ReadyContact[],
  search: string,
  type: ZelleWorksheetType | undefined,
): OrderedChoices {
  const enrolled = contacts.filter(({ enrolled: isEnrolled }) => isEnrolled);
  if (search.trim()) {
    // Contacts not enrolled can be found only when the worksheet is for sending.
    const others = type === ZelleWorksheetType.Send ? contacts.filter(({ enrolled: isEnrolled }) => !isEnrolled) : [];
    const hits = byName([...recipients, ...enrolled, ...others].filter((choice) => matchesSearch(choice, search)));
    return { suggested: [], others: [], enrolledContacts: byName(enrolled), hits, candidate: hits.length ? undefined : search.trim() };
  }
  // Copied first because sort works in place. Of eight recipients the six latest are suggested,
  // and the other two follow by name.
  const latest = [...recipients].sort((a, b) => lastUsedAt(b) - lastUsedAt(a));
  return {
    suggested: latest.slice(0, SUGGESTED),
    others: byName(latest.slice(SUGGESTED)),
    enrolledContacts: byName(enrolled),
    hits: [],
  };
}
