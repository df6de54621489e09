import { useState } from 'react';
import type { OtpTarget } from './featureOtp';
import { OtpExchange } from './OtpExchange';

export interface OtpFormProps {
  otpContext: OtpTarget;
  /**
   * Called once the code was accepted, to send the guarded request again. When its
   * promise fails because a code is wanted anew, the form begins anew.
   */
  onComplete: (token: string) => unknown;
  onCancel?: () => void;
  /** False shows nothing and sends nothing. */
  required?: boolean;
  allowCancel?: boolean;
  /** Both buttons share their row in equal halves at every width. */
  compact?: boolean;
}

/** Confirms a guarded request with a one-time code. Leaving it unfinished cancels the confirmation. */
export function OtpForm({ required = true, ...props }: OtpFormProps) {
  const [round, setRound] = useState(0);
  return required ? (
    <OtpExchange key={`${round} ${props.otpContext}`} {...props} onRefusedAgain={() => setRound(round + 1)} />
  ) : null;
}
