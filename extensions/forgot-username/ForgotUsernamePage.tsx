/*
 * Puts the flow for a forgotten user name together: first the verification, then the recovery
 * question. RecoveryWizard shows the steps and takes its rule for the next one from the turnAfter
 * of this folder, not from that of the password flow.
 */
import { pageTitles, successTexts } from '../recovery/recoveryText';
import { RecoveryPage } from '../recovery/RecoveryPage';
import { RecoveryWizard, type FlowStep } from '../recovery/RecoveryWizard';
import { RecoveryBundle, RecoveryStep } from '../recovery/steps';
import { ForgotUsernameQuestionStep } from './ForgotUsernameQuestionStep';
import { ForgotUsernameVerificationStep } from './ForgotUsernameVerificationStep';
import { turnAfter } from './turnAfter';

/**
 * turnAfter is passed on without this list, so a step added or moved here has to be checked
 * against it as well.
 */
const forgotUsernameSteps: FlowStep[] = [
  { state: RecoveryStep.VerificationForgotUsername, component: ForgotUsernameVerificationStep },
  { state: RecoveryStep.SecurityQuestionForgotUsername, component: ForgotUsernameQuestionStep },
];

/** Tells a customer their user name, and fills it in on the sign-in screen. */
export function ForgotUsernamePage() {
  return (
    <RecoveryPage title={pageTitles.forgotUsername} bundle={RecoveryBundle.ForgotUsername}>
      <RecoveryWizard
        steps={forgotUsernameSteps}
        className="forgot-username-okta-wizard"
        successTexts={successTexts.forgotUsername}
        turnAfter={turnAfter}
      />
    </RecoveryPage>
  );
}
