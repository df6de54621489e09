/*
 * Frames an enrolment step: the progress steps go in the left column, the step itself beside them.
 */
import type { ReactNode } from 'react';
import type { AuthChallenge } from '@/api/challenges';
import { LoginStepLayout } from '../layout/LoginStepLayout';
import { MFAEnrollNav } from './MFAEnrollNav';

interface LoginMFAEnrollStepLayoutProps {
  currentMFAStep: AuthChallenge['type'];
  children?: ReactNode;
}

export function LoginMFAEnrollStepLayout({ currentMFAStep, children }: LoginMFAEnrollStepLayoutProps) {
  // The type doubles as a class name, so MFA_ENROLL_SMS gives mfa-enroll-sms. The column is kept
  // on phones because LoginSplitLayout hides it there by default.
  return (
    <LoginStepLayout
      className={currentMFAStep.toLowerCase().replaceAll('_', '-')}
      hideLeftColumnOnMobile={false}
      LeftColumnComponent={<MFAEnrollNav currentMFAStep={currentMFAStep} />}
    >
      {children}
    </LoginStepLayout>
  );
}
