import { lazy, Suspense } from 'react';
import type { ScheduledTransfer } from '@/api/money-movement';
import type { DrawerItem } from '@/core/drawer';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { getTransferType } from '../../model/recipient';
import { transferToFormValues } from '../../services/transferRequest';
import { editTransferTitle } from '../../texts/transferNames';

const TransferDrawer = lazy(() => import('../wizard/drawers/TransferDrawer'));

/**
 * The form in which a saved transfer, or its series, is changed.
 * `onComplete` runs as soon as the bank has taken the change, `onClose` when the drawer closes without one.
 */
export function createEditTransferDrawer(
  transfer: ScheduledTransfer,
  isSeries: boolean,
  onComplete?: () => Promise<unknown>,
  onClose?: () => Promise<unknown>,
): DrawerItem['component'] {
  const type = getTransferType(transfer);
  const title = editTransferTitle(type, isSeries);
  const values = transferToFormValues(transfer, isSeries);
  return function EditTransferDrawer({ done }) {
    return (
      <Suspense fallback={<DrawerHeader title={title} />}>
        <TransferDrawer
          {...{ type, title, values, done }}
          onSubmitted={() => void onComplete?.()}
          onClose={() => void onClose?.()}
        />
      </Suspense>
    );
  };
}
