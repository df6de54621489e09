import type { Dayjs } from 'dayjs';
import { isMobileApp } from '@/core/bridge';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { apiDateFormat } from './calendarDays';
import { DateInput } from './DateInput';
import type { DateInputProps } from './DateInput';
import { controlProps, FieldFrame } from './FieldFrame';
import type { FieldProps } from './FieldFrame';
import { FieldProblem } from './FieldProblem';
import { NativeDateInput } from './NativeDateInput';
import { useDateEntry } from './useDateEntry';
import { withScrollableField } from './withScrollableField';

declare global {
  interface Window {
    /** A trial of the phones' own date pickers, which a host page may switch on. */
    EXPERIMENTAL_MOBILE_DATE_PICKER?: boolean;
  }
}

type PickerProps = Omit<DateInputProps, keyof FieldProps | 'date' | 'updateOnBlur' | 'valid'>;

export interface DatePickerFieldProps extends FieldProps, PickerProps {
  /** Gets the day that holds after the user has left the input. */
  onDatePickerBlur?(day: Dayjs | null): void;
}

function BoundDatePicker({ field, ...props }: DatePickerFieldProps & BoundProps<string>) {
  const { name, label, className, required, helperText, infoTooltipProps, color, ...picker } = props;
  const { id = name, ariaLabel, onDateChange, onDatePickerBlur, ...others } = picker;
  const Picker = window.EXPERIMENTAL_MOBILE_DATE_PICKER && isMobileApp() ? NativeDateInput : DateInput;
  const updateFormDate = (day: Dayjs | null) => {
    field.leave();
    field.setValue(day ? day.format(apiDateFormat) : null);
  };
  const options = {
    ...others,
    date: field.value,
    onDateChange(day: Dayjs | null) {
      // Half a date on its way to the next one does not empty the field.
      if (day) updateFormDate(day);
      onDateChange?.(day);
    },
    updateOnBlur(day: Dayjs | null) {
      updateFormDate(day);
      onDatePickerBlur?.(day);
    },
  };
  const entry = useDateEntry(options);
  const problem = others.disabled ? undefined : entry.problem;
  return (
    <FieldFrame
      {...{ name, label, className, required, helperText, infoTooltipProps, color }}
      // The container around the field registers in its place.
      field={{ valid: field.valid, error: problem ?? field.error, nodeRef: undefined }}
      controlId={id}
    >
      <FieldProblem name={name} problem={problem} onReset={entry.drop} />
      <Picker
        {...controlProps(name, id, field.valid, required)}
        {...options}
        entry={entry}
        id={id}
        color={color}
        ariaLabel={ariaLabel ?? (typeof label === 'string' ? label : undefined)}
      />
    </FieldFrame>
  );
}

/** Holds the date as "YYYY-MM-DD", and null while there is none. */
export const DatePickerField = withScrollableField(
  bindField<string, DatePickerFieldProps>('DatePickerField', BoundDatePicker),
);
