import { useState } from 'react';
import type { ChallengeEnvelope } from '../host-contract';
import type { FlowStepProps } from '../recovery/AuthStepForm';
import { dismissErrors } from '../recovery/dismissErrors';
import { SelectDestinationStep } from '../recovery/SelectDestinationStep';
import { showReplyMessage } from '../recovery/showReplyMessage';
import { RecoveryStep } from '../recovery/steps';
import { VerifyCodeStep } from '../recovery/VerifyCodeStep';

const choices: readonly unknown[] = [RecoveryStep.SelectMFAForgotUsername, RecoveryStep.SelectMFAForgotPassword];

const asksForChoice = (envelope: ChallengeEnvelope) => choices.includes(envelope.challenge?.type);

/** The one-time code: where the bank leaves the choice, first the question where to send it. */
export function MfaStep({ stepData, next, onCancel }: FlowStepProps) {
  const [sent, setSent] = useState<{ after: unknown; reply: ChallengeEnvelope }>();
  // A newer reply of the bank takes the place of the one that came with the choice.
  const envelope: ChallengeEnvelope = sent?.after === stepData ? sent!.reply : stepData;

  const takeReply = (reply: ChallengeEnvelope) => {
    dismissErrors();
    // The bank may not be able to send a code there.
    if (!reply.challenge || asksForChoice(reply)) showReplyMessage(reply);
    if (reply.challenge) setSent({ after: stepData, reply });
  };

  return asksForChoice(envelope) ? (
    <SelectDestinationStep
      key={envelope.token}
      stepData={envelope}
      onCancel={onCancel}
      goToVerifyOTPStep={takeReply}
    />
  ) : (
    <VerifyCodeStep stepData={envelope} next={next} onCancel={onCancel} />
  );
}
