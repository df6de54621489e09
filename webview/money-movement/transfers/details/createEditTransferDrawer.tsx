import { lazy, Suspense } from 'react';
import type { ScheduledTransfer } from '@/api/money-movement';
import type { DrawerItem } from '@/core/drawer';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { getTransferType } from '../../model/recipient';
import { canEditTransfer, canEditTransferSeries } from '../../model/transferDisplay';
import { transferToFormValues } from '../../services/transferRequest';
import { fetchTransfer, withMethod } from '../../services/transferServices';
import { editTransferTitle, transferGoneText } from '../../texts/transferNames';

const TransferDrawer = lazy(() => import('../wizard/drawers/TransferDrawer'));

/**
 * The form in which a saved transfer, or its series, is changed. What a list or page shows may be old, and the form
 * sends back all that it holds: so it begins with the transfer as it is now.
 * `onClose` runs when it closes without a change, and where there is nothing to be changed any more.
 */
export function createEditTransferDrawer(
  listed: ScheduledTransfer,
  isSeries: boolean,
  onClose?: () => Promise<unknown>,
): DrawerItem['component'] {
  const type = getTransferType(withMethod(listed));
  const title = editTransferTitle(type, isSeries);
  return function EditTransferDrawer({ done }) {
    const canEdit = isSeries ? canEditTransferSeries : canEditTransfer;
    const [transfer, { error }, reload] = useAsync(
      () => fetchTransfer(listed.id),
      [],
      // What it was opened from is older than that.
      (latest) => void (canEdit(latest) || onClose?.()),
    );
    if (!transfer || !canEdit(transfer)) {
      return (
        <>
          <DrawerHeader title={title} />
          <DrawerContent>
            {error !== undefined ? (
              <LoadFailure error={error} onRetry={reload} />
            ) : transfer ? (
              <MessagePanel text={transferGoneText()} />
            ) : (
              <ListPlaceholder />
            )}
          </DrawerContent>
        </>
      );
    }
    return (
      <Suspense fallback={<DrawerHeader title={title} />}>
        <TransferDrawer
          {...{ type, title, done }}
          values={transferToFormValues(transfer, isSeries)}
          onClose={() => void onClose?.()}
        />
      </Suspense>
    );
  };
}
