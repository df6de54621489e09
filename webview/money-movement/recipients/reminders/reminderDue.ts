import { translate } from '@/core/l10n';

/** "Due in 3 days"; a negative number of days is past due. */
export function getReminderDueText(days: number): string {
  if (days === 0) return translate('recipient.reminder.due.today');
  const kind = days > 0 ? 'in' : 'past';
  const count = Math.abs(days);
  return translate(`recipient.reminder.due.${kind}.${count === 1 ? 'one' : 'other'}`, { days: count });
}
