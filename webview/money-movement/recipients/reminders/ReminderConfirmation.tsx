/*
 * Shows the reminder that was saved, in place of the form in the drawer. Rows for frequency and
 * amount appear when there is something to show, and the button reports back through onDone.
 */
import { CircleCheck } from 'lucide-react';
import type { PayeeReminder, Recipient } from '@/api/money-movement';
import { Button } from '@/ui-kit/buttons/Button';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { Icon } from '@/ui-kit/icons/Icon';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Text } from '@/ui-kit/text/Text';
import { reminderL10n as texts } from '../../texts/reminderTexts';
import { displayFrequency } from '../../texts/transferDetailTexts';

interface ReminderConfirmationProps {
  recipient: Recipient;
  /**
   * What the bank answered or was found to hold, which need not equal what was typed.
   */
  reminder: PayeeReminder;
  /**
   * The drawer uses this to have the payee read again and then to close.
   */
  onDone(): void;
}

export function ReminderConfirmation({ recipient, reminder, onDone }: ReminderConfirmationProps) {
  // A missing amount counts as 0 and gets no row, in line with the request, which leaves out an
  // amount of 0.
  const { frequency, nextReminderDate, estimatedAmount = 0 } = reminder;
  return (
    <div className="reminder-confirmation">
      <AutoFocusElement>
        <Text tag="h2" size="h3" weight="bold" mb={3}>
          <Icon icon={CircleCheck} className="mr-2" />
          {texts.saved}
        </Text>
      </AutoFocusElement>
      <AttributeValue name={texts.payee} value={recipient.name} />
      {frequency && <AttributeValue name={texts.frequency} value={displayFrequency(frequency)} />}
      <AttributeValue name={texts.nextDate} value={formatDisplayDate(nextReminderDate)} />
      {estimatedAmount > 0 && <AttributeValue name={texts.amount} value={formatCurrency(estimatedAmount)} />}
      <Button block color="callToAction" className="mt-3" onClick={onDone}>
        {texts.done}
      </Button>
    </div>
  );
}
