import type { SessionData } from './types';

/** Tells one customer's session from another's. */
export const identityOf = ({ startupKey, profiles }: Pick<SessionData, 'startupKey' | 'profiles'>): string =>
  JSON.stringify([startupKey ?? null, profiles[0]?.loginId ?? null]);

/** The answer to the question who is signed in was none of the bank's. */
export class NoSessionData extends Error {}

/** A network's own page in place of the bank's answer must not pass for a session. */
export const isSessionData = (data: Partial<SessionData> | undefined): data is SessionData =>
  Array.isArray(data?.profiles);
