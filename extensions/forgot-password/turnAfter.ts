import type { ChallengeEnvelope } from '../host-contract';
import type { Turn } from '../recovery/RecoveryWizard';
import { RecoveryStep, type StepState } from '../recovery/steps';

type Reply = Partial<ChallengeEnvelope> | undefined;

/**
 * The flow goes on to the next step, unless the bank names another one, above all the one just answered: an accepted
 * request is not an accepted answer. The names of the steps before the code say nothing: some banks call their question
 * by one of them.
 */
export function turnAfter(states: readonly StepState[], state: StepState, reply: Reply, answered: Reply): Turn {
  const position = states.indexOf(state);
  const { type, message } = reply?.challenge ?? {};
  const named = type === RecoveryStep.SelectMFAForgotPassword ? RecoveryStep.MFAForgotPassword : type;
  const asked = states.indexOf(named as StepState);
  if (asked >= states.indexOf(RecoveryStep.MFAForgotPassword)) return { position: asked, stepData: reply };

  const isRefused = message?.type === 'ERROR' || (type !== undefined && type === answered?.challenge?.type);
  if (isRefused) return { position, stepData: reply };

  // The first step asks nobody, and after the last there is nothing left to ask.
  const needsChallenge = state !== RecoveryStep.ForgotPassword && position < states.length - 1;
  if (needsChallenge && !reply?.challenge) return { position, stepData: answered };
  return { position: position + 1, stepData: reply };
}
