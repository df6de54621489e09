/*
 * Works out the last day on which a payment can be sent to arrive in time, and whether that day is
 * shown at all. The payee's lead days, 0 when missing or unreadable, are counted off from the
 * payment date over working days, and the result is held to the bank's today or later.
 */
import type { Recipient } from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { getBankToday } from '@/core/session';
import { isEnabled } from '@/core/settings';
import { formatApiDate, formatDisplayDate, parseMoneyMovementDate } from '@/ui-kit/format';
import { TransferType } from '../../../model/enumerations';
import { getAttributeValue } from '../../../model/recipient';
import { isNonBusinessDay, readProviderProp, type DatePickerOptions } from '../../../state/providerProps';

/** How many working days a payment needs to reach that payee. */
export const getLeadDays = (recipient?: Recipient): number =>
  Number.parseInt(getAttributeValue(recipient?.provider, 'leadDays') ?? '', 10) || 0;

const isSendByDateEnabled = () => isEnabled('moneyMovement.billPay.sendByDate.enabled');

export const showSendByDate = (type: TransferType, method?: TransferMethod): boolean =>
  isSendByDateEnabled() && type === TransferType.Payment && method === TransferMethod.BillPay;

/** "03/04/2024", so many working days from the date of the payment; that day itself doesn't count. On a weekend that may be over. */
export function getSendByDate(leadDays: number, scheduleDate: string, options: DatePickerOptions): string | undefined {
  if (!scheduleDate || leadDays < 1) return undefined;
  // Anything but 'Plus' counts backwards.
  const step = readProviderProp(TransferMethod.BillPay, 'leadDaysCalculateOperator') === 'Plus' ? 1 : -1;
  let day = parseMoneyMovementDate(scheduleDate);
  if (!day.isValid()) return undefined;
  // Steps one calendar day at a time, but `left` drops on working days alone.
  for (let left = leadDays; left > 0; ) {
    day = day.add(step, 'day');
    const isWeekend = day.day() === 0 || day.day() === 6;
    if (!isWeekend && !isNonBusinessDay(day.toDate(), options)) left--;
  }
  const today = getBankToday();
  // Two days before 7 March is the 5th; if the bank has the 6th, that is shown.
  return formatDisplayDate(formatApiDate(day) < today ? today : day);
}
