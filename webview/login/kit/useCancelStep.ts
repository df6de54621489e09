import { notifyError } from '@/ui-kit/notifications';
import { useChallenge } from '../ChallengeContext';

/** Cancels the step once `beforeCancel` resolves; the step stays when it rejects. */
export function useCancelStep(beforeCancel: () => Promise<unknown>): () => void {
  const { cancel } = useChallenge();
  const proceed = () => cancel().catch((error: unknown) => notifyError({ message: error }));
  return () => void beforeCancel().then(proceed, () => {});
}
