import { Text } from '@/ui-kit/text/Text';
import { recipientL10n } from '../../texts/recipientTexts';
import { ReminderButton } from '../reminders/ReminderButton';
import { canHaveReminder } from '../reminders/reminderValues';
import { PayTransferTools } from './PayTransferTools';
import type { RecipientDetailProps } from './RecipientDetailCard';

/** What one does for this recipient, beside the list of its facts. */
export function RecipientWidgets(props: RecipientDetailProps) {
  const { recipient, getRecipient } = props;
  return (
    <>
      {canHaveReminder(recipient) && (
        <section className="ebill-tools">
          <Text tag="h2" size="h3" weight="bold" mb={3}>
            {recipientL10n.tools}
          </Text>
          <ReminderButton recipient={recipient} getRecipient={getRecipient} />
        </section>
      )}
      <PayTransferTools {...props} />
    </>
  );
}
