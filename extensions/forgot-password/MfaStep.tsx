import { useState } from 'react';
import type { ChallengeEnvelope } from '../host-contract';
import type { FlowStepProps } from '../recovery/AuthStepForm';
import { SelectDestinationStep } from '../recovery/SelectDestinationStep';
import { RecoveryStep } from '../recovery/steps';
import { VerifyCodeStep } from '../recovery/VerifyCodeStep';

const choices: readonly unknown[] = [RecoveryStep.SelectMFAForgotUsername, RecoveryStep.SelectMFAForgotPassword];

/** The one-time code: where the bank leaves the choice, first the question where to send it. */
export function MfaStep({ stepData, next, onCancel }: FlowStepProps) {
  const [sent, setSent] = useState<{ after: unknown; reply: ChallengeEnvelope }>();
  // A newer reply of the bank takes the place of the one that came with the choice.
  const envelope: ChallengeEnvelope = sent?.after === stepData ? sent!.reply : stepData;
  return choices.includes(envelope.challenge?.type) ? (
    <SelectDestinationStep
      stepData={envelope}
      onCancel={onCancel}
      goToVerifyOTPStep={(reply) => setSent({ after: stepData, reply })}
    />
  ) : (
    <VerifyCodeStep stepData={envelope} next={next} onCancel={onCancel} />
  );
}
