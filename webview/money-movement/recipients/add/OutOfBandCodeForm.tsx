/*
 * Asks for a one-time code and verifies it for one type of operation. A first code goes out
 * without any click, and the resend button uses the same request. Failed requests become
 * notifications and leave the form standing, so the customer can try again; only a verified code
 * calls onComplete.
 */
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { UnderlinedTextField } from '@/ui-kit/forms/UnderlinedTextField';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { sendOutOfBandCode, verifyOutOfBandCode } from '../../services/payeeServices';
import { outOfBandL10n as texts } from '../../texts/outOfBandTexts';

export interface OutOfBandCodeFormProps {
  /**
   * Goes along with both sending and verifying, so the two requests must see the same value. A new
   * value also sends a new code.
   */
  verificationType: string;
  /** Whom the code is about, where the bank names them in its message. */
  recipientName?: string;
  /**
   * Called once the code has been accepted, after the request has ended.
   */
  onComplete: () => void;
  /** Only a dialog has a button for it. */
  onCancel?: () => void;
  title?: string;
}

/**
 * Prefers the message in the server's reply. The error can be of any shape, even undefined, so
 * each step down to the message may be missing; an absent or empty message gives way to the
 * general text.
 */
function tellFailedSend(error: unknown): void {
  const { response } = (error ?? {}) as { response?: { data?: { message?: string } } };
  notifyError({ message: response?.data?.message || texts.sendFailed });
}

/** Sends a code as soon as it is shown, and takes it. */
export function OutOfBandCodeForm({
  verificationType,
  recipientName,
  onComplete,
  onCancel,
  title = texts.title,
}: OutOfBandCodeFormProps) {
  // Shared by the first sending and the resend button, so both name the same operation and
  // recipient.
  const sendCode = () => sendOutOfBandCode({ verificationType, recipientName });
  // Sends on first show and whenever the verification type changes. A change of recipientName
  // alone sends nothing.
  useAsync(sendCode, { watchers: [verificationType], onError: tellFailedSend });

  // Unlike the first sending, a success is announced here, since the form looks the same before
  // and after.
  const resend = async () => {
    try {
      await sendCode();
      notifySuccess(texts.resent);
    } catch (error) {
      tellFailedSend(error);
    }
  };

  const verify = async ({ oobCode }: { oobCode: string }) => {
    try {
      await verifyOutOfBandCode(oobCode, { verificationType });
    } catch (error) {
      notifyError({ message: error });
      // Keeps onComplete from running for a code that was refused.
      return;
    }
    // Stands outside the try block, so an error thrown by the caller's handler is not reported as
    // a failed verification.
    onComplete();
  };

  return (
    <FormContainer
      initialValues={{ oobCode: '' }}
      validationSchema={schema.object({ oobCode: schema.string().required(texts.codeRequired) })}
      onSubmit={verify}
    >
      <Form className="oob-verify">
        <Text tag="h1" size="h3" weight="bold" className="title">
          {title}
        </Text>
        <SafeHtml tag="p" className="description" html={texts.description} />
        <UnderlinedTextField
          name="oobCode"
          className="oob-token-input"
          aria-label={texts.fieldLabel}
          placeholder={texts.placeholder}
          maxLength={256}
          autoComplete="one-time-code"
        />
        <Text tag="p" className="resend-description" mb={0}>
          {texts.resendDescription}
        </Text>
        <AsyncButton text className="resend-oob-code-button px-0" color="callToAction" onClick={resend}>
          {texts.resend}
        </AsyncButton>
        <ButtonRow className="mt-4">
          {onCancel && (
            <AsyncButton outlined className="cancel-btn" onClick={onCancel}>
              {texts.cancel}
            </AsyncButton>
          )}
          <SubmitButton className="submit-btn">{onCancel ? texts.submit : texts.continue}</SubmitButton>
        </ButtonRow>
      </Form>
    </FormContainer>
  );
}
