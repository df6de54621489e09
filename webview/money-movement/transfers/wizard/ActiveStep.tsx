/*
 * Picks the screen for the wizard's active step from a table given by the caller and frames it
 * with its position and label.
 */
import type { ComponentType } from 'react';
import { WizardStepFrame } from '@/ui-kit/flows/WizardStepFrame';
import { transferWizardL10n } from '../../texts/transferWizardTexts';
import { useTransferWizard } from './host/TransferWizardContext';
import type { TransferWizardStep } from './rules/steps';

/**
 * A record over all steps: a table that lacks a screen for one of them does not compile.
 */
export type StepScreens<Props = object> = Record<TransferWizardStep, ComponentType<Props>>;

/** Draws the active step, named for those who do not see it. */
export function ActiveStep<Props extends object>({ screens, ...props }: { screens: StepScreens<Props> } & Props) {
  const { data, steps, activeStep } = useTransferWizard();
  // The cast is needed because TypeScript can't match the rest props to the generic Props; the
  // type of `screens` has already tied the two together.
  const Screen = screens[activeStep] as ComponentType<any>;
  return (
    <WizardStepFrame
      currentStep={steps.indexOf(activeStep)}
      label={transferWizardL10n.stepper(data.type, activeStep)}
      className="transfer-step"
    >
      <Screen {...props} />
    </WizardStepFrame>
  );
}
