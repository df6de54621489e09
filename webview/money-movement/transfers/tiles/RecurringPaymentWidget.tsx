/*
 * Offers a tile that opens the payment drawer with `recurring` already set. Without the permission
 * to create payments the `&&` stops before the tile, and nothing shows in its place.
 */
import { CalendarSync } from 'lucide-react';
import { hasPermission } from '@/core/settings';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { TransferPermission } from '../../model/transferDisplay';
import { transfersL10n } from '../../texts/transferListTexts';
import { openRecurringPaymentDrawer } from '../openTransferWizard';

interface RecurringPaymentWidgetProps {
  className?: string;
}

export const RecurringPaymentWidget = ({ className }: RecurringPaymentWidgetProps) =>
  hasPermission(TransferPermission.CreatePayment) && (
    <ActionTile
      className={className}
      icon={<CalendarSync aria-hidden />}
      title={transfersL10n.recurringTransferWidget}
      onClick={openRecurringPaymentDrawer}
    />
  );
