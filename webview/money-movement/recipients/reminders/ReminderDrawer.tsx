import { Bell } from 'lucide-react';
import { useState } from 'react';
import type { PayeeReminder } from '@/api/money-movement';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { notifySuccess } from '@/ui-kit/notifications';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { reminderL10n } from '../../texts/reminderTexts';
import type { RecipientDrawerProps } from '../recipientTool';
import { ReminderConfirmation } from './ReminderConfirmation';
import { ReminderForm } from './ReminderForm';

/** Makes or changes the reminder of a payee, then shows what the bank has saved. */
export function ReminderDrawer({ recipient, onBack, getRecipient }: RecipientDrawerProps) {
  const [saved, setSaved] = useState<PayeeReminder>();
  const isShown = useIsShown();
  const confirm = (reminder: PayeeReminder) => {
    setSaved(reminder);
    if (isShown()) return;
    // Whoever has gone elsewhere hears of it there.
    notifySuccess({ message: reminderL10n.saved });
    getRecipient();
  };
  const finish = () => {
    getRecipient();
    onBack();
  };
  return (
    <>
      <DrawerHeader
        title={recipient.provider.reminder ? reminderL10n.editTitle : reminderL10n.createTitle}
        icon={<Bell aria-hidden />}
        // The page below must not go on showing what was just changed, or may have been.
        onClose={getRecipient}
      />
      <DrawerContent>
        <Card>
          {saved ? (
            <ReminderConfirmation recipient={recipient} reminder={saved} onDone={finish} />
          ) : (
            <ReminderForm recipient={recipient} onSaved={confirm} onOutdated={finish} onCancel={finish} />
          )}
        </Card>
      </DrawerContent>
    </>
  );
}
