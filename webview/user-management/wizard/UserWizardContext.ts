import { createContext, useContext } from 'react';
import type { SubUser } from '../users/userRequests';
import type { UserWizardState, UserWizardStepId } from './wizardState';

export interface UserWizardValue extends UserWizardState {
  isLastStep: boolean;
  /** What is changed by now would be lost: a step without a form has to wait by itself. */
  isSaving: boolean;
  /** Goes on with the record as this step has left it; after the last step it is saved. */
  done(user: SubUser): Promise<void>;
  setSteps(steps: readonly UserWizardStepId[]): void;
}

export const UserWizardContext = createContext<UserWizardValue | undefined>(undefined);

export const useUserWizard = (): UserWizardValue => useContext(UserWizardContext)!;
