import { SIGN_IN_PATH } from '@/api/authentication';
import { httpClient } from '@/core/rest';
import type { ChallengeAnswer, ChallengeEnvelope } from './protocol';

export const requestChallenge = async (): Promise<ChallengeEnvelope> =>
  (await httpClient.get<ChallengeEnvelope>(SIGN_IN_PATH))?.data;

export const postAnswer = async (answer: ChallengeAnswer): Promise<ChallengeEnvelope> =>
  (await httpClient.post<ChallengeEnvelope>(SIGN_IN_PATH, answer))?.data;

export const postCancel = (token: string) => httpClient.post(`${SIGN_IN_PATH}/cancel`, { token });
