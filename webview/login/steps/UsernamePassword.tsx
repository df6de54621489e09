import { useEffect } from 'react';
import { useQueryParam } from '@/core/browser';
import { notifyError } from '@/ui-kit/notifications';
import { useAppTheme, useComponentTheme } from '@/ui-kit/style';
import type { StepProps } from '../ChallengeContext';
import { LoginMainLayout } from '../layout/LoginMainLayout';
import { UsernamePasswordForm } from './UsernamePasswordForm';
import { useWelcomeStyles } from './useWelcomeStyles';

/** The first screen of every sign-in, on the bank's own picture. */
export function UsernamePassword({ challenge }: StepProps) {
  const username = useQueryParam('username');
  const errorMessage = useQueryParam('errorMessage');
  const { images } = useAppTheme();
  const classes = useWelcomeStyles({ overlay: useComponentTheme('loginImageOverlay'), picture: images.login });

  useEffect(() => {
    if (errorMessage) notifyError(errorMessage);
  }, [errorMessage]);

  return (
    <LoginMainLayout transparent className={classes.page}>
      <div className={classes.picture} aria-hidden="true" />
      <div className={classes.column}>
        <div className={classes.box}>
          <UsernamePasswordForm challenge={challenge} arrivalName={username ?? ''} />
        </div>
      </div>
    </LoginMainLayout>
  );
}
