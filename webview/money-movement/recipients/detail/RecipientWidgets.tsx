/*
 * Offers the tools that suit a recipient as a group of tiles. Each tool is paired with a check,
 * the checks are asked with the current recipient on every render, and the components that remain
 * all get the same two props. With none left the whole section goes, heading included.
 */
import { cx } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { tileGroup } from '@/ui-kit/tools/tileGroup';
import { canActivateEbill, canEnableAutoPay, isEbillTrialAvailable } from '../../model/recipient';
import { recipientL10n } from '../../texts/recipientTexts';
import { AutoPayButton, canDeactivateEbills, DeactivateEbillsButton } from '../autopay/EbillTiles';
import { EbillActivationButton, PaperSuppressionButton } from '../ebill-activation/EbillActivationTiles';
import { ReminderButton } from '../reminders/ReminderButton';
import { canHaveReminder } from '../reminders/reminderValues';
import type { RecipientDetailProps } from './RecipientDetailCard';

/** What one does for this recipient, beside the list of its facts. */
export function RecipientWidgets({ recipient, getRecipient }: RecipientDetailProps) {
  // The order here is the order of the tiles. A further tool needs a check that takes the
  // recipient and a component that takes `recipient` and `getRecipient`.
  const tools = [
    { isOffered: isEbillTrialAvailable, Tool: PaperSuppressionButton },
    { isOffered: canEnableAutoPay, Tool: AutoPayButton },
    { isOffered: canActivateEbill, Tool: EbillActivationButton },
    { isOffered: canDeactivateEbills, Tool: DeactivateEbillsButton },
    { isOffered: canHaveReminder, Tool: ReminderButton },
  ].filter(({ isOffered }) => isOffered(recipient));
  if (tools.length === 0) return null;
  // The function name of each `Tool` is its React key, so no two tools in the list may share one.
  return (
    <section className="ebill-tools">
      <Text tag="h2" size="h3" weight="bold" mb={3}>
        {recipientL10n.tools}
      </Text>
      <div className={cx('mb-3', tileGroup)}>
        {tools.map(({ Tool }) => (
          <Tool key={Tool.name} recipient={recipient} getRecipient={getRecipient} />
        ))}
      </div>
    </section>
  );
}
