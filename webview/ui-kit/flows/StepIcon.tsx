/*
 * Picks an icon by the state in `StepContext` and clones it to add the class and the handler.
 */
import { cloneElement } from 'react';
import type { MouseEventHandler, ReactElement } from 'react';
import { cx } from '@/ui-kit/style';
import { StepState } from './StepState';
import { useStepState } from './useStepState';

type IconElement = ReactElement<{ className?: string; onClick?: MouseEventHandler }>;

interface StepIconProps {
  icons: Partial<Record<StepState, IconElement>>;
  className?: string;
  onClick?: MouseEventHandler;
}

/** The icon for the state of the surrounding `Step`. */
export function StepIcon({ icons, className, onClick }: StepIconProps) {
  const { stepState } = useStepState();
  // A state without an icon, such as `ERROR` in `HorizontalStepper`, looks pending.
  const icon = icons[stepState] ?? icons[StepState.PENDING];
  // `onClick` replaces the icon's own handler, even when it is undefined.
  return icon ? cloneElement(icon, { className: cx(className, icon.props.className), onClick }) : null;
}
