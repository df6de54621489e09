import type { Dayjs } from 'dayjs';
import { isMobileApp } from '@/core/bridge';
import { cx } from '@/ui-kit/style';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { apiDateFormat } from './calendarDays';
import { DatePicker } from './DatePicker';
import type { DatePickerProps } from './DatePicker';
import { controlProps, FieldFrame } from './FieldFrame';
import type { FieldProps } from './FieldFrame';
import { NativeDateInput } from './NativeDateInput';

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

const camelCase = (path: string) =>
  path
    .split(/[^A-Za-z0-9]+/)
    .filter(Boolean)
    .map((word, index) => (index ? word.charAt(0).toUpperCase() + word.slice(1) : word))
    .join('');

function BoundDatePicker({ field, ...props }: DatePickerFieldProps & BoundProps<string>) {
  const { name, label, className, required, helperText, infoTooltipProps, color, ...picker } = props;
  const { id = name, ariaLabel, onDateChange, onDatePickerBlur, ...others } = picker;
  const Picker = window.EXPERIMENTAL_MOBILE_DATE_PICKER && isMobileApp() ? NativeDateInput : DatePicker;
  const hold = (day: Dayjs | null) => {
    field.leave();
    field.setValue(day ? day.format(apiDateFormat) : null);
  };
  return (
    <FieldFrame
      {...{ name, label, required, helperText, infoTooltipProps, color, field }}
      className={cx('scrollable-field-container', camelCase(name), className)}
      controlId={id}
    >
      <Picker
        {...controlProps(name, field.valid, required)}
        {...others}
        id={id}
        color={color}
        ariaLabel={ariaLabel ?? (typeof label === 'string' ? label : undefined)}
        date={field.value}
        onDateChange={(day) => {
          // Half a date on its way to the next one does not empty the field.
          if (day) hold(day);
          onDateChange?.(day);
        }}
        updateOnBlur={(day) => {
          hold(day);
          onDatePickerBlur?.(day);
        }}
      />
    </FieldFrame>
  );
}

/** Holds the date as "YYYY-MM-DD", and null while there is none. */
export const DatePickerField = bindField<string, DatePickerFieldProps>('DatePickerField', BoundDatePicker);
