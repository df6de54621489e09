/*
 * Gives the calling component the value of the nearest StepperContext.
 */
import { useContext } from 'react';
import { StepperContext } from './StepperContext';

export const useStepper = () => useContext(StepperContext);
