import dayjs from 'dayjs';
import type { Duration } from 'dayjs/plugin/duration';
import { TransferMethod } from '@/api/money-movement-values';
import { getCompanyAttribute } from '@/core/settings';
import { formatApiDate } from '@/ui-kit/format';

const settings: Partial<Record<TransferMethod, string>> = {
  [TransferMethod.Ach]: 'moneyMovement.external.transfer.cutoff',
  [TransferMethod.Internal]: 'moneyMovement.internal.transfer.cutoff',
  [TransferMethod.Fedwire]: 'moneyMovement.fedwire.transfer.cutoff',
  [TransferMethod.TransferNow]: 'moneyMovement.transferNow.transfer.cutoff',
};

/** Until when a transfer still leaves on the same day: "2:00 PM"; empty where the bank names no time. */
export function getCutoffTime(method: TransferMethod): string {
  const setting = settings[method];
  const time = dayjs((setting && getCompanyAttribute<string>(setting)) || '', 'HH:mm:ss:SSS', true);
  return time.isValid() ? time.format('h:mm A') : '';
}

/** Whether that is today at the bank, whatever the device's clock says. `timezoneOffset` is in minutes. */
export function isSessionToday(date: string, timezoneOffset = 0, timeDifferenceDuration?: Pick<Duration, 'asMilliseconds'>): boolean {
  const bankTime = Date.now() - (timeDifferenceDuration?.asMilliseconds() ?? 0) + timezoneOffset * 60_000;
  return Boolean(date) && formatApiDate(date) === new Date(bankTime).toISOString().slice(0, 10);
}
