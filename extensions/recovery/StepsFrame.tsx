import type { ReactNode } from 'react';
import { host } from '../host-contract';

const NoStep = () => null;

/** Steps that cannot be chosen from the list: each needs the bank's reply to the one before. */
export const lockedSteps = (titles: readonly string[]) =>
  titles.map((title) => ({ title, component: NoStep, preventNavigation: true }));

interface StepsFrameProps {
  steps: ReturnType<typeof lockedSteps>;
  position: number;
  className: string;
  /** The current step. */
  children: ReactNode;
}

/** The list of steps beside the one that is asked. */
export function StepsFrame({ steps, position, className, children }: StepsFrameProps) {
  const { mediaQueries, SplitLayout, styleClass, WizardNav, WizardStepFrame } = host;
  const block = styleClass({ [mediaQueries.lg.min]: { width: '75%' }, [mediaQueries.xl.min]: { width: '70%' } });
  return (
    <SplitLayout sidebar="left" sidebarSize={3} className={className}>
      <SplitLayout.LeftColumn className="step-sidebar-content">
        <WizardNav steps={steps} currentStep={position} onStepClick={() => {}} />
      </SplitLayout.LeftColumn>
      <SplitLayout.RightColumn white className="step-form-content">
        <WizardStepFrame currentStep={position} label={steps[position]?.title ?? ''} className={block}>
          {children}
        </WizardStepFrame>
      </SplitLayout.RightColumn>
    </SplitLayout>
  );
}
