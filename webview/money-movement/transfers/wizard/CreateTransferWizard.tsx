/*
 * Puts the transfer wizard together: the host that holds its state, an optional stepper, a guard
 * against leaving midway, and the screen of the active step. The parts do not pass state to each
 * other but read it from the wizard's context, so they have to be rendered inside TransferWizard.
 * Steps are changed through that context as well.
 */
import { HorizontalStepper } from '@/ui-kit/flows/HorizontalStepper';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { Card } from '@/ui-kit/layout/Card';
import { transferWizardL10n } from '../../texts/transferWizardTexts';
import { ActiveStep, type StepScreens } from './ActiveStep';
import { TransferWizard, type TransferWizardProps } from './host/TransferWizard';
import { useTransferWizard } from './host/TransferWizardContext';
import { TransferWizardStep } from './rules/steps';
import {
  TransferOtpStep,
  TransferReviewStep,
  TransferValidateAddressStep,
  TransferVerificationStep,
} from './steps/fullScreens';
import { TransferConfirmationStep } from './steps/TransferConfirmationStep';
import { TransferDetailsStep } from './steps/TransferDetailsStep';

export function TransferStepper() {
  const { data, steps, activeStep, goToStep, isBusy } = useTransferWizard();
  const title = transferWizardL10n.stepper(data.type, activeStep);
  // The confirmation is last in `steps` and is not counted: details, review and confirmation make
  // 2 steps, and the review is step 2 of 2.
  const totalSteps = steps.length - 1;
  return (
    <HorizontalStepper
      className="transfer-stepper"
      // The confirmation is no step that is still to be taken.
      steps={steps.slice(0, totalSteps)}
      activeStep={activeStep}
      goToStep={(step) => goToStep(step as TransferWizardStep)}
      canSelectStepCondition={() => activeStep !== TransferWizardStep.OTP && !isBusy}
      activeStepLabel={title}
      activeStepAriaLabel={transferWizardL10n.stepperLabel({
        title,
        stepIndex: steps.indexOf(activeStep) + 1,
        totalSteps,
      })}
    />
  );
}

/** On a phone, the way back to the details is easily mistaken for the browser's. */
function TypedGuard() {
  // A component of its own, although it draws nothing, because the hook needs the context that
  // exists only beneath TransferWizard.
  const { activeStep, isBusy } = useTransferWizard();
  const { Details, Confirmation } = TransferWizardStep;
  // What is on its way tells its outcome wherever the customer is.
  useTypedGuard(!isBusy && activeStep !== Details && activeStep !== Confirmation);
  return null;
}

interface ScreenProps extends Pick<TransferWizardProps, 'defaultValues'> {
  hideCancelOnOtp?: boolean;
}

/**
 * The keys are the values of TransferWizardStep. A screen listed here is drawn only when its step
 * becomes the active one, so a flow may leave some of them out.
 */
const screens: StepScreens<ScreenProps> = {
  DETAILS: TransferDetailsStep,
  VALIDATE_ADDRESS: TransferValidateAddressStep,
  VERIFICATION: TransferVerificationStep,
  REVIEW: TransferReviewStep,
  OTP: TransferOtpStep,
  CONFIRMATION: TransferConfirmationStep,
};

export interface CreateTransferWizardProps extends Omit<TransferWizardProps, 'children'>, ScreenProps {
  stepper?: boolean;
}

/** Makes or changes one transfer, payment or wire. */
export function CreateTransferWizard({ stepper = false, hideCancelOnOtp, ...props }: CreateTransferWizardProps) {
  // `defaultValues` is needed twice: the host gets it with the other props, and the active screen
  // gets it directly. `hideCancelOnOtp` and `stepper` are taken out beforehand, since they are no
  // props of the host.
  return (
    <div className="create-transfer">
      <TransferWizard {...props}>
        <TypedGuard />
        {stepper && <TransferStepper />}
        <Card noGutters>
          <ActiveStep screens={screens} defaultValues={props.defaultValues} hideCancelOnOtp={hideCancelOnOtp} />
        </Card>
      </TransferWizard>
    </div>
  );
}
