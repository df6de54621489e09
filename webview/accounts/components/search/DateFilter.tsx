/*
 * Filters transactions by a first and a last day, or by yesterday alone. The toggle and the two
 * pickers share the surrounding form, and switching to yesterday disables both pickers without
 * clearing them here.
 */
import dayjs from 'dayjs';
import { getBankToday } from '@/core/session';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { useFormState } from '@/ui-kit/forms/formState';
import { ToggleField } from '@/ui-kit/forms/ToggleField';
import { transactionListTexts } from '../../transactionTexts';
import { FilterGroup } from './FilterGroup';
import type { TransactionSearchValues } from './transactionSearchValues';

export function DateFilter() {
  const { values } = useFormState<TransactionSearchValues>();
  // The bank's day counts, not the device's. Dayjs objects don't change, so both limits are
  // reckoned from the same day: two years back and two years ahead.
  const today = dayjs(getBankToday());
  const picker = {
    startDate: today.subtract(2, 'year'),
    endDate: today.add(2, 'year'),
    disabled: values.useYesterdayDate,
    clearInvalidInputOnBlur: true,
  };
  return (
    <FilterGroup title={transactionListTexts.searchDateRangeTitle}>
      <DatePickerField name="startDate" label={transactionListTexts.searchRangeStartLabel} {...picker} />
      <DatePickerField name="endDate" label={transactionListTexts.searchRangeEndLabel} {...picker} />
      <ToggleField name="useYesterdayDate" label={transactionListTexts.searchDateRangeYesterdayOnly} />
    </FilterGroup>
  );
}
