import { translate } from '@/core/l10n';
import { cx } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ChallengeAction } from '../protocol';
import { LoginActionLink } from './LoginActionLink';
import type { ActionLinkProps } from './ResendOTPCode';
import { useActionAnswer } from './useActionAnswer';

/** Leads back to the choice of how codes are sent. */
export function RestartMFALink({ challenge, challengeSubmit, className }: ActionLinkProps) {
  const { isSending, send } = useActionAnswer(challenge, challengeSubmit);
  return (
    <Text tag="p" className={cx('restart-mfa-link-field', className)}>
      <LoginActionLink disabled={isSending} onClick={() => void send(ChallengeAction.Restart)}>
        {translate('credentials.mfa-factor.btn.different-option')}
      </LoginActionLink>
    </Text>
  );
}
