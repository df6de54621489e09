import { useContext, useState } from 'react';
import { host, type ChallengeEnvelope } from '../host-contract';
import { destinationTexts } from './recoveryText';
import { answerChallenge, withItems } from './requests';
import { StepHeader } from './StepHeader';
import { OtpDestinationType, RecoveryStep } from './steps';
import { StartOverContext, useAnswer } from './useAnswer';
import { useStepFocus } from './useStepFocus';

interface SelectDestinationStepProps {
  stepData: ChallengeEnvelope;
  onCancel: () => void;
  goToVerifyOTPStep: (reply: ChallengeEnvelope) => void;
}

const destinationTypes: readonly string[] = Object.values(OtpDestinationType);

/** Asks where the one-time code may be sent. */
export function SelectDestinationStep({ stepData, onCancel, goToVerifyOTPStep }: SelectDestinationStepProps) {
  const { Form, FormActions, FormContainer, RadioGroupField, schema, translate } = host;
  const { type, items = [] } = stepData.challenge ?? {};
  const texts = destinationTexts(type);
  const answer = useAnswer(useContext(StartOverContext));
  const container = useStepFocus();

  const options = items
    .filter((item) => destinationTypes.includes(item.type))
    .map((item) => {
      const way = item.type.toLowerCase() as Lowercase<OtpDestinationType>;
      return {
        id: `${way}_radio_${item.id}`,
        value: String(item.id),
        label: `${item.value} ${translate(texts.destination[way])}`,
        disabled: item.field?.disabled,
        noGutters: true,
        className: 'py-2',
      };
    });
  const [initialValues] = useState(() => ({
    selectedDestinationId: options.find(({ disabled }) => !disabled)?.value ?? '',
  }));
  const [rules] = useState(() =>
    schema.object({ selectedDestinationId: schema.string().required(translate(texts.required)) }),
  );

  const submit = async ({ selectedDestinationId }: typeof initialValues) => {
    const chosen = items.filter(({ id }) => String(id) === selectedDestinationId);
    await answer(chosen, () => answerChallenge(withItems(stepData, chosen)), goToVerifyOTPStep);
  };

  const formName = (type ?? RecoveryStep.SelectMFAForgotPassword).toLowerCase();
  return (
    <div ref={container}>
      <FormContainer initialValues={initialValues} validationSchema={rules} onSubmit={submit}>
        <Form autoComplete="off" className={`auth-step-form ${formName}`} name={formName}>
          <StepHeader title={texts.title} subTitle={texts.subtitle} />
          <div className="auth-step-fields">
            <RadioGroupField
              name="selectedDestinationId"
              label={translate(texts.destinationGroupLabel)}
              showLabel={false}
              items={options}
            />
          </div>
          <FormActions
            submitLabel={translate(texts.submitButton)}
            cancelLabel={translate(texts.cancelButton)}
            onCancel={onCancel}
          />
        </Form>
      </FormContainer>
    </div>
  );
}
