/*
 * Renders text and numeric items, masked either permanently by the item or dynamically by the
 * hook's state.
 */
import { host } from '../../host-contract';
import { StepItemType } from '../steps';
import { useDynamicMask } from '../useDynamicMask';
import { useFieldProps, type ControlProps } from './useFieldProps';

export function TextControl(props: ControlProps) {
  const { key, type, maxLength, inputMode, autoComplete = 'off', masked, dynamicMask } = props.item;
  // Called even when the item has no dynamic mask, since hooks must run in the same order on each
  // render.
  const mask = useDynamicMask(key);
  const Field = type === StepItemType.NumericInput ? host.NumberField : host.TextField;
  return (
    <Field
      {...useFieldProps(props)}
      {...(inputMode && { inputMode })}
      {...(dynamicMask && mask.inputHandlers)}
      type={(dynamicMask ? mask.masked : masked) ? 'password' : 'text'}
      maxLength={maxLength}
      autoComplete={autoComplete}
    />
  );
}
