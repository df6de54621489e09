/*
 * Shows the sign-in form, prefilled with a username from the address, and reports on arrival why
 * the customer was sent here.
 */
import { useEffect } from 'react';
import { useQueryParam } from '@/core/browser';
import { sessionTimeoutTexts } from '@/core/l10n';
import { takeTimedOut } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import type { StepProps } from '../ChallengeContext';
import { WelcomeFrame } from '../layout/WelcomeFrame';
import { UsernamePasswordForm } from './UsernamePasswordForm';

/** The first screen of every sign-in, on the bank's own picture. */
export function UsernamePassword({ challenge }: StepProps) {
  const username = useQueryParam('username');
  const errorMessage = useQueryParam('errorMessage');

  useEffect(() => {
    // Called ahead of the branch, so it runs even when the address carries an error message. That
    // message wins over the timeout text.
    const isTimedOut = takeTimedOut();
    if (errorMessage) notifyError(errorMessage);
    else if (isTimedOut) notifyError(sessionTimeoutTexts.expiredText());
  }, [errorMessage]);

  return (
    <WelcomeFrame>
      <UsernamePasswordForm challenge={challenge} arrivalName={username ?? ''} />
    </WelcomeFrame>
  );
}
