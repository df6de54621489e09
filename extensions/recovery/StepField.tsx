import type { ComponentType } from 'react';
import { DateControl } from './controls/DateControl';
import { OtpControl } from './controls/OtpControl';
import { RulesControl } from './controls/RulesControl';
import { SelectControl } from './controls/SelectControl';
import { TextControl } from './controls/TextControl';
import type { ControlProps } from './controls/useFieldProps';
import { StepFieldCell } from './StepFieldCell';
import { StepItemType, type StepItem, type StepState } from './steps';

/** Texts, radio buttons and hidden items have none. */
const controls: Partial<Record<StepItemType, ComponentType<ControlProps>>> = {
  [StepItemType.Input]: TextControl,
  [StepItemType.NumericInput]: TextControl,
  [StepItemType.Select]: SelectControl,
  [StepItemType.DateInput]: DateControl,
  [StepItemType.OTPInput]: OtpControl,
  [StepItemType.Username]: RulesControl,
  [StepItemType.Password]: RulesControl,
};

interface StepFieldProps {
  item: StepItem;
  state: StepState;
  width?: number;
  className?: string;
}

/** One item of a step, with the control that its type asks for. */
export function StepField({ item, state, width, className }: StepFieldProps) {
  const Control = controls[item.type];
  return (
    <StepFieldCell width={width} className={className}>
      {Control && <Control item={item} state={state} />}
    </StepFieldCell>
  );
}
