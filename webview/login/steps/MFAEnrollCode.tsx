import { buildCodeAnswer, findDestinationItem } from '@/api/challenges';
import { TokenInput } from '@/consent/public';
import { escapeHtml, translate } from '@/core/l10n';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { schema } from '@/ui-kit/validation';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { LoginMFAEnrollStepLayout } from '../kit/LoginMFAEnrollStepLayout';
import { ResendOTPCode } from '../kit/ResendOTPCode';
import { RestartMFALink } from '../kit/RestartMFALink';
import { StepWithoutChoice } from '../kit/StepWithoutChoice';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';

const secrets = ['otpCode'];

function EnrollCode({ challenge, submit, onBeforeCancel }: GuardedStepProps) {
  const destination = findDestinationItem(challenge);
  const heading = translate(`credentials.mfa-code.${destination?.type.toLowerCase() ?? 'sms'}.heading`);
  return (
    <LoginMFAEnrollStepLayout currentMFAStep={challenge.type}>
      {!destination ? (
        <StepWithoutChoice title={heading} onBeforeCancel={onBeforeCancel} />
      ) : (
        <ChallengeStepForm
          formName="mfa-enroll-code-form"
          challenge={challenge}
          secrets={secrets}
          initialValues={{ otpCode: '' }}
          validationSchema={() =>
            schema.object({ otpCode: schema.string().required(translate('credentials.mfa-code.error')) })
          }
          beforeSubmit={({ otpCode }) => buildCodeAnswer(otpCode, challenge, destination)}
        >
          <div className="login-form-fields">
            <FormHeader
              title={heading}
              subText={translate('credentials.mfa-code.description', {
                destination: escapeHtml(destination.value ?? ''),
              })}
            />
            <TokenInput
              name="otpCode"
              aria-label={translate('credentials.mfa-code.input-label')}
              placeholder={translate('credentials.mfa-code.placeholder')}
            />
            <ResendOTPCode challenge={challenge} challengeSubmit={submit} />
          </div>
          <div className="fixed-sm-bottom">
            <RestartMFALink challenge={challenge} challengeSubmit={submit} />
            <ChallengeFormActions
              submitText={translate('credentials.mfa-code.btn.submit')}
              cancelText={translate('credentials.mfa-code.btn.cancel')}
              beforeCancel={onBeforeCancel}
            />
          </div>
        </ChallengeStepForm>
      )}
    </LoginMFAEnrollStepLayout>
  );
}

export const MFAEnrollCode = withNavPrompt(EnrollCode);
