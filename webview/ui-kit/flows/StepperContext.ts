/*
 * Holds the progress of a whole stepper and the state of a single step in separate contexts;
 * outside a `Step` the state is pending.
 */
import { createContext } from 'react';
import { StepState } from './StepState';

export interface StepperRecord {
  activeStep: string;
  completedSteps: readonly string[];
  pendingSteps: readonly string[];
  /** The step that failed. */
  error?: { step: string };
}

export const StepperContext = createContext<{ state?: StepperRecord }>({});

export const StepContext = createContext<{ stepState: StepState }>({ stepState: StepState.PENDING });
