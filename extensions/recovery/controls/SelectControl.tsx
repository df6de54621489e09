/*
 * Renders a choice among the item's own options. Without selectItemLabel, an option such as CC is
 * labelled by the step's text at account type, values, CC.
 */
import { host } from '../../host-contract';
import { recoveryText } from '../recoveryText';
import { useFieldProps, type ControlProps } from './useFieldProps';

export function SelectControl(props: ControlProps) {
  const { item, state } = props;
  const { key, selectItems, selectItemLabel } = item;
  return (
    <host.SelectField<string>
      {...useFieldProps(props)}
      options={selectItems}
      optionLabel={selectItemLabel ?? ((option) => recoveryText(state, key, 'values', option))}
    />
  );
}
