import { useRef } from 'react';
import type { MouseEvent, ReactNode } from 'react';

interface WizardStepFrameProps {
  className: string;
  children: ReactNode;
}

/**
 * The place of one step. A double click on "next" ends on the step that follows;
 * its second half must not press the button that happens to stand there.
 */
export function WizardStepFrame({ className, children }: WizardStepFrameProps) {
  const wasPressed = useRef(false);
  const dropSecondHalf = (event: MouseEvent) => {
    if (event.detail < 2 || wasPressed.current) {
      wasPressed.current = true;
      return;
    }
    event.preventDefault();
    event.stopPropagation();
  };
  return (
    <div className={className} onClickCapture={dropSecondHalf}>
      {children}
    </div>
  );
}
