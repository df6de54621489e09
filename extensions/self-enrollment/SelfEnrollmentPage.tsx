import { useEffect } from 'react';
import { pageTitles } from '../recovery/recoveryText';
import { RecoveryPage } from '../recovery/RecoveryPage';
import { RecoveryBundle } from '../recovery/steps';
import { keepEnrollmentToken } from './keepEnrollmentToken';
import { SelfEnrollmentWizard } from './SelfEnrollmentWizard';

/** Opens online banking to someone who has an account and no user name yet. */
export function SelfEnrollmentPage() {
  useEffect(keepEnrollmentToken, []);
  return (
    <RecoveryPage title={pageTitles.selfEnrollment} bundle={RecoveryBundle.SelfEnrollment}>
      <SelfEnrollmentWizard />
    </RecoveryPage>
  );
}
