import { createContext, useContext } from 'react';
import type { AuthChallenge, ChallengeEnvelope } from '@/api/challenges';

export interface ChallengeContextValue {
  /** Posts the answer; resolves once the reply has been dealt with, rejects with the request's failure. */
  submit(answer: AuthChallenge): Promise<ChallengeEnvelope>;
  cancel(): Promise<void>;
  isSubmitting: boolean;
}

export const ChallengeContext = createContext<ChallengeContextValue>({
  submit: async (challenge) => ({ challenge, isAuthenticated: false, previousItems: [] }),
  cancel: async () => {},
  isSubmitting: false,
});

export const useChallenge = () => useContext(ChallengeContext);

/** What every step screen gets. */
export interface StepProps {
  challenge: AuthChallenge;
  submit: ChallengeContextValue['submit'];
  cancel: ChallengeContextValue['cancel'];
}
