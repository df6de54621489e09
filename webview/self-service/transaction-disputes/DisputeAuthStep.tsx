/*
 * A wizard step that asks whether the customer made the payment, and passes the answer on as
 * `isAuthorized`. `DisputeReasonStep` reads it: after a yes it asks for the reason, after a no it
 * shows whom to call. Its wording depends on the type of the dispute.
 */
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import type { WizardStepProps } from '@/ui-kit/flows/wizardStep';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { DisputeHeader } from './DisputeHeader';
import { typedDisputeText } from './disputeReasons';
import { hasTyped, type DisputeData } from './disputeRequests';
import { disputeTexts } from './disputeTexts';

const texts = disputeTexts.auth;
/**
 * Radio buttons carry text, so the answers are the words `true` and `false` until the form is
 * submitted.
 */
const answers = [
  { id: 'authRadioYes', label: texts.yes, value: 'true' },
  { id: 'authRadioNo', label: texts.no, value: 'false' },
];

/** Asks whether it was the customer who paid; anew on each visit. */
export function DisputeAuthStep({ data, next }: WizardStepProps<DisputeData>) {
  const { account, transaction, disputeType } = data;
  // Looks at what the wizard has kept, not at this form: an answer that is picked but not
  // submitted is not yet in `data`.
  useTypedGuard(hasTyped(data));
  // The form starts with no answer, even if `data` holds one from before. Since `required` refuses
  // the empty text, whatever isn't `'true'` on submit is a real no. The rest of `data` travels
  // along, so a draft from the reason step survives a second visit here.
  return (
    <Card>
      <DisputeHeader title={texts.title} {...{ account, transaction }} />
      <FormContainer
        initialValues={{ auth: '' }}
        validationSchema={() => schema.object({ auth: schema.string().required(texts.required) })}
        onSubmit={({ auth }) => next({ ...data, isAuthorized: auth === 'true' })}
      >
        <Form className="transaction-dispute-auth-form">
          <Text as="p" weight="bold" className="dispute-auth-info-header">
            {typedDisputeText('disputes.auth.__TYPE__.infoHeader', disputeType)}
          </Text>
          <Text as="p" className="dispute-auth-info-label">
            {typedDisputeText('disputes.auth.__TYPE__.infoLabel', disputeType)}
          </Text>
          <Text as="p" className="dispute-auth-info-text">
            {typedDisputeText('disputes.auth.__TYPE__.infoText', disputeType)}
          </Text>
          <Divider my={3} />
          <RadioGroupField name="auth" required label={texts.label} items={answers} />
          <ButtonRow>
            <SubmitButton className="dispute-auth-btn">{texts.btn}</SubmitButton>
          </ButtonRow>
        </Form>
      </FormContainer>
    </Card>
  );
}
