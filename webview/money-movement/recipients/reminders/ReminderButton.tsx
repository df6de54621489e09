import { Bell } from 'lucide-react';
import type { Recipient } from '@/api/money-movement';
import { openDrawerThrottled } from '@/core/drawer';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { reminderL10n } from '../../texts/reminderTexts';
import { ReminderDrawer } from './ReminderDrawer';
import { getReminderDueText } from './reminderDue';

interface ReminderButtonProps {
  recipient: Recipient;
  /** Reads the recipient again. */
  getRecipient(): void;
}

export function ReminderButton({ recipient, getRecipient }: ReminderButtonProps) {
  const { reminder } = recipient.provider;
  const days = reminder?.reminderActiveInDays;
  return (
    <ActionTile
      className="reminder-tile mb-3"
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
