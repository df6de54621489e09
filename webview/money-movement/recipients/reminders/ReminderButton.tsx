/*
 * Shows a tile for a payee's reminder, worded by whether there is one and when it is due. A click
 * opens the reminder drawer and hands on getRecipient, with which the drawer has the page read
 * again.
 */
import { Bell } from 'lucide-react';
import { openDrawerThrottled } from '@/core/drawer';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { reminderL10n } from '../../texts/reminderTexts';
import type { RecipientToolProps } from '../recipientTool';
import { ReminderDrawer } from './ReminderDrawer';
import { getReminderDueText } from './reminderDue';

export function ReminderButton({ recipient, getRecipient }: RecipientToolProps) {
  const { reminder } = recipient.provider;
  // May be 0 for today, so the subtitle tests for undefined.
  const days = reminder?.reminderActiveInDays;
  return (
    <ActionTile
      className="reminder-tile"
      icon={<Bell aria-hidden size="1em" />}
      title={reminder ? reminderL10n.active : reminderL10n.setUp}
      subtitle={days === undefined ? undefined : getReminderDueText(days)}
      onClick={() =>
        openDrawerThrottled(({ done }) => (
          <ReminderDrawer recipient={recipient} onBack={done} getRecipient={getRecipient} />
        ))
      }
    />
  );
}
