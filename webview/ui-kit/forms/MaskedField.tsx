import { useEffect, useEffectEvent } from 'react';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { controlProps, FieldFrame } from './FieldFrame';
import type { FieldProps } from './FieldFrame';
import { MaskedInput } from './MaskedInput';
import type { MaskedInputProps } from './MaskedInput';

type ControlProps = Omit<MaskedInputProps<any>, keyof FieldProps | 'valid' | 'value' | 'onUpdate'>;

export interface MaskedFieldProps extends FieldProps, ControlProps {
  /** Taken into the form when the field appears without a value. */
  defaultValue?: unknown;
}

/** The props of a field whose mask is already chosen. */
export type PresetMaskedFieldProps = Omit<MaskedFieldProps, 'mask' | 'unmask' | 'toText'>;

function BoundMaskedField({ field, ...props }: MaskedFieldProps & BoundProps<unknown>) {
  const { name, label, className, inputClassName, required, helperText, infoTooltipProps, color, defaultValue, ...inputProps } =
    props;
  const { id = name, placeholder, onBlur } = inputProps;
  const takeDefault = useEffectEvent(() => {
    if (defaultValue !== undefined && field.value == null) field.setValue(defaultValue);
  });
  useEffect(() => takeDefault(), []);
  return (
    <FieldFrame {...{ name, label, className, required, helperText, infoTooltipProps, color, field }} controlId={id}>
      <MaskedInput
        {...controlProps(name, id, field.valid, required)}
        color={color}
        className={inputClassName}
        {...inputProps}
        id={id}
        aria-label={inputProps['aria-label'] ?? (label ? undefined : placeholder)}
        value={field.value}
        onUpdate={(value, left) => {
          // Who only looks at a field keeps what the bank holds, in whatever form.
          if (left) return;
          // The form forgets a field that holds `undefined`, and with it to tell that it is required.
          const held = value ?? null;
          if (!Object.is(held, field.value ?? null)) field.setValue(held);
        }}
        onBlur={(event) => {
          field.leave();
          onBlur?.(event);
        }}
      />
    </FieldFrame>
  );
}

export const MaskedField = bindField<unknown, MaskedFieldProps>('MaskedField', BoundMaskedField);
