import { openDrawerThrottled, rememberPlace } from '@/core/drawer';
import { eventService } from '@/core/events';
import { notifyError } from '@/ui-kit/notifications';
import { AddRecipientType } from '../../model/enumerations';
import type { AddRecipientValues } from './addRecipientValues';

/**
 * Opens the drawer that adds a payee or a transfer account; with both values, its form at once.
 * After a save the store has the recipient, and the event "recipient:added" tells type and transfer method.
 */
export async function openAddRecipient(
  contentType: AddRecipientType = AddRecipientType.All,
  initialValues?: AddRecipientValues,
): Promise<void> {
  const isStillThere = rememberPlace();
  try {
    const { createAddRecipientDrawer } = await import('./AddRecipientDrawer');
    if (!isStillThere()) return;
    openDrawerThrottled(createAddRecipientDrawer(contentType, initialValues));
    eventService.dispatchEvent('recipient:add:opened');
  } catch (error) {
    notifyError({ message: error });
  }
}
