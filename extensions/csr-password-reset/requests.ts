/*
 * Sends the requests of the reset and looks up items in a challenge. A GET begins, a POST to the
 * same path answers, and one to /cancel ends it.
 */
import axios from 'axios';
import type { ChallengeEnvelope, ChallengeItem } from '../host-contract';

export type CsrChallenge = NonNullable<ChallengeEnvelope['challenge']>;

const path = '/v4/auth/csr-password-reset';

export async function startReset(): Promise<ChallengeEnvelope> {
  const { data } = await axios.get<ChallengeEnvelope>(path);
  return data;
}

export async function answerReset(envelope: ChallengeEnvelope, challenge: CsrChallenge): Promise<ChallengeEnvelope> {
  // The answered challenge comes last so that it replaces the one in the envelope; the envelope's
  // other properties go back as they came.
  const { data } = await axios.post<ChallengeEnvelope>(path, { ...envelope, challenge });
  return data;
}

/** Answers where the bank wants the customer to go on, often nowhere in particular. */
export async function cancelReset(): Promise<string> {
  const { data } = await axios.post<string | undefined>(`${path}/cancel`);
  return data || '';
}

export const findItem = ({ items }: CsrChallenge, type: ChallengeItem['type']): ChallengeItem | undefined =>
  items?.find((item) => item.type === type);

/**
 * Empty when the item is missing or has no value.
 */
export const getChallengeUsername = (challenge: CsrChallenge): string => findItem(challenge, 'USER_NAME')?.value ?? '';
