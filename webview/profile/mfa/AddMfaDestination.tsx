/*
 * Adds an email address or a phone number as a destination for codes, in two stages. The form asks
 * for the destination and has a code sent there; the step that comes back replaces the form with
 * the code check. Which stage is shown depends only on whether that step is set.
 */
import { useState } from 'react';
import type { MfaDestinations } from '@/api/profile';
import type { OtpVerificationStep } from '@/consent/public';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { PhoneField } from '@/ui-kit/forms/PhoneField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { FormButtons } from '../FormButtons';
import { MfaDestinationKind } from './mfaEnrollment';
import { mfaAddDestinationL10n as texts } from './mfaL10n';
import type { MfaAddition } from './mfaRequests';
import { VerifyMfaCode } from './VerifyMfaCode';

const { email: emailTexts, phone: phoneTexts } = texts.validation;

/**
 * A factory, so the messages are translated when the form needs the schema. Because of the trim,
 * an entry of nothing but spaces counts as missing and not as a malformed address.
 */
const emailSchema = () =>
  schema.object({ destination: schema.string().trim().required(emailTexts.required()).email(emailTexts.invalid()) });
const phoneSchema = () =>
  schema.object({ destination: schema.string().required(phoneTexts.required()).phone(phoneTexts.invalid()) });

interface Props {
  data: MfaAddition;
  type: MfaDestinationKind;
  /**
   * Not called by the form itself; it is handed on to the code check.
   */
  done: () => Promise<void>;
  /** Gets the destinations as they are now. */
  cancel: (destinations: MfaDestinations) => void;
  /** Shows the list as it stands at the bank. */
  refresh: () => Promise<void>;
}

/**
 * Cancelling the form goes through the cancel link first. If that succeeds, the destinations it
 * returns go to cancel; if it fails, refresh runs instead, since there is then no list to hand
 * over.
 */
export function AddMfaDestination({ data, type, done, cancel, refresh }: Props) {
  // Undefined while the form is shown. Nothing here resets it, so the way out of the code check is
  // through done, cancel or refresh.
  const [step, setStep] = useState<OtpVerificationStep>();
  if (step) return <VerifyMfaCode data={step} {...{ done, cancel, refresh }} />;

  // Any kind other than email is treated as a phone, in the schema, the texts and the field alike.
  const isEmail = type === MfaDestinationKind.Email;
  const kind = isEmail ? texts.email : texts.phone;
  // The step is set only after the request has succeeded. On failure the customer gets a message
  // and the form stays, with the entry still in it, for another try.
  const send = async ({ destination }: { destination: string }) => {
    try {
      setStep(await data.links.sendCodeToNewDestination(destination));
    } catch (failure) {
      notifyError({ message: failure });
    }
  };
  // The name has to match the key in initialValues, in both schemas and in the argument of send;
  // otherwise the entry would be neither checked nor sent.
  const field = { name: 'destination', label: kind.label(), placeholder: kind.placeholder(), autoComplete: 'off', autoFocus: true };
  return (
    <Card>
      <FormContainer
        initialValues={{ destination: '' }}
        validationSchema={isEmail ? emailSchema : phoneSchema}
        onSubmit={send}
      >
        <Form autoComplete="off">
          <TypedGuard />
          <Text tag="h2" size="h3" weight="bold" mb={2}>
            {texts.title()}
          </Text>
          <Text tag="p" mb={3}>
            {kind.instructions()}
          </Text>
          {isEmail ? <TextField {...field} type="email" /> : <PhoneField {...field} />}
          {!isEmail && (
            <Text tag="p" size="sm" mb={3}>
              {texts.phone.disclaimer()}
            </Text>
          )}
          <FormButtons submitText={texts.submitBtn()} cancelText={texts.cancelBtn()} onCancel={() => data.links.cancel().then(cancel, refresh)} />
        </Form>
      </FormContainer>
    </Card>
  );
}
