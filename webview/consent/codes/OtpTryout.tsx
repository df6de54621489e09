/*
 * Shows a guarded request from end to end. Submitting needs the terms accepted, then posts the
 * recipient without a token. When the server refuses for want of a one-time code, the same request
 * is kept as a function in state, and its presence opens the dialog. The token from the dialog
 * runs that function, which goes through `save` again, so a repeated refusal simply opens the
 * dialog anew.
 */
import { useState } from 'react';
import { httpClient } from '@/core/rest';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { TextField } from '@/ui-kit/forms/TextField';
import { Container } from '@/ui-kit/layout/Container';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { DisclosureService } from '../terms/DisclosureService';
import { LegalTerms } from '../terms/LegalTerms';
import { useLegalTerms } from '../terms/useLegalTerms';
import { OtpFeatureContext } from './otpFeatureContext';
import { OtpModal } from './OtpModal';
import { getOtpTokenHeaders, isOtpRequired } from './otpRequests';

const termsToChoose = [
  { id: 'terms-text', label: 'Terms to accept, shown in place', value: DisclosureService.Expedited },
  { id: 'terms-link', label: 'Terms to accept, behind a button', value: DisclosureService.RecipientA2A },
  { id: 'terms-shown', label: 'Terms to read only', value: DisclosureService.CardControls },
];

/** Saves a recipient the way guarded screens do: terms, refusal, one-time code, the same request again. */
export default function OtpTryout() {
  const [service, setService] = useState<string>(DisclosureService.Expedited);
  const terms = useLegalTerms([service]);
  // Doubles as the open state of the dialog: defined while a refused request waits for its token,
  // undefined otherwise.
  const [repeat, setRepeat] = useState<(token: string) => Promise<void>>();

  // Handles a failed post itself instead of rejecting, so the dialog sees a completed call even
  // when the repeated request fails. For 'Ada Winter' the first call has no token, and the repeat
  // is `save('Ada Winter', token)`.
  const save = async (name: string, token?: string): Promise<void> => {
    try {
      await httpClient.post('/v4/tryout/recipients', { name }, getOtpTokenHeaders(token));
      notifySuccess(`${name} was saved.`);
    } catch (error) {
      if (!isOtpRequired(error)) {
        notifyError(error as Error);
        return;
      }
      // The outer arrow is needed because React calls a function given to a state setter as an
      // updater; passed directly, the repeat would run at once and its promise would be stored.
      setRepeat(() => (newToken: string) => {
        // Closes the dialog before the request is sent. A further refusal then mounts a fresh one
        // with its own confirmation, and the finished dialog, no longer shown, doesn't call
        // `onClose` on it.
        setRepeat(undefined);
        // Returned so that the dialog's completion lasts as long as the repeated request.
        return save(name, newToken);
      });
    }
  };

  return (
    <Container className="py-5">
      <Text tag="h1" size="h1" mb={4}>
        A guarded request
      </Text>
      <RadioGroup name="terms" aria-label="Terms" items={termsToChoose} selected={service} onChange={setService} />
      <FormContainer
        initialValues={{ name: 'Ada Winter' }}
        onSubmit={async ({ name }) => {
          // Nothing is posted unless `accept` returns a truthy value.
          if (terms.accept()) await save(name);
        }}
      >
        <Form className="mt-4">
          <TextField name="name" label="New recipient" />
          <LegalTerms terms={terms} />
          <SubmitButton className="mt-4">Save recipient</SubmitButton>
        </Form>
      </FormContainer>
      <OtpModal
        otpContext={OtpFeatureContext.Recipient}
        isOpen={Boolean(repeat)}
        onComplete={(token) => repeat?.(token)}
        onClose={() => setRepeat(undefined)}
      />
    </Container>
  );
}
