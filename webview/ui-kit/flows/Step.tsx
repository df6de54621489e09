/*
 * Works out the state of one step from the stepper's record and provides it through `StepContext`
 * to whatever is rendered inside, such as a `StepIcon`.
 */
import { useMemo } from 'react';
import type { ReactNode } from 'react';
import { StepContext } from './StepperContext';
import type { StepperRecord } from './StepperContext';
import { StepState } from './StepState';
import { useStepper } from './useStepper';

function getStepState(id: string, state: StepperRecord | undefined): StepState {
  if (!state) {
    throw new Error('State is undefined. This hook must be used in a Stepper context with valid process state.');
  }
  // The order matters: a failed step counts as failed even if it is also completed or active.
  if (state.error?.step === id) return StepState.ERROR;
  if (state.completedSteps.includes(id)) return StepState.COMPLETED;
  // `pendingSteps` isn't consulted, so an unknown id is pending too.
  return state.activeStep === id ? StepState.ACTIVE : StepState.PENDING;
}

/** Tells its children how far the step with this id has come. */
export function Step({ id, children }: { id: string; children?: ReactNode }) {
  const stepState = getStepState(id, useStepper().state);
  const value = useMemo(() => ({ stepState }), [stepState]);
  return <StepContext value={value}>{children}</StepContext>;
}
