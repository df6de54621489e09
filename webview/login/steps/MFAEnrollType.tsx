import { AuthChallengeItemType, buildItemAnswer } from '@/api/challenges';
import { DisclosureService, DisclosureView } from '@/consent/public';
import { translate } from '@/core/l10n';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { schema } from '@/ui-kit/validation';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { LoginMFAEnrollStepLayout } from '../kit/LoginMFAEnrollStepLayout';
import { StepWithoutChoice } from '../kit/StepWithoutChoice';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';
import { buildChallengeOptions, firstEnabledOptionValue } from './challengeOptions';

function EnrollType({ challenge, onBeforeCancel }: GuardedStepProps) {
  const options = buildChallengeOptions(challenge, AuthChallengeItemType.Otp);
  const heading = translate('credentials.mfa-factor.heading');
  return (
    <LoginMFAEnrollStepLayout currentMFAStep={challenge.type}>
      {options.length === 0 ? (
        <StepWithoutChoice title={heading} onBeforeCancel={onBeforeCancel} />
      ) : (
        <ChallengeStepForm
          formName="mfa-enroll-type-selection-form"
          challenge={challenge}
          initialValues={{ enrollmentType: firstEnabledOptionValue(options) }}
          validationSchema={() =>
            schema.object({ enrollmentType: schema.string().required(translate('credentials.mfa-factor.error')) })
          }
          beforeSubmit={({ enrollmentType }) => {
            const chosen = challenge.items.find(({ id }) => String(id) === enrollmentType);
            return buildItemAnswer(challenge, chosen, chosen?.value);
          }}
        >
          <div className="login-form-fields">
            <FormHeader
              title={heading}
              subTitle="credentials.mfa-factor.subheading"
              subText={translate('credentials.mfa-factor.description')}
            />
            <RadioGroupField
              name="enrollmentType"
              className="enroll-types"
              label={translate('credentials.mfa-factor.select-destination-type.label')}
              showLabel={false}
              items={options}
            />
            <DisclosureView service={DisclosureService.MfaEnroll} />
          </div>
          <ChallengeFormActions
            className="fixed-sm-bottom"
            submitText={translate('credentials.mfa-factor.btn.next')}
            cancelText={translate('credentials.mfa-factor.btn.cancel')}
            beforeCancel={onBeforeCancel}
          />
        </ChallengeStepForm>
      )}
    </LoginMFAEnrollStepLayout>
  );
}

export const MFAEnrollType = withNavPrompt(EnrollType);
