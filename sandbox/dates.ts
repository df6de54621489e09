const BANK_ZONE = 'America/New_York';

const parts = new Intl.DateTimeFormat('en-US', {
  timeZone: BANK_ZONE,
  hourCycle: 'h23',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
  second: '2-digit',
  fractionalSecondDigits: 3,
  timeZoneName: 'longOffset',
});

/** "2026-03-05T14:03:00.000-05:00", in the bank's time zone. */
export function bankDateTime(moment: Date): string {
  const value = Object.fromEntries(parts.formatToParts(moment).map((part) => [part.type, part.value]));
  const offset = value.timeZoneName?.replace('GMT', '') || '+00:00';
  const time = `${value.hour}:${value.minute}:${value.second}.${value.fractionalSecond}`;
  return `${value.year}-${value.month}-${value.day}T${time}${offset}`;
}

/** "2026-03-05", the day it is at the bank. */
export const bankDate = (moment: Date): string => bankDateTime(moment).slice(0, 10);

const isoDay = (year: number, month: number, day: number) => new Date(Date.UTC(year, month - 1, day));

/** The n-th of a weekday in a month (0 is Sunday); -1 is the last one. */
function nthWeekday(year: number, month: number, weekday: number, n: number): Date {
  if (n < 0) {
    const last = isoDay(year, month + 1, 0);
    return isoDay(year, month, last.getUTCDate() - ((last.getUTCDay() - weekday + 7) % 7));
  }
  const first = isoDay(year, month, 1);
  return isoDay(year, month, 1 + ((weekday - first.getUTCDay() + 7) % 7) + 7 * (n - 1));
}

/** The days on which US banks are closed; a holiday on a Sunday is kept on the Monday. */
export function bankHolidays(year: number): string[] {
  const fixed = [isoDay(year, 1, 1), isoDay(year, 6, 19), isoDay(year, 7, 4), isoDay(year, 11, 11), isoDay(year, 12, 25)];
  const moving = [
    nthWeekday(year, 1, 1, 3),
    nthWeekday(year, 2, 1, 3),
    nthWeekday(year, 5, 1, -1),
    nthWeekday(year, 9, 1, 1),
    nthWeekday(year, 10, 1, 2),
    nthWeekday(year, 11, 4, 4),
  ];
  const observed = fixed.map((day) =>
    day.getUTCDay() === 0 ? isoDay(year, day.getUTCMonth() + 1, day.getUTCDate() + 1) : day,
  );
  return [...observed, ...moving].map((day) => day.toISOString().slice(0, 10)).sort();
}

const DAY = 86_400_000;

export const addDays = (date: string, days: number): string =>
  new Date(Date.parse(`${date}T00:00:00Z`) + days * DAY).toISOString().slice(0, 10);

function isOpen(date: string): boolean {
  const weekday = new Date(`${date}T00:00:00Z`).getUTCDay();
  return weekday !== 0 && weekday !== 6 && !bankHolidays(Number(date.slice(0, 4))).includes(date);
}

/** So many working days away, backwards too. Today counts when nothing is added and the bank is open. */
export function workday(date: string, days: number): string {
  const step = days < 0 ? -1 : 1;
  let day = date;
  for (let left = Math.abs(days); left > 0 || !isOpen(day); ) {
    day = addDays(day, step);
    if (isOpen(day)) left--;
  }
  return day;
}

/** That day or, where the bank is closed, the business day before. */
export const workdayUpTo = (date: string): string => workday(addDays(date, 1), -1);
