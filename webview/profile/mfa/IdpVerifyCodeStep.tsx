/*
 * Asks for the code that was sent to the chosen destination and answers the challenge with it. The
 * destination's item, found in the challenge, supplies the wording and goes into the answer along
 * with the code. If the challenge has a resend action, a line under the input lets the customer
 * request another code, which answers the same challenge with different items.
 */
import { buildCodeAnswer, findDestinationItem, withoutField } from '@/api/challenges';
import { TokenInput } from '@/consent/public';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { notifySuccess } from '@/ui-kit/notifications';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { IdpStepActions } from './IdpStepActions';
import { findAction, useIdpChallenge, type IdpEnrollStep } from './idpWizard';
import { mfaEnrollL10n as texts, mfaVerifyL10n } from './mfaL10n';
import { ResendCodeLine } from './ResendCodeLine';

/**
 * Checks only that something was entered; whether the code is right shows in the answer to the
 * challenge.
 */
const createSchema = () => schema.object({ otpCode: schema.string().required(texts.codeRequired()) });

export function IdpVerifyCodeStep(_props: { id: IdpEnrollStep }) {
  const { challenge, answer } = useIdpChallenge();
  // May be undefined, so the title takes an optional type and the description falls back to an
  // empty string.
  const codeItem = findDestinationItem(challenge);
  const resend = findAction(challenge, 'resend');
  // Runs only from the resend line, which is rendered only if the action exists; that is why
  // resend! holds.
  const sendAgain = async () => {
    // The destination goes first, stripped of its field because no code is being handed in, and
    // then the action. Without a destination item the action is sent alone.
    const items = [...(codeItem ? [withoutField(codeItem)] : []), resend!];
    // The success message depends on a truthy result, so a failed request does not claim that a
    // new code is on its way.
    if (await answer({ ...challenge, items })) notifySuccess({ message: texts.resendSuccess() });
  };
  return (
    <FormContainer
      initialValues={{ otpCode: '' }}
      validationSchema={createSchema}
      onSubmit={({ otpCode }) => answer(buildCodeAnswer(otpCode, challenge, codeItem))}
    >
      {({ isSubmitting }) => (
        <Form autoComplete="off">
          <TypedGuard hasMore />
          <Text tag="h2" size="h3" weight="bold" mb={2}>
            {texts.verifyCode.title(codeItem?.type)}
          </Text>
          <HtmlL10n tag="p" l10n={texts.verifyCode.description(codeItem?.value ?? '')} />
          <TokenInput
            name="otpCode"
            maxLength={256}
            aria-label={texts.verifyCode.input.label()}
            placeholder={texts.verifyCode.input.label()}
          />
          {resend && (
            <ResendCodeLine
              resendSubmit={sendAgain}
              resendText={texts.resendHelpText()}
              resendButtonText={texts.resendBtn()}
              isSubmitting={isSubmitting}
            />
          )}
          <IdpStepActions submitBtnLabel={mfaVerifyL10n.verifyButtonText()} />
        </Form>
      )}
    </FormContainer>
  );
}
