/*
 * Asks for the code sent to the customer's destination and answers the challenge with it. The
 * destination item decides whether there is a form at all, and goes into the answer along with the
 * code. An optional item for remembering the device adds a checkbox and one more answer item.
 * Sending the code again goes straight through `submit`, beside the form's own path.
 */
import { AuthChallengeItemType, buildCodeAnswer, findChallengeItem, findDestinationItem, toAnswerItem } from '@/api/challenges';
import { TokenInput } from '@/consent/public';
import { escapeHtml, translate } from '@/core/l10n';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { schema } from '@/ui-kit/validation';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { ResendOTPCode } from '../kit/ResendOTPCode';
import { StepWithoutChoice } from '../kit/StepWithoutChoice';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';
import { LoginStepLayout } from '../layout/LoginStepLayout';

/**
 * Names the form field that holds the code, so it must match the key in `initialValues`. Kept
 * outside the component, the array stays the same one across renders.
 */
const secrets = ['otpCode'];

function VerifyCode({ challenge, submit, onBeforeCancel }: GuardedStepProps) {
  // Its value is escaped before it goes into the translated sentence, and a missing value becomes
  // an empty string.
  const destination = findDestinationItem(challenge);
  // Absent when the challenge does not offer it. The checkbox and the extra answer item both
  // depend on this, so neither appears without the other.
  const rememberItem = findChallengeItem(challenge, AuthChallengeItemType.RememberDevice);
  const heading = translate('login.out-of-band.heading');
  return (
    <LoginStepLayout>
      {!destination ? (
        <StepWithoutChoice title={heading} onBeforeCancel={onBeforeCancel} />
      ) : (
        <ChallengeStepForm
          formName="verify-otp-form"
          challenge={challenge}
          secrets={secrets}
          initialValues={{ otpCode: '', rememberDevice: false }}
          validationSchema={() =>
            schema.object({ otpCode: schema.string().required(translate('login.out-of-band.error')) })
          }
          beforeSubmit={({ otpCode, rememberDevice }) => {
            // The form is rendered only when `destination` exists, so it is defined here.
            const answer = buildCodeAnswer(otpCode, challenge, destination);
            // An unticked box is answered as well, with the string 'false'; the item is left out
            // only when the challenge has none.
            if (rememberItem) answer.items.push(toAnswerItem(rememberItem, String(rememberDevice)));
            return answer;
          }}
        >
          <div className="login-form-fields">
            <FormHeader
              title={heading}
              subTextId="otp-sent"
              subText={translate('login.out-of-band', { destination: escapeHtml(destination.value ?? '') })}
            />
            <TokenInput
              name="otpCode"
              aria-describedby="otp-sent"
              aria-label={translate('login.out-of-band.input-label')}
              placeholder={translate('login.out-of-band.placeholder')}
            />
            {rememberItem && <CheckboxField name="rememberDevice" label={translate('login.remember-device')} />}
            <ResendOTPCode challenge={challenge} challengeSubmit={submit} />
          </div>
          <ChallengeFormActions
            className="fixed-sm-bottom"
            submitText={translate('login.out-of-band.select.btn.verify-code')}
            beforeCancel={onBeforeCancel}
          />
        </ChallengeStepForm>
      )}
    </LoginStepLayout>
  );
}

export const VerifyOTP = withNavPrompt(VerifyCode);
