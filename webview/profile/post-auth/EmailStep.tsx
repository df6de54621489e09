/*
 * Sends a code to the primary email address on arrival and ends the step when the customer enters
 * it correctly. The address comes from the store, so sending waits until one is there. The resend
 * button shares the sending routine with the first, automatic message, while the form's submit
 * hands the code and the address over for checking. Either failure leaves the step open with a
 * notification.
 */
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { TokenInput } from '@/consent/public';
import { translate } from '@/core/l10n';
import { getPrimaryProfile } from '@/core/session';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { FormButtons } from '../FormButtons';
import { profileApi } from '../profileApi';

const text = (key: string, values?: Record<string, string>) => translate(`post-auth.primary_email_verification.${key}`, values);

/** The code that arrives shows that the address is the customer's. */
export function EmailStep({ done }: { done: () => void }) {
  const address = useSelector(getPrimaryProfile)?.emailAddresses?.find(({ primary }) => primary);
  const hasSent = useRef(false);

  // Only a resend passes a message, so the automatic sending succeeds silently. Failures are
  // caught in here, which lets the effect call it without awaiting it.
  const sendCode = async (message?: string) => {
    try {
      await profileApi.sendContactCode(address!);
      if (message) notifySuccess({ message });
    } catch (failure) {
      notifyError({ message: failure, defaultText: text('failed') });
    }
  };
  // Once, also where the page is drawn twice.
  useEffect(() => {
    // The effect has no dependency list and runs after each render, so an address that reaches the
    // store later is still served. The ref is set before the request starts, or a render in the
    // meantime would send a second code.
    if (hasSent.current || !address) return;
    hasSent.current = true;
    void sendCode();
  });

  if (!address) return <Text tag="p">{text('missing')}</Text>;

  const check = async ({ code }: { code: string }) => {
    try {
      await profileApi.verifyContact(code.trim(), address);
    } catch (failure) {
      // Returning here keeps the step open for another try. done stands outside the try block, so
      // an error it throws is not reported as a failed check.
      return notifyError({ message: failure });
    }
    return done();
  };
  return (
    <Card>
      <Text tag="p" mb={3}>
        {text('text', { address: address.value ?? '' })}
      </Text>
      <FormContainer
        initialValues={{ code: '' }}
        validationSchema={() => schema.object({ code: schema.string().trim().required(text('required')) })}
        onSubmit={check}
      >
        <Form>
          <TokenInput name="code" aria-label={text('label')} placeholder="000000" />
          <div className="my-3 text-center">
            <AsyncButton outlined onClick={() => sendCode(text('resent'))}>
              {text('resend')}
            </AsyncButton>
          </div>
          <FormButtons submitText={translate('post-auth.continue')} />
        </Form>
      </FormContainer>
    </Card>
  );
}
