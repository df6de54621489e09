import type { ComponentType } from 'react';
import type { FlowStepProps } from '../recovery/AuthStepForm';
import { SelfEnrollmentStep } from '../recovery/steps';
import { SelfEnrollmentPasswordStep } from './SelfEnrollmentPasswordStep';
import { SelfEnrollmentUsernameStep } from './SelfEnrollmentUsernameStep';
import { SelfEnrollmentValidateStep } from './SelfEnrollmentValidateStep';

/** In the order in which they show. */
export const selfEnrollmentSteps: { state: SelfEnrollmentStep; component: ComponentType<FlowStepProps> }[] = [
  { state: SelfEnrollmentStep.Validate, component: SelfEnrollmentValidateStep },
  { state: SelfEnrollmentStep.Username, component: SelfEnrollmentUsernameStep },
  { state: SelfEnrollmentStep.Password, component: SelfEnrollmentPasswordStep },
];
