/*
 * Lays the first step's form over or beside the picture, with a transparent header on top. The
 * colours and the picture come from the theme and are placed by useWelcomeStyles; the picture is
 * mere decoration and hidden from screen readers.
 */
import type { ReactNode } from 'react';
import { useAppTheme, useComponentTheme } from '@/ui-kit/style';
import { LoginMainLayout } from './LoginMainLayout';
import { useWelcomeStyles } from './useWelcomeStyles';

/** The bank's own picture and logo, around the first step of the sign-in. */
export function WelcomeFrame({ children }: { children: ReactNode }) {
  const { images } = useAppTheme();
  const classes = useWelcomeStyles({ overlay: useComponentTheme('loginImageOverlay'), picture: images.login });
  return (
    <LoginMainLayout transparent className={classes.page}>
      <div className={classes.picture} aria-hidden="true" />
      <div className={classes.column}>
        <div className={classes.box}>{children}</div>
      </div>
    </LoginMainLayout>
  );
}
