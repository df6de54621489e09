/*
 * Shows the first step, which asks for the user name and the code as far as the challenge has
 * items for them. The answer joins what was typed with the token of the reset link, which travels
 * as data of the TOKEN item.
 */
import { useState } from 'react';
import { host } from '../host-contract';
import { takeResetLinkToken } from '../shared/resetLinkToken';
import { csrPasswordResetTexts, CsrStep } from './csrPasswordResetTexts';
import { CsrStepForm } from './CsrStepForm';
import { findItem } from './requests';
import type { CsrStepProps } from './useCsrReset';

const texts = csrPasswordResetTexts[CsrStep.VerifyUser];

/**
 * A field that is not shown keeps its empty string, and its item is sent with that as the
 * response. Spaces are taken out of the code, so "123 456" goes out as "123456".
 */
const noValues = { username: '', otpCode: '' };

/** The user name and the code from the representative prove that the right person has opened the link. */
export function CsrVerifyUserStep(props: CsrStepProps) {
  const { schema, TextField, translate } = host;
  // Handed over uncalled, so that React calls it for the initial state and later renders keep the
  // token they have.
  const [resetLinkToken] = useState(takeResetLinkToken);
  const asksName = findItem(props.challenge, 'USER_NAME') !== undefined;
  const asksCode = findItem(props.challenge, 'TOKEN') !== undefined;
  // Spreading false adds nothing. A field that is not shown must not be required, or the customer
  // could never submit the form.
  const validationSchema = schema.object({
    ...(asksName && { username: schema.string().required(translate(texts.username.required)) }),
    ...(asksCode && { otpCode: schema.string().required(translate(texts.otpCode.required)) }),
  });
  return (
    <CsrStepForm
      {...props}
      className="verify-user-form"
      texts={texts}
      subTitleContentType="html"
      initialValues={noValues}
      validationSchema={validationSchema}
      toItems={({ username, otpCode }) => [
        { type: 'USER_NAME', response: username },
        { type: 'TOKEN', response: otpCode.replace(/\s/g, ''), data: { resetLinkToken } },
      ]}
      footer={<div className="recaptcha-container" />}
    >
      {asksName && (
        <TextField
          name="username"
          label={translate(texts.username.label)}
          placeholder={translate(texts.username.placeholder)}
          maxLength={255}
          autoComplete="username"
          required
        />
      )}
      {asksCode && (
        <TextField
          name="otpCode"
          type="password"
          label={translate(texts.otpCode.label)}
          placeholder={translate(texts.otpCode.placeholder)}
          maxLength={255}
          autoComplete="one-time-code"
          required
        />
      )}
    </CsrStepForm>
  );
}
