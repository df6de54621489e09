import type { AuthChallenge, ChallengeEnvelope, ChallengeItem } from '@/api/challenge-records';

export type { AuthChallenge, ChallengeEnvelope, ChallengeItem };

/** An envelope that asks for something. */
export type AskingEnvelope = ChallengeEnvelope & { challenge: AuthChallenge };

export type ItemType = ChallengeItem['type'];

export const itemsOfType = ({ items }: AuthChallenge, types: ItemType[]): ChallengeItem[] =>
  items.filter(({ type }) => types.indexOf(type) >= 0);

export const hasItem = (challenge: AuthChallenge, type: ItemType): boolean => itemsOfType(challenge, [type]).length > 0;

/** A screen can't be described without what it is about: the app hears of it by the exception. */
export function required<T>(value: T | null | undefined, name: string): T {
  if (value == null) throw new Error(`The challenge has no ${name}.`);
  return value;
}

export function lastItemOfType(challenge: AuthChallenge, types: ItemType[]): ChallengeItem {
  const found = itemsOfType(challenge, types);
  return required(found[found.length - 1], types.join(' or '));
}

export const fieldOf = (item: ChallengeItem) => required(item.field, `field in its ${item.type} item`);

export const hasCancelConfirmHint = (challenge: AuthChallenge): boolean =>
  itemsOfType(challenge, ['HINT']).some(({ value }) => value === 'cancel-confirm');

export const DESTINATIONS: ItemType[] = ['EMAIL', 'SMS', 'VOICE'];
