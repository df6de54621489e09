import type { ScheduledTransfer } from '@/api/money-movement';
import type { DrawerItem } from '@/core/drawer';
import { translate } from '@/core/l10n';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { getTransferType } from '../../model/recipient';

const nothing = async () => {};

/** The form in which a saved transfer, or its series, is changed. */
export function createEditTransferDrawer(
  transfer: ScheduledTransfer,
  isSeries: boolean,
  _onComplete: () => Promise<unknown> = nothing,
  _onClose: () => Promise<unknown> = nothing,
): DrawerItem['component'] {
  const title = translate(`transfers.edit.${getTransferType(transfer)}.${isSeries ? 'series' : 'single'}.title`);
  return function EditTransferDrawer() {
    return (
      <>
        <DrawerHeader title={title} />
        <DrawerContent>
          <MessagePanel text="common.not-available-yet" />
        </DrawerContent>
      </>
    );
  };
}
