import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';

export const usLongDateFormats = {
  LTS: 'h:mm:ss A',
  LT: 'h:mm A',
  L: 'MM/DD/YYYY',
  LL: 'MMMM D, YYYY',
  LLL: 'MMMM D, YYYY h:mm A',
  LLLL: 'dddd, MMMM D, YYYY h:mm A',
};

/** Dates keep their US forms in every language, like the dates in the bank's own texts. */
export function setDateLocale(locale: string): void {
  dayjs.extend(localizedFormat);
  if (locale === 'en') {
    dayjs.locale('en');
    return;
  }
  const names = (dayjs.Ls[locale.toLowerCase()] ?? dayjs.Ls.en) as ILocale;
  dayjs.locale({ ...names, name: locale, formats: usLongDateFormats });
}
