/*
 * Renders the step in which the one-time code is typed, inside a form that a parent owns: the
 * field is known to it as `otpCode`, and submitting is left to that form. A resend link appears
 * when the step carries `links.resendCode`, but the request itself runs through `onResend`. Its
 * boolean result decides whether the status line shows the success text.
 */
import { useState } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { useFormState } from '@/ui-kit/forms/formState';
import { UnderlinedTextField } from '@/ui-kit/forms/UnderlinedTextField';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import type { OtpVerificationStep } from './featureOtp';
import { otpMessages } from './otpMessages';

interface OtpCodeProps {
  step: OtpVerificationStep;
  /** Asks for another code; false when that failed. */
  onResend: () => Promise<boolean>;
}

const useStyles = makeStyles({
  resend: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: '0.25rem' },
  // The link stands in a sentence.
  link: { '&&': { padding: '0.5rem 0.25rem' } },
});

export function OtpCode({ step, onResend }: OtpCodeProps) {
  const classes = useStyles();
  const { isSubmitting } = useFormState();
  // The status paragraph stays mounted and just its text changes, because screen readers announce
  // changes inside a live region that already exists.
  const [hasResent, setHasResent] = useState(false);
  const { description, label, placeholder, resendDescription, resendLabel, resendSuccess } = otpMessages.verify;

  const resend = async () => {
    // While the form is submitting the click does nothing, and a success text from an earlier
    // resend stays.
    if (isSubmitting) return;
    // Cleared before the wait, so a failed second resend can't leave the first one's success
    // standing, and a successful one changes the text again.
    setHasResent(false);
    setHasResent(await onResend());
  };

  return (
    <div className="otp-verify">
      <Text tag="p" mb={3} id="otp-description">
        {description(step.destinationLabel)}
      </Text>
      <UnderlinedTextField
        name="otpCode"
        className="token-input"
        aria-label={label()}
        aria-describedby="otp-description"
        placeholder={placeholder()}
        maxLength={256}
        autoComplete="one-time-code"
        autoCapitalize="none"
        spellCheck={false}
        // The customer has asked for the code and comes back with it.
        // oxlint-disable-next-line jsx-a11y/no-autofocus
        autoFocus
      />
      {step.links.resendCode && (
        <div className={classes.resend}>
          <Text>{resendDescription()}</Text>
          <AsyncButton text className={classes.link} color="primary" onClick={resend}>
            {resendLabel()}
          </AsyncButton>
        </div>
      )}
      <Text tag="p" role="status">
        {hasResent && resendSuccess()}
      </Text>
    </div>
  );
}
