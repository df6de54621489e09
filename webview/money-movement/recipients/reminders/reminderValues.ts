/*
 * Holds the rules for reminders: the form's starting values and schema, the request made from
 * them, and which payees and frequencies qualify. Values pass from getDefaultReminderValues
 * through the form to toReminderRequest.
 */
import type { PayeeReminder, Recipient } from '@/api/money-movement';
import type { RecurringFrequency as ServerFrequency } from '@/api/money-movement-values';
import { TransferMethod } from '@/api/money-movement-values';
import { schema } from '@/ui-kit/validation';
import { RecurringFrequency } from '../../model/enumerations';
import { areRemindersEnabled } from '../../model/recipient';
import { readProviderProps } from '../../state/providerProps';
import { reminderL10n } from '../../texts/reminderTexts';
import { getBankToday } from '@/core/session';

export type ReminderValues = Pick<PayeeReminder, 'id' | 'frequency' | 'nextReminderDate' | 'estimatedAmount'>;

/** Every month from today on, unless the reminder tells otherwise. */
export const getDefaultReminderValues = (reminder: PayeeReminder = {}): ReminderValues => {
  // The id is carried along because it later decides between creating and updating.
  const { id, frequency = RecurringFrequency.month, nextReminderDate, estimatedAmount } = reminder;
  return { id, frequency, nextReminderDate: nextReminderDate ?? getBankToday(), estimatedAmount };
};

export const reminderSchema = schema.object({
  frequency: schema.string().required(),
  nextReminderDate: schema.date().nullable().required(reminderL10n.nextDateRequired),
  estimatedAmount: schema.number().nullable(),
});

/**
 * The payee's id becomes endpointId, and the count of days is sent as 0. An amount of 0, null or
 * undefined is left out, as spreading it adds nothing.
 */
export function toReminderRequest({ id: endpointId }: Recipient, values: ReminderValues): PayeeReminder {
  const { id, frequency, nextReminderDate, estimatedAmount } = values;
  return {
    endpointId,
    id,
    frequency,
    nextReminderDate,
    reminderActiveInDays: 0,
    ...(estimatedAmount && { estimatedAmount }),
  };
}

/**
 * Compares as text, which follows the calendar for dates like 2024-03-05; today itself is not
 * past.
 */
export const isPast = (date: string): boolean => date < getBankToday();

/**
 * The settings for the transfer method win over the payee's own details; with neither, the list is
 * empty.
 */
export const getReminderFrequencies = ({ provider }: Recipient): readonly ServerFrequency[] =>
  readProviderProps(provider.transferMethod!)?.reminderFrequencies ?? provider.reminderDetails?.reminderFrequencies ?? [];

export const canHaveReminder = ({ provider }: Recipient): boolean =>
  provider.transferMethod === TransferMethod.BillPay && areRemindersEnabled() && Boolean(provider.reminderAvailable);
