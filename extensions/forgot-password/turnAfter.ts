import type { ChallengeEnvelope } from '../host-contract';
import type { Turn } from '../recovery/RecoveryWizard';
import { RecoveryStep, type StepState } from '../recovery/steps';

type Reply = Partial<ChallengeEnvelope> | undefined;

/**
 * The flow goes on to the next step, unless the bank names another one, above all the one just answered: an accepted
 * request is not an accepted answer.
 */
export function turnAfter(states: readonly StepState[], state: StepState, reply: Reply, answered: Reply): Turn {
  const position = states.indexOf(state);
  const { type, message } = reply?.challenge ?? {};
  const asked = states.indexOf(
    (type === RecoveryStep.SelectMFAForgotPassword ? RecoveryStep.MFAForgotPassword : type) as StepState,
  );
  const asksAgain = type !== undefined && (type === answered?.challenge?.type || message?.type === 'ERROR');
  return { position: asked >= 0 ? asked : asksAgain ? position : position + 1, stepData: reply };
}
