import { L10n } from '@/ui-kit/text/L10n';
import type { StepProps } from '../ChallengeContext';
import { LoginMainLayout } from '../layout/LoginMainLayout';

/** The end of a sign-in that opens nothing here. */
export function LoginSuccessStep({ challenge: { message } }: StepProps) {
  if (!message) return null;
  return (
    <LoginMainLayout>
      <L10n
        name={message.text}
        display="block"
        width="100%"
        textAlign="center"
        p={14}
        className="login-success-text"
        role="status"
      />
    </LoginMainLayout>
  );
}
