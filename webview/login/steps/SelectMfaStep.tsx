/*
 * Lets the customer pick one of the destinations in the challenge and answers with the item
 * picked. The challenge becomes radio options first; with none, a screen without a form takes the
 * place of the choice. Otherwise the form starts on the first option that is not disabled, and its
 * value is turned back into a challenge item on submit.
 */
import { buildItemAnswer } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { schema } from '@/ui-kit/validation';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { StepWithoutChoice } from '../kit/StepWithoutChoice';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';
import { LoginStepLayout } from '../layout/LoginStepLayout';
import { buildChallengeOptions, firstEnabledOptionValue } from './challengeOptions';

function SelectMfa({ challenge, onBeforeCancel }: GuardedStepProps) {
  const options = buildChallengeOptions(challenge);
  const heading = translate('login.out-of-band.select.heading');
  return (
    <LoginStepLayout>
      {options.length === 0 ? (
        <StepWithoutChoice title={heading} onBeforeCancel={onBeforeCancel} />
      ) : (
        <ChallengeStepForm
          formName="select-mfa-form"
          challenge={challenge}
          initialValues={{ selectedDestinationId: firstEnabledOptionValue(options) }}
          validationSchema={() =>
            schema.object({
              selectedDestinationId: schema.string().required(translate('login.out-of-band.select.error')),
            })
          }
          beforeSubmit={({ selectedDestinationId }) => {
            // Option values are item ids turned into strings, so the ids are compared as strings
            // too: the value '12' finds the item with id 12.
            const chosen = challenge.items.find(({ id }) => String(id) === selectedDestinationId);
            // `find` may come back with nothing, hence the optional access to the value.
            return buildItemAnswer(challenge, chosen, chosen?.value);
          }}
        >
          <div className="login-form-fields">
            <FormHeader title={heading} subText={translate('login.out-of-band.select.description')} />
            <RadioGroupField name="selectedDestinationId" label={heading} showLabel={false} items={options} />
          </div>
          <ChallengeFormActions
            className="fixed-sm-bottom"
            submitText={translate('login.out-of-band.select.btn.send-code')}
            beforeCancel={onBeforeCancel}
          />
        </ChallengeStepForm>
      )}
    </LoginStepLayout>
  );
}

/**
 * The wrapper supplies `onBeforeCancel`, which both the empty screen and the form's actions need.
 */
export const SelectMfaStep = withNavPrompt(SelectMfa);
