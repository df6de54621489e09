import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

export const apiDateFormat = 'YYYY-MM-DD';
export const apiDateTimeFormat = 'YYYY-MM-DDTHH:mm:ss.SSSZ';
export const uiDateFormat = 'MM/DD/YYYY';
export const uiDateTimeFormat = 'MM/DD/YYYY hh:mm A';

const apiDateTimePattern = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}([+-]\d\d:?\d\d|Z)$/;

function readDateTime(value: string | Date): dayjs.Dayjs {
  if (typeof value !== 'string') return dayjs(value);
  // The library's strict mode refuses every offset but the device's own.
  return apiDateTimePattern.test(value) ? dayjs(value, apiDateTimeFormat) : dayjs(value, uiDateTimeFormat, true);
}

/** A server's date-time as the user reads it; a text that is none comes back unchanged. */
export function formatDisplayDateTime(value: string | Date | null | undefined): string {
  if (!value) return '';
  const moment = readDateTime(value);
  return moment.isValid() ? moment.format(uiDateTimeFormat) : String(value);
}
