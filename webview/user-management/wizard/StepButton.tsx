/*
 * Draws the button that ends a wizard step, in one of two kinds. With onClick it runs that
 * function, for steps that hold their own draft; without it, it submits the surrounding form,
 * whose onSubmit then has to call done.
 */
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { useUserWizard } from './UserWizardContext';
import { userWizardL10n } from './wizardTexts';

interface StepButtonProps {
  /** Without it the button submits the form around it. */
  onClick?(): Promise<unknown>;
  /**
   * Matters together with onClick; the submit button is drawn without it.
   */
  disabled?: boolean;
}

/** Leads to the next step, or saves the user. */
export function StepButton({ onClick, disabled }: StepButtonProps) {
  // Whether this is the last step can change while the step is shown, so it is read on each
  // render.
  const { isLastStep } = useUserWizard();
  const label = userWizardL10n.stepActionBtnLabel(isLastStep);
  const className = `step-action-btn ${isLastStep ? 'submit-btn' : 'next-btn'}`;
  return (
    <ButtonRow className="user-wizard-step-actions mt-4">
      {onClick ? (
        <AsyncButton color="callToAction" className={className} disabled={disabled} onClick={onClick}>
          {label}
        </AsyncButton>
      ) : (
        <SubmitButton className={className}>{label}</SubmitButton>
      )}
    </ButtonRow>
  );
}
