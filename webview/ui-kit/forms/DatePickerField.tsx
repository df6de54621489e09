import type { Dayjs } from 'dayjs';
import { isMobileApp } from '@/core/bridge';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { apiDateFormat } from './calendarDays';
import { DatePicker } from './DatePicker';
import type { DatePickerProps } from './DatePicker';
import { controlProps, FieldFrame } from './FieldFrame';
import type { FieldProps } from './FieldFrame';
import { NativeDateInput } from './NativeDateInput';
import { withScrollableField } from './withScrollableField';

declare global {
  interface Window {
    /** A trial of the phones' own date pickers, which a host page may switch on. */
    EXPERIMENTAL_MOBILE_DATE_PICKER?: boolean;
  }
}

type PickerProps = Omit<DatePickerProps, keyof FieldProps | 'date' | 'updateOnBlur' | 'valid'>;

export interface DatePickerFieldProps extends FieldProps, PickerProps {
  /** Gets the day that holds after the user has left the input. */
  onDatePickerBlur?(day: Dayjs | null): void;
}

function BoundDatePicker({ field, ...props }: DatePickerFieldProps & BoundProps<string>) {
  const { name, label, className, required, helperText, infoTooltipProps, color, ...picker } = props;
  const { id = name, ariaLabel, onDateChange, onDatePickerBlur, ...others } = picker;
  const Picker = window.EXPERIMENTAL_MOBILE_DATE_PICKER && isMobileApp() ? NativeDateInput : DatePicker;
  const updateFormDate = (day: Dayjs | null) => {
    field.leave();
    field.setValue(day ? day.format(apiDateFormat) : null);
  };
  const updateDateInputValue = (day: Dayjs | null) => {
    updateFormDate(day);
    onDatePickerBlur?.(day);
  };
  return (
    <FieldFrame
      {...{ name, label, className, required, helperText, infoTooltipProps, color }}
      // The container around the field registers in its place.
      field={{ ...field, nodeRef: undefined }}
      controlId={id}
    >
      <Picker
        {...controlProps(name, id, field.valid, required)}
        {...others}
        id={id}
        color={color}
        ariaLabel={ariaLabel ?? (typeof label === 'string' ? label : undefined)}
        date={field.value}
        onDateChange={(day) => {
          // Half a date on its way to the next one does not empty the field.
          if (day) updateFormDate(day);
          onDateChange?.(day);
        }}
        updateOnBlur={updateDateInputValue}
      />
    </FieldFrame>
  );
}

/** Holds the date as "YYYY-MM-DD", and null while there is none. */
export const DatePickerField = withScrollableField(
  bindField<string, DatePickerFieldProps>('DatePickerField', BoundDatePicker),
);
