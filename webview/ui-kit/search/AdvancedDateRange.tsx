/*
 * Draws the two date fields of a search, both bounded by the same window of days. Neither field
 * narrows the other, so a start after the end can be chosen, and the form's validation has to
 * catch it.
 */
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { Text } from '@/ui-kit/text/Text';
import { getDateWindow, type DateWindow } from './dateWindow';

export interface AdvancedDateRangeProps extends DateWindow {
  l10n: { dateTitle: string; startDateLabel: string; endDateLabel: string };
}

/** The first and the last day of a search, with a title. */
export function AdvancedDateRange({ l10n, ...window }: AdvancedDateRangeProps) {
  // `window` is the rest of the props here, not the browser's global. It may hold both limits, one
  // or none; the missing ones are filled in.
  const days = getDateWindow(window);
  return (
    <div className="advanced-date-search">
      <Text as="h3" weight="bold" mb={2} className="date-range-title">
        {l10n.dateTitle}
      </Text>
      <DatePickerField name="startDate" label={l10n.startDateLabel} {...days} clearInvalidInputOnBlur />
      <DatePickerField name="endDate" label={l10n.endDateLabel} {...days} clearInvalidInputOnBlur />
    </div>
  );
}
