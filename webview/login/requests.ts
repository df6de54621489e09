/*
 * Sends the sign-in requests: fetching a challenge, answering it and cancelling. Failures reject
 * and are left to the caller.
 */
import { SIGN_IN_PATH } from '@/api/authentication';
import type { ChallengeAnswer, ChallengeEnvelope } from '@/api/challenges';
import { httpClient } from '@/core/rest';

export const requestChallenge = async (): Promise<ChallengeEnvelope> =>
  (await httpClient.get<ChallengeEnvelope>(SIGN_IN_PATH))?.data;

export const postAnswer = async (answer: ChallengeAnswer): Promise<ChallengeEnvelope> =>
  (await httpClient.post<ChallengeEnvelope>(SIGN_IN_PATH, answer))?.data;

/**
 * Hands back the client's own result, where the other two unwrap its data.
 */
export const postCancel = (token: string) => httpClient.post(`${SIGN_IN_PATH}/cancel`, { token });
