import { useContext } from 'react';
import { host, type ChallengeEnvelope } from '../host-contract';
import { dismissErrors } from './dismissErrors';
import { recoveryText } from './recoveryText';
import { answerChallenge, withFirstItemAnswer } from './requests';
import type { RecoveryStep } from './steps';
import { showReplyMessage } from './showReplyMessage';
import { StepFieldCell } from './StepFieldCell';
import { StartOverContext, useAnswer } from './useAnswer';

interface ResendCodeProps {
  stepData: ChallengeEnvelope;
  state: RecoveryStep;
}

/** For those whose code does not arrive. The code that comes answers the same challenge as the first one. */
export function ResendCode({ stepData, state }: ResendCodeProps) {
  const { AsyncButton, Text, useAppTheme } = host;
  const { palette } = useAppTheme();
  const { isSubmitting } = host.useFormState();
  const answer = useAnswer(useContext(StartOverContext));

  const resend = async () => {
    const request = withFirstItemAnswer(stepData, { type: 'OOB_RESEND', response: 'true' });
    await answer(request, () => answerChallenge(request), (reply) => {
      dismissErrors();
      // The bank may answer with its refusal.
      if ((reply.challenge?.message?.type ?? 'INFO') === 'INFO') host.notifySuccess(recoveryText(state, 'resendSuccess'));
      else showReplyMessage(reply);
    });
  };

  const buttonLook = host.styleClass({
    padding: 0,
    fontWeight: 'bold',
    color: palette.callToAction.main,
    '&:hover': { textDecoration: 'underline' },
  });
  return (
    <StepFieldCell width={12} className="otp-resend-code-field">
      <Text className="resend-text">{recoveryText(state, 'resendText')}</Text>{' '}
      <AsyncButton text className={`resend-btn ${buttonLook}`} disabled={isSubmitting} onClick={resend}>
        {recoveryText(state, 'resendButton')}
      </AsyncButton>
    </StepFieldCell>
  );
}
