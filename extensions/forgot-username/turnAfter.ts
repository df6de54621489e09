import type { ChallengeEnvelope } from '../host-contract';
import type { Turn } from '../recovery/RecoveryWizard';
import type { StepData } from '../recovery/requests';
import { RecoveryStep, type StepState } from '../recovery/steps';

type Reply = (Partial<ChallengeEnvelope> & { username?: string }) | undefined;

/** The bank tells the name in a challenge, or plainly. */
function readUsername(reply: Reply): string | undefined {
  const { challenge, username } = reply ?? {};
  return challenge ? challenge.items?.find(({ type }) => type === 'USER_NAME')?.value : username;
}

/** Only a user name ends the flow. Without one the question stands, or another one that the bank has sent. */
export function turnAfter(state: StepState, reply: StepData, question: StepData): Turn {
  if (state === RecoveryStep.VerificationForgotUsername) {
    return { position: reply?.recoveryQuestion ? 1 : 0, stepData: reply };
  }
  const username = readUsername(reply);
  if (username) return { position: 2, stepData: reply, username };
  return { position: 1, stepData: reply?.recoveryQuestion ? reply : question };
}
