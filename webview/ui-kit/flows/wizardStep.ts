import type { ComponentType, ReactNode } from 'react';

/** What every step gets; without an argument the wizard's data stay as they are. */
export interface WizardStepProps<Data = any> {
  next(data?: Data): void;
  back(data?: Data): void;
  goToStep(index: number, data?: Data): void;
  /** Changes the data without a step, so that the header's way back loses nothing either. */
  keep(data: Data): void;
  /** Settles with the wizard's own `done`: a button or form that gives this promise is busy until then. */
  done(data?: Data): Promise<void>;
  data: Data;
  currentStep: number;
  isLastStep: boolean;
}

export interface WizardStep<Data = any> {
  /** Unique within the wizard. */
  title: string;
  component?: ComponentType<WizardStepProps<Data>>;
  render?(props: WizardStepProps<Data>): ReactNode;
  /** No way back and no way out while this step shows. */
  preventNavigation?: boolean;
}
