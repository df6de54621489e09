import dayjs from 'dayjs';
import type { Duration } from 'dayjs/plugin/duration';
import { TransferMethod } from '@/api/money-movement-values';
import { getState } from '@/core/global';
import { getBankNow, getBankTime, getBankToday } from '@/core/session';
import { getCompanyAttribute } from '@/core/settings';
import { formatApiDate } from '@/ui-kit/format';
import type { TransferFormValues } from './transferValues';
import { getDatePickerOptions, isFieldEditDisabled, isNonBusinessDay } from '../state/providerProps';

const settings: Partial<Record<TransferMethod, string>> = {
  [TransferMethod.Ach]: 'moneyMovement.external.transfer.cutoff',
  [TransferMethod.Internal]: 'moneyMovement.internal.transfer.cutoff',
  [TransferMethod.Fedwire]: 'moneyMovement.fedwire.transfer.cutoff',
  [TransferMethod.TransferNow]: 'moneyMovement.transferNow.transfer.cutoff',
};

function readCutoff(method: TransferMethod | undefined) {
  const setting = method && settings[method];
  const time = dayjs((setting && getCompanyAttribute<string>(setting)) || '', 'HH:mm:ss:SSS', true);
  return time.isValid() ? time : undefined;
}

/** Until when a transfer still leaves on the same day: "2:00 PM"; empty where the bank names no time. */
export const getCutoffTime = (method: TransferMethod): string => readCutoff(method)?.format('h:mm A') ?? '';

/** Whether that is today at the bank, whatever the device's clock says. `timezoneOffset` is in minutes. */
export function isSessionToday(date: string, timezoneOffset = 0, timeDifferenceDuration?: Pick<Duration, 'asMilliseconds'>): boolean {
  const bankTime = Date.now() - (timeDifferenceDuration?.asMilliseconds() ?? 0) + timezoneOffset * 60_000;
  return Boolean(date) && formatApiDate(date) === new Date(bankTime).toISOString().slice(0, 10);
}

const zones = ['New_York', 'Chicago', 'Denver', 'Los_Angeles', 'Anchorage'].map((city) => `America/${city}`);

/** The bank's zone as customers know it, "ET": the session tells only how far it is from Greenwich, in minutes. */
export function getZoneName(timezoneOffset: number): string {
  const hours = timezoneOffset / 60;
  const offset = `GMT${hours < 0 ? '' : '+'}${hours}`;
  const nameIn = (timeZone: string, timeZoneName: 'shortOffset' | 'shortGeneric') =>
    getBankNow().toLocaleTimeString('en-US', { timeZone, timeZoneName }).split(' ').pop()!;
  const zone = zones.find((one) => nameIn(one, 'shortOffset') === offset);
  return zone ? nameIn(zone, 'shortGeneric') : offset;
}

/** That day or, where it is over by now or its time for such transfers is, the next one on which the bank is open. */
export function firstDayFrom(date: string, method: TransferMethod | undefined): string {
  const today = getBankToday();
  const cutoff = readCutoff(method)?.format('HH:mm');
  const isTodayOver = cutoff !== undefined && getBankTime() >= cutoff;
  if (date > today || (date === today && !isTodayOver)) return date;
  const options = getDatePickerOptions(getState(), method);
  let day = dayjs(today).add(isTodayOver ? 1 : 0, 'day');
  while (isNonBusinessDay(day.toDate(), options)) day = day.add(1, 'day');
  return formatApiDate(day);
}

/** The day of a saved transfer that the bank lets nobody change. */
export const isDateLocked = ({ id, recurring }: Pick<TransferFormValues, 'id' | 'recurring'>, method: TransferMethod | undefined) =>
  Boolean(id && method && isFieldEditDisabled(method, 'transfer', 'scheduleDate', recurring));

/** Whether a transfer that goes out now has missed its day, or the last hour of it. */
export const hasMissedItsDay = (transfer: TransferFormValues, method: TransferMethod): boolean =>
  !isDateLocked(transfer, method) && transfer.scheduleDate < firstDayFrom(transfer.scheduleDate, method);
