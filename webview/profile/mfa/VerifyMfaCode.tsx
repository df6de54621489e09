/*
 * Asks for the code that was sent to a new destination, and checks it, sends it again or cancels
 * the addition. The current step, with its label and links, lives in state, because a resend
 * brings a new step whose links must be used from then on. Checking and resending both run through
 * attempt, which reports a failure and falls back to the list when the step cannot be used again.
 * Cancelling goes its own way and hands the latest destinations to the caller.
 */
import { useState } from 'react';
import type { MfaDestinations } from '@/api/profile';
import { getOtpValidationSchema, TokenInput, type OtpVerificationStep } from '@/consent/public';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { isForgotten } from '@/core/rest/refusals';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { Text } from '@/ui-kit/text/Text';
import { FormButtons } from '../FormButtons';
import { mfaL10n, mfaVerifyL10n as texts } from './mfaL10n';
import { ResendCodeLine } from './ResendCodeLine';

const createSchema = () => getOtpValidationSchema(true);

interface Props {
  data: OtpVerificationStep;
  done: (token: string) => Promise<void>;
  cancel: (destinations: MfaDestinations) => void;
  /** Shows the list as it stands at the bank. */
  refresh: () => Promise<void>;
}

export function VerifyMfaCode({ data, done, cancel, refresh }: Props) {
  // The prop gives the first value only; a later change of data is not taken over while the
  // component stays mounted.
  const [{ destinationLabel, links }, setStep] = useState(data);

  // The check passes done through here too, so a failure after a correct code is also reported.
  const attempt = async (run: () => Promise<void>) => {
    try {
      await run();
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, mfaL10n.place()) });
      // The bank takes no second answer here, and the address may have been added. Another device may have begun anew.
      if (mayHaveActed(failure) || isForgotten(failure)) await refresh();
    }
  };
  const resend = () =>
    attempt(async () => {
      // The ! holds because the resend line is drawn only when the step has this link. If the call
      // fails, the old step stays and no success is told.
      setStep(await links.resendCode!());
      notifySuccess({ message: texts.resendSuccess() });
    });
  // The code loses its white space before it is sent: '123 456' goes out as '123456'. A failed
  // cancel calls refresh, as there is then no answer to take the destinations from.
  return (
    <Card>
      <FormContainer
        initialValues={{ otpCode: '' }}
        validationSchema={createSchema}
        onSubmit={({ otpCode }) => attempt(async () => done(await links.validateCode(otpCode.replace(/\s/g, ''))))}
      >
        {({ isSubmitting }) => (
          <Form autoComplete="off">
            <TypedGuard hasMore />
            <Text tag="h2" size="h3" weight="bold" mb={2}>
              {texts.heading()}
            </Text>
            <HtmlL10n tag="p" l10n={texts.description(destinationLabel)} />
            <TokenInput name="otpCode" aria-label={texts.otpLabel()} placeholder={texts.otpPlaceholder()} />
            {links.resendCode && (
              <ResendCodeLine
                resendSubmit={resend}
                resendText={texts.resendText()}
                resendButtonText={texts.resendButton()}
                isSubmitting={isSubmitting}
              />
            )}
            <FormButtons
              submitText={texts.verifyButtonText()}
              cancelText={texts.cancelButtonText()}
              onCancel={() => links.cancel().then((latest) => cancel(latest as MfaDestinations), refresh)}
            />
          </Form>
        )}
      </FormContainer>
    </Card>
  );
}
