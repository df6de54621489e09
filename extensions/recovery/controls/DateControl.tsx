/*
 * Offers a date picker limited to the span from 150 years ago to yesterday, fed by the shared
 * field props.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { host } from '../../host-contract';
import { useDynamicMask } from '../useDynamicMask';
import { useFieldProps, type ControlProps } from './useFieldProps';

/** A date of birth. */
export function DateControl(props: ControlProps) {
  const { key, dynamicMask } = props.item;
  // Worked out once per mount, so later renders pass the same two objects.
  const [limits] = useState(() => ({
    startDate: dayjs().subtract(150, 'year'),
    endDate: dayjs().subtract(1, 'day'),
  }));
  const { dateHandler } = useDynamicMask(key);
  // The picker reports changes through onDateChange, so onChange must not reach it by the spread.
  const { onChange, ...fieldProps } = useFieldProps(props);
  return (
    <host.DatePickerField
      {...fieldProps}
      {...limits}
      clearInvalidInputOnBlur
      onDateChange={onChange}
      onDatePickerBlur={dynamicMask ? (day) => dateHandler(key, day !== null) : undefined}
    />
  );
}
