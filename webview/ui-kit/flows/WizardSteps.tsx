/*
 * Shows the one child whose id equals the wizard's activeId, and throws when none or several
 * match.
 */
import { Children, isValidElement } from 'react';
import type { ReactElement, ReactNode } from 'react';
import { useWizard } from './useWizard';

export function WizardSteps({ children }: { children?: ReactNode }) {
  const { activeId } = useWizard();
  // Children.toArray drops null and false, so conditional steps are allowed, but it does not look
  // inside fragments. It also gives each child its own key, so a change of step mounts the new one
  // afresh.
  const steps = Children.toArray(children).filter(
    (child): child is ReactElement<{ id?: string }> =>
      isValidElement<{ id?: string }>(child) && child.props.id === activeId,
  );
  if (steps.length === 0) throw new Error(`id=${activeId} couldn't be found in wizard children or steps`);
  if (steps.length > 1) {
    throw new Error(`${steps.length} components found with id=${activeId}, wizard children id's must be unique`);
  }
  return steps[0];
}
