import { buildActionAnswer, type AuthChallenge, type ChallengeAction } from '@/api/challenges';
import { notifyError } from '@/ui-kit/notifications';
import type { ChallengeContextValue } from '../ChallengeContext';

/** Answers the challenge with one of its actions; without effect when the challenge doesn't offer it. */
export function useActionAnswer(challenge: AuthChallenge, submit: ChallengeContextValue['submit']) {
  return async (action: ChallengeAction, onSuccess?: () => void) => {
    const answer = buildActionAnswer(challenge, action);
    if (answer.items.length === 0) return;
    try {
      const { challenge: next } = await submit(answer);
      // The bank may answer with its refusal, which is told by then.
      if ((next?.message?.type ?? 'INFO') === 'INFO') onSuccess?.();
    } catch (error) {
      notifyError({ message: error });
    }
  };
}
