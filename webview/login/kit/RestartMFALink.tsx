/*
 * Submits the restart action for the current challenge through useActionAnswer. No success
 * callback is passed, so a restart that works gives no notice of its own, while a failed one is
 * still reported.
 */
import { ChallengeAction } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { useChallenge } from '../ChallengeContext';
import { LoginActionLink } from './LoginActionLink';
import type { ActionLinkProps } from './ResendOTPCode';
import { useActionAnswer } from './useActionAnswer';

/**
 * Centred on phones, aligned left from the md width on.
 */
const placeClass = styleClass({ marginTop: '1rem', textAlign: 'center', [mediaQueries.md.min]: { textAlign: 'left' } });

/** Leads back to the choice of how codes are sent. */
export function RestartMFALink({ challenge, challengeSubmit, className }: ActionLinkProps) {
  // Shared through the challenge context, so a submission begun elsewhere in the step disables
  // this link too.
  const { isSubmitting } = useChallenge();
  const send = useActionAnswer(challenge, challengeSubmit);
  return (
    <Text tag="p" className={cx('restart-mfa-link-field', placeClass, className)}>
      <LoginActionLink disabled={isSubmitting} onClick={() => send(ChallengeAction.Restart)}>
        {translate('credentials.mfa-factor.btn.different-option')}
      </LoginActionLink>
    </Text>
  );
}
