import { useRef, useState } from 'react';
import { cx, styleClass } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { OtpExchange, type OtpExchangeProps } from './OtpExchange';

export interface OtpFormProps extends Omit<OtpExchangeProps, 'messages' | 'onRestart'> {
  /** False shows nothing and sends nothing. */
  required?: boolean;
}

// Large letters: long addresses break, and a dialog's close button stays clear of the heading.
const formClass = styleClass({ 'overflowWrap': 'anywhere', '[role="dialog"] & > h1': { paddingRight: '2.5rem' } });

/** Confirms a guarded request with a one-time code. Leaving it unfinished cancels the confirmation. */
export function OtpForm({ required = true, ...props }: OtpFormProps) {
  const [round, setRound] = useState(0);
  const messages = useRef<HTMLDivElement>(null);
  if (!required) return null;
  return (
    <div className={cx('otp', formClass)}>
      <L10n name="otp.title" tag="h1" size="h2" mb={3} />
      <div ref={messages} className="otp-messages" />
      <OtpExchange
        key={`${round} ${props.otpContext}`}
        {...props}
        messages={messages}
        onRestart={() => setRound(round + 1)}
      />
    </div>
  );
}
