/*
 * Puts the progress record into `StepperContext`, wrapped in an object that is renewed only when
 * `state` itself is another object.
 */
import { useMemo } from 'react';
import type { ReactNode } from 'react';
import { StepperContext } from './StepperContext';
import type { StepperRecord } from './StepperContext';

export function StepperProvider({ state, children }: { state: StepperRecord; children?: ReactNode }) {
  const value = useMemo(() => ({ state }), [state]);
  return <StepperContext value={value}>{children}</StepperContext>;
}
