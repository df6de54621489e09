/*
 * Picks the contact entry that a screen shows and puts the edited value back into the list, where
 * withContact finds the entry by object identity, so it has to come from that same list.
 */
import type { ContactDestination } from '@/core/session/types';

export type Contact = Partial<ContactDestination>;

/** The server's label of each number that the screens know. */
export const phoneFields = [
  ['WORK', 'workPhone'],
  ['HOME', 'homePhone'],
  ['MOBILE', 'mobilePhone'],
] as const;

/**
 * A primary entry without a value is passed over; if no other qualifies, the first entry is shown,
 * and an empty list gives undefined.
 */
export const shownEmail = (addresses: readonly Contact[] = []) =>
  addresses.find(({ primary, value }) => primary && value) ?? addresses[0];

export const shownPhone = (numbers: readonly Contact[] = [], label: string) => numbers.find((number) => number.label === label);

export const newEmail = (value: string): Contact => ({
  type: 'EMAIL',
  label: 'PRIMARY',
  primary: true,
  outOfBand: false,
  defaultDest: false,
  value,
});

export const newPhone = (label: string, value: string): Contact => ({
  type: 'PHONE',
  label,
  value,
  primary: false,
  outOfBand: false,
  defaultDest: false,
});

/** Changes the entry that was shown; the others are not the screen's to touch. */
export function withContact(list: readonly Contact[], shown: Contact | undefined, value: string, create: () => Contact): Contact[] {
  if (!shown) return value ? [...list, create()] : [...list];
  if (!value) return list.filter((one) => one !== shown);
  // A changed entry keeps its other fields, and an unchanged one stays the same object.
  return list.map((one) => (one === shown && one.value !== value ? { ...one, value } : one));
}
