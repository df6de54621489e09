/*
 * Draws the icon button that takes a payee out of its group. A click goes through the run function
 * of useSingleRun to removeFromGroup, which reads the whole record, saves it without a group and
 * passes the answer to the store.
 */
import { CircleMinus } from 'lucide-react';
import type { Recipient } from '@/api/money-movement';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import type { AddRecipientType } from '../../model/enumerations';
import { getRecipientDisplayName } from '../../model/recipient';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';
import { notifySaveFailure } from '../notifySaveFailure';
import { removeFromGroup } from './groupChanges';

interface RemoveFromGroupButtonProps {
  recipient: Recipient;
  recipientContentType: AddRecipientType;
}

export function RemoveFromGroupButton({ recipient, recipientContentType }: RemoveFromGroupButtonProps) {
  const [isRemoving, run] = useSingleRun();
  // removeFromGroup leaves failures to its caller, so they are shown here, with the content type
  // for the message about an unclear outcome.
  const remove = () => removeFromGroup(recipient.id).catch((error) => notifySaveFailure(error, recipientContentType));
  const label = recipientGroupsL10n.edit.remove;
  return (
    <DangerButton
      icon
      text
      className="remove-from-group"
      title={label}
      aria-label={`${label}: ${getRecipientDisplayName(recipient)}`}
      disabled={isRemoving}
      onClick={() => run(remove)}
    >
      <CircleMinus aria-hidden />
    </DangerButton>
  );
}
