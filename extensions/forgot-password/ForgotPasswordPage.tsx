/*
 * Puts the flow for a forgotten password together: user name, proof of identity, one-time code,
 * question, new password. RecoveryWizard shows the steps, and turnAfter works out from a reply
 * which one comes next, counting positions in the same list.
 */
import { pageTitles, successTexts } from '../recovery/recoveryText';
import { RecoveryPage } from '../recovery/RecoveryPage';
import { RecoveryWizard, type FlowStep } from '../recovery/RecoveryWizard';
import { RecoveryBundle, RecoveryStep } from '../recovery/steps';
import { CreatePasswordStep } from './CreatePasswordStep';
import { ForgotPasswordQuestionStep } from './ForgotPasswordQuestionStep';
import { ForgotPasswordUsernameStep } from './ForgotPasswordUsernameStep';
import { ForgotPasswordVerificationStep } from './ForgotPasswordVerificationStep';
import { MfaStep } from './MfaStep';
import { turnAfter } from './turnAfter';

/**
 * The order carries meaning: turnAfter goes on by adding 1 to the position, and lets a reply name
 * a step directly just from the code step onwards.
 */
const forgotPasswordSteps: FlowStep[] = [
  { state: RecoveryStep.ForgotPassword, component: ForgotPasswordUsernameStep },
  { state: RecoveryStep.VerificationForgotPassword, component: ForgotPasswordVerificationStep },
  { state: RecoveryStep.MFAForgotPassword, component: MfaStep },
  { state: RecoveryStep.SecurityQuestionForgotPassword, component: ForgotPasswordQuestionStep },
  { state: RecoveryStep.CreatePassword, component: CreatePasswordStep },
];

/**
 * Derived from the steps so that positions agree: the code step is number 2 in both lists.
 */
const states = forgotPasswordSteps.map(({ state }) => state);

/** Lets a customer set a new password once it is clear who they are. */
export function ForgotPasswordPage() {
  return (
    <RecoveryPage title={pageTitles.forgotPassword} bundle={RecoveryBundle.ForgotPassword}>
      <RecoveryWizard
        steps={forgotPasswordSteps}
        className="forgot-password-okta-wizard"
        successTexts={successTexts.forgotPassword}
        turnAfter={(...turn) => turnAfter(states, ...turn)}
      />
    </RecoveryPage>
  );
}
