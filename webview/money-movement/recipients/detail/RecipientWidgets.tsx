import { Text } from '@/ui-kit/text/Text';
import { canEnableAutoPay } from '../../model/recipient';
import { recipientL10n } from '../../texts/recipientTexts';
import { AutoPayButton, canDeactivateEbills, DeactivateEbillsButton } from '../autopay/EbillTiles';
import { ReminderButton } from '../reminders/ReminderButton';
import { canHaveReminder } from '../reminders/reminderValues';
import { PayTransferTools } from './PayTransferTools';
import type { RecipientDetailProps } from './RecipientDetailCard';

/** What one does for this recipient, beside the list of its facts. */
export function RecipientWidgets(props: RecipientDetailProps) {
  const { recipient, getRecipient } = props;
  const hasReminder = canHaveReminder(recipient);
  const hasAutoPay = canEnableAutoPay(recipient);
  const hasEbills = canDeactivateEbills(recipient);
  return (
    <>
      {(hasReminder || hasAutoPay || hasEbills) && (
        <section className="ebill-tools">
          <Text tag="h2" size="h3" weight="bold" mb={3}>
            {recipientL10n.tools}
          </Text>
          {hasAutoPay && <AutoPayButton recipient={recipient} getRecipient={getRecipient} />}
          {hasEbills && <DeactivateEbillsButton recipient={recipient} getRecipient={getRecipient} />}
          {hasReminder && <ReminderButton recipient={recipient} getRecipient={getRecipient} />}
        </section>
      )}
      <PayTransferTools {...props} />
    </>
  );
}
