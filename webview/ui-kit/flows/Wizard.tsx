import { useMemo } from 'react';
import type { ReactNode } from 'react';
import { ignore, WizardContext } from './WizardContext';
import type { WizardValue } from './WizardContext';
import { WizardSteps } from './WizardSteps';

export interface WizardProps extends Partial<WizardValue> {
  activeId: string;
  /** The caller places `WizardSteps` itself, for example below a stepper. */
  complex?: boolean;
  children?: ReactNode;
}

/** Shows the one child whose `id` is the active one. */
export function Wizard({ activeId, done = ignore, error = ignore, data, complex = false, children }: WizardProps) {
  const value = useMemo(() => ({ activeId, data, done, error }), [activeId, data, done, error]);
  return <WizardContext value={value}>{complex ? children : <WizardSteps>{children}</WizardSteps>}</WizardContext>;
}
