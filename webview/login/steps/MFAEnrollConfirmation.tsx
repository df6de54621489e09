import { AuthChallengeType } from '@/api/challenges';
import { LoginMFAEnrollStepLayout } from '../kit/LoginMFAEnrollStepLayout';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';
import { MFAEnrollAnother } from './MFAEnrollAnother';
import { MFAEnrollComplete } from './MFAEnrollComplete';

function EnrollConfirmation(props: GuardedStepProps) {
  const { type } = props.challenge;
  const Content = type === AuthChallengeType.MfaEnrollAnother ? MFAEnrollAnother : MFAEnrollComplete;
  return (
    <LoginMFAEnrollStepLayout currentMFAStep={type}>
      <Content {...props} />
    </LoginMFAEnrollStepLayout>
  );
}

export const MFAEnrollConfirmation = withNavPrompt(EnrollConfirmation);
