/*
 * Offers to send the one-time code again, worded for a sign-in or for an enrolment. A click goes
 * through useActionAnswer, which submits the resend action to the current challenge and reports a
 * failure itself, so that only the success notice is left to be given here.
 */
import { AuthChallengeType, ChallengeAction, type AuthChallenge } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { notifySuccess } from '@/ui-kit/notifications';
import { cx } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { useChallenge, type ChallengeContextValue } from '../ChallengeContext';
import { LoginActionLink } from './LoginActionLink';
import { useActionAnswer } from './useActionAnswer';

/**
 * RestartMFALink takes the same props.
 */
export interface ActionLinkProps {
  challenge: AuthChallenge;
  challengeSubmit: ChallengeContextValue['submit'];
  className?: string;
}

const signInTexts = {
  text: 'login.out-of-band.resend.text',
  button: 'login.out-of-band.btn.resend',
  success: 'login.out-of-band.resend.success',
};
const enrolmentTexts = {
  text: 'credentials.mfa-code.resend.text',
  button: 'credentials.mfa-code.btn.resend',
  success: 'credentials.mfa-code.resend.success',
};

export function ResendOTPCode({ challenge, challengeSubmit, className }: ActionLinkProps) {
  const { isSubmitting } = useChallenge();
  const send = useActionAnswer(challenge, challengeSubmit);
  // Only the Mfa type gets the sign-in wording; every other type is worded as an enrolment.
  const texts = challenge.type === AuthChallengeType.Mfa ? signInTexts : enrolmentTexts;
  // The notice waits for the answer: it appears when the next challenge has no message or one of
  // type INFO, and not after a WARNING or ERROR.
  const resend = () => send(ChallengeAction.Resend, () => notifySuccess(translate(texts.success)));
  return (
    <Text tag="p" className={cx('resend-code-field', className)}>
      <span className="resend-text">{translate(texts.text)}</span>{' '}
      <LoginActionLink className="resend-btn" disabled={isSubmitting} onClick={resend}>
        <b>{translate(texts.button)}</b>
      </LoginActionLink>
    </Text>
  );
}
