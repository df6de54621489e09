/*
 * Shows the account, the transaction, the reason and the memo once more, and sends the dispute
 * when the customer has ticked the confirmation. The form calls submit, which hands the whole data
 * to submitTransactionDispute. On success the confirmation number joins the data and the wizard
 * moves on; on failure the step stays as it is and a notification tells why.
 */
import { DisclosureService, DisclosureView } from '@/consent/public';
import { translate } from '@/core/l10n';
import { mayHaveActed } from '@/core/rest';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import type { WizardStepProps } from '@/ui-kit/flows/wizardStep';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { DisputeHeader } from './DisputeHeader';
import { DisputeMemo } from './DisputeMemo';
import { submitTransactionDispute, type DisputeData } from './disputeRequests';
import { disputeTexts } from './disputeTexts';

const texts = disputeTexts.summary;

/** Shows what will be sent, and sends it. */
export function DisputeSummaryStep({ data, next }: WizardStepProps<DisputeData>) {
  const { account, transaction, reason = '', reasonAdditionalInfo } = data;
  // Switched on from the start and not only after a change: the answers that could be lost were
  // typed in earlier steps, while this one has just a checkbox.
  useTypedGuard(true);
  // A function and not a value, since submit must ask after its request has ended, when an answer
  // from the time of drawing could be out of date.
  const isShown = useIsShown();
  const submit = async () => {
    // Declared outside the try block so that next can run after it: an error thrown by next must
    // not be reported as a failed submission.
    let confirmationNumber: string | undefined;
    try {
      confirmationNumber = await submitTransactionDispute(data);
    } catch (error) {
      // A request can fail after the bank has received it. Then the message says that the dispute
      // may have arrived, as a plain error would invite sending it twice. The original error goes
      // along as the failure in both cases.
      notifyError({ message: mayHaveActed(error) ? texts.mayHaveArrived : error, failure: error });
      return;
    }
    // Whoever has gone elsewhere hears of it there.
    if (isShown()) next({ ...data, confirmationNumber });
    else notifySuccess({ message: disputeTexts.result.title });
  };
  return (
    <Card>
      <DisputeHeader title={texts.title} {...{ account, transaction }} />
      <FormContainer
        initialValues={{ confirm: false }}
        validationSchema={() => schema.object({ confirm: schema.boolean().oneOf([true], texts.required) })}
        onSubmit={submit}
      >
        <Form className="transaction-dispute-summary-form">
          <Text as="p" weight="bold">
            {texts.label}
          </Text>
          <AttributeValue name={texts.reason} value={translate(reason)} />
          <AttributeValue
            multiline
            name={texts.memo}
            value={reasonAdditionalInfo ? <DisputeMemo>{reasonAdditionalInfo}</DisputeMemo> : texts.noMemo}
          />
          <CheckboxField name="confirm" className="mt-3" label={texts.confirmation} />
          <DisclosureView service={DisclosureService.TransactionDispute} className="transaction-dispute-disclosure" />
          <ButtonRow className="mt-3">
            <SubmitButton className="dispute-summary-btn">{texts.btn}</SubmitButton>
          </ButtonRow>
        </Form>
      </FormContainer>
    </Card>
  );
}
