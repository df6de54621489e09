/*
 * Picks one of three messages for a typed date: a blocked day within the limits, a text that is no
 * date where no limits are set, or otherwise the range to choose from.
 */
import { translate } from '@/core/l10n';
import { firstDay, isSelectable, lastDay, parseDay, uiDateFormat } from './calendarDays';
import type { DayLimits } from './calendarDays';
import { datePickerTexts } from './datePickerTexts';

/** Says which days can be chosen in place of a text that is none of them. */
export function explainUnusableDay(text: string, limits: DayLimits): string {
  const [first, last] = [firstDay(limits), lastDay(limits)];
  const day = parseDay(text, uiDateFormat);
  if (day && !day.isBefore(first) && !day.isAfter(last)) {
    // The search goes forward only and stops at the last day; an empty text then selects the
    // message without a next day.
    let next = day.add(1, 'day');
    while (!isSelectable(next, limits) && next.isBefore(last)) next = next.add(1, 'day');
    return datePickerTexts.blockedDay(isSelectable(next, limits) ? next.format(uiDateFormat) : '');
  }
  if (!day && !limits.startDate && !limits.endDate) return translate('pattern.date');
  // Within one year the first date goes without its year, as in '03/01'.
  const isOneYear = first.isSame(last, 'year');
  return datePickerTexts.daysToChoose(first.format(isOneYear ? 'MM/DD' : uiDateFormat), last.format(uiDateFormat));
}
