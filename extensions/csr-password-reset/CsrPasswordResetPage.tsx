import { RecoveryPage } from '../recovery/RecoveryPage';
import { csrPasswordResetTexts, CsrStep } from './csrPasswordResetTexts';
import { CsrPasswordResetWizard } from './CsrPasswordResetWizard';

/** Finishes a password reset that a representative of the bank has begun; the customer comes by a link. */
export function CsrPasswordResetPage() {
  return (
    <RecoveryPage title={csrPasswordResetTexts[CsrStep.VerifyUser].pageTitle}>
      <CsrPasswordResetWizard />
    </RecoveryPage>
  );
}
