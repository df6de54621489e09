/*
 * Wraps the date picker with the calendar of a transfer method: the options in the store give the
 * first day of the week and the blocked days. The range runs from the bank's today to one year
 * later, unless the caller sets either end.
 */
import dayjs from 'dayjs';
import { useSelector } from 'react-redux';
import type { TransferMethod } from '@/api/money-movement-values';
import type { RootState } from '@/core/global';
import { DatePickerField, type DatePickerFieldProps } from '@/ui-kit/forms/DatePickerField';
import { getDatePickerOptions, isNonBusinessDay } from '../../../state/providerProps';
import { getBankToday } from '@/core/session';

/**
 * The two omitted props are derived from the options, so a caller can't set them against the
 * bank's calendar.
 */
interface TransferDateFieldProps extends Omit<DatePickerFieldProps, 'isDayBlocked' | 'firstDayOfWeek'> {
  transferMethod?: TransferMethod;
}

/** A date on which the bank carries out transfers of that kind. */
export function TransferDateField({ transferMethod, startDate, endDate, ...props }: TransferDateFieldProps) {
  const options = useSelector((state: RootState) => getDatePickerOptions(state, transferMethod));
  return (
    <DatePickerField
      {...props}
      startDate={startDate ?? getBankToday()}
      endDate={endDate ?? dayjs(getBankToday()).add(1, 'year')}
      firstDayOfWeek={options.firstDayOfWeek as DatePickerFieldProps['firstDayOfWeek']}
      isDayBlocked={(day) => isNonBusinessDay(day.toDate(), options)}
    />
  );
}
