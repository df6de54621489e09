/*
 * Reads months from text and writes them out for display. `displayMonth` brings both spellings
 * into the travelling format, has `readMonth` parse that, and falls back to the text it was given.
 */
import dayjs from 'dayjs';
import { parseDay } from './calendarDays';

/** How a month travels: "03-2024". */
export const monthValueFormat = 'MM-YYYY';

const displayFormat = 'MMMM YYYY';

/**
 * The year is arbitrary; day 1 exists in each month.
 */
export const monthNames = () => Array.from({ length: 12 }, (_, month) => dayjs(new Date(2000, month, 1)).format('MMM'));

/**
 * The parser wants a whole day, so the first of the month is put in front.
 */
export const readMonth = (value: string) => parseDay(`01-${value}`, `DD-${monthValueFormat}`);

/** "03-2024" and "Mar-2024" as "March 2024"; any other text as it is. */
export function displayMonth(text: string): string {
  // "Mar" is at index 2, so it becomes 3 and then "03-2024".
  const [month = '', year] = text.split('-');
  const number = month.length === 3 ? monthNames().indexOf(month) + 1 : month;
  const value = `${String(number).padStart(2, '0')}-${year}`;
  return (month.length === 2 || month.length === 3 ? readMonth(value)?.format(displayFormat) : undefined) ?? text;
}
