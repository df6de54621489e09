import type { ReactNode } from 'react';
import { LoginStepLayout } from '../layout/LoginStepLayout';
import type { AuthChallenge } from '../protocol';
import { MFAEnrollNav } from './MFAEnrollNav';

interface LoginMFAEnrollStepLayoutProps {
  currentMFAStep: AuthChallenge['type'];
  children?: ReactNode;
}

export function LoginMFAEnrollStepLayout({ currentMFAStep, children }: LoginMFAEnrollStepLayoutProps) {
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
