/*
 * Provides two tiles for a payee with e-bills, and the check whether its e-bills may be stopped.
 * One tile opens the autopay drawer, the other asks in a modal before it stops the e-bills.
 * Neither tile checks by itself whether it should be shown.
 */
import { CalendarSync, MailX } from 'lucide-react';
import { useState } from 'react';
import type { Recipient } from '@/api/money-movement';
import { EBillActivationStatus } from '@/api/money-movement-values';
import { openDrawerThrottled } from '@/core/drawer';
import { hasPermission } from '@/core/settings';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { StopEbillsModal } from '../../ebills/StopEbillsModal';
import { deactivateRecipientEbills } from '../../services/ebillServices';
import { ebillAutoPayPageL10n } from '../../texts/autoPayTexts';
import { ebillPanelL10n } from '../../texts/ebillTexts';
import type { RecipientToolProps } from '../recipientTool';
import { AutoPayDrawer } from './AutoPayDrawer';

/**
 * Both conditions have to hold: the e-bills are active and the user has the permission to delete
 * them.
 */
export const canDeactivateEbills = ({ eBillActivationStatus }: Recipient): boolean =>
  eBillActivationStatus === EBillActivationStatus.Active && hasPermission('money-movement.ebills.delete');

/**
 * The title tells by the recipient at hand whether autopay is set up or edited. The drawer's own
 * `done` serves as `onBack`, so finishing there closes it, while `getRecipient` is passed through
 * for a refresh.
 */
export function AutoPayButton({ recipient, getRecipient }: RecipientToolProps) {
  return (
    <ActionTile
      className="autopay-tile"
      icon={<CalendarSync aria-hidden size="1em" />}
      title={recipient.autoPayEnabled ? ebillAutoPayPageL10n.pageHeaderEdit : ebillAutoPayPageL10n.pageHeaderAdd}
      onClick={() =>
        openDrawerThrottled(({ done }) => <AutoPayDrawer recipient={recipient} onBack={done} getRecipient={getRecipient} />)
      }
    />
  );
}

/** The payee sends its bills on paper again. */
export function DeactivateEbillsButton({ recipient }: RecipientToolProps) {
  // The click only opens the modal; the request is made when the modal calls `stopEbills`.
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <ActionTile
        className="deactivate-ebills-tile"
        icon={<MailX aria-hidden size="1em" />}
        title={ebillPanelL10n.actions.cancelEbills}
        onClick={() => setAsking(true)}
      />
      <StopEbillsModal
        isOpen={isAsking}
        onClose={() => setAsking(false)}
        stopEbills={() => deactivateRecipientEbills(recipient.provider.id!)}
      />
    </>
  );
}
