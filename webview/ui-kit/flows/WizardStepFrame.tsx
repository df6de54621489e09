import { Fragment, useLayoutEffect, useRef } from 'react';
import type { ReactNode } from 'react';
import { useFirstPress } from '@/ui-kit/hooks/useFirstPress';
import { cx, quietFocus } from '@/ui-kit/style';

interface WizardStepFrameProps {
  currentStep: number;
  /** Names the step to those who do not see it. */
  label: string;
  className: string;
  children: ReactNode;
}

/** The place of one step. Each new step takes the focus, which went with the button of the last one. */
export function WizardStepFrame({ currentStep, label, className, children }: WizardStepFrameProps) {
  const frame = useRef<HTMLDivElement>(null);
  const shownStep = useRef(currentStep);
  const dropSecondHalf = useFirstPress(currentStep);

  useLayoutEffect(() => {
    if (shownStep.current === currentStep) return;
    shownStep.current = currentStep;
    if (!frame.current?.contains(document.activeElement)) frame.current?.focus({ preventScroll: true });
  }, [currentStep]);

  return (
    <div
      ref={frame}
      role="group"
      aria-label={label}
      tabIndex={-1}
      className={cx(className, quietFocus)}
      onClickCapture={dropSecondHalf}
    >
      <Fragment key={currentStep}>{children}</Fragment>
    </div>
  );
}
