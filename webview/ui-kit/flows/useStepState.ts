import { useContext } from 'react';
import { StepContext } from './StepperContext';

/** How far the surrounding `Step` has come. */
export const useStepState = () => useContext(StepContext);
