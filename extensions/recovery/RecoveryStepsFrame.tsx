import type { ReactNode } from 'react';
import { recoveryText } from './recoveryText';
import type { StepState } from './steps';
import { lockedSteps, StepsFrame } from './StepsFrame';

export const wizardStepsFor = (states: readonly StepState[]) =>
  lockedSteps(states.map((state) => recoveryText(state, 'stepLabel')));

interface RecoveryStepsFrameProps {
  steps: readonly StepState[];
  currentStep: StepState;
  className: string;
  /** The current step. */
  children: ReactNode;
}

export function RecoveryStepsFrame({ steps, currentStep, ...frame }: RecoveryStepsFrameProps) {
  return <StepsFrame steps={wizardStepsFor(steps)} position={steps.indexOf(currentStep)} {...frame} />;
}
