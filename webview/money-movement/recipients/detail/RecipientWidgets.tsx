import { Text } from '@/ui-kit/text/Text';
import { recipientL10n } from '../../texts/recipientTexts';
import { ReminderButton } from '../reminders/ReminderButton';
import { canHaveReminder } from '../reminders/reminderValues';
import type { RecipientDetailProps } from './RecipientDetailCard';

/** What one does for this recipient, beside the list of its facts. */
export function RecipientWidgets({ recipient, getRecipient }: Omit<RecipientDetailProps, 'recipientContentType'>) {
  if (!canHaveReminder(recipient)) return null;
  return (
    <section className="ebill-tools">
      <Text tag="h2" size="h3" weight="bold" mb={3}>
        {recipientL10n.tools}
      </Text>
      <ReminderButton recipient={recipient} getRecipient={getRecipient} />
    </section>
  );
}
