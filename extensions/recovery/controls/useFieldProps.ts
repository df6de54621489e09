import { host } from '../../host-contract';
import { recoveryText } from '../recoveryText';
import type { StepItem, StepState, StepValues } from '../steps';

export interface ControlProps {
  item: StepItem;
  state: StepState;
}

/** What every control takes from its item, and from the texts of the step. */
export function useFieldProps({ item, state }: ControlProps) {
  const form = host.useFormState<StepValues>();
  const { key, disabled, labelText, placeholderText, onInput } = item;
  return {
    name: key,
    label: labelText ?? recoveryText(state, key, 'label'),
    placeholder: placeholderText ?? recoveryText(state, key, 'placeholder'),
    required: true,
    disabled,
    onChange: onInput && (() => onInput(form)),
  };
}
