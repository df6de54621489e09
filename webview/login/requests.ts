import { httpClient } from '@/core/rest';
import type { ChallengeAnswer, ChallengeEnvelope } from './protocol';

const CHALLENGE = '/v3/auth/challenge';

export const requestChallenge = async (): Promise<ChallengeEnvelope> =>
  (await httpClient.get<ChallengeEnvelope>(CHALLENGE))?.data;

export const postAnswer = async (answer: ChallengeAnswer): Promise<ChallengeEnvelope> =>
  (await httpClient.post<ChallengeEnvelope>(CHALLENGE, answer))?.data;

export const postCancel = (token: string) => httpClient.post(`${CHALLENGE}/cancel`, { token });
