import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import { documentsL10n } from './documentTexts';

/** Tells why the delivery wasn't changed, or that it may have been all the same. */
export function notifyDeliveryError(error: unknown): void {
  const { title, message } = documentsL10n.estatements.manage.notification.error;
  notifyError({
    title: mayHaveActed(error) ? undefined : title(),
    message: writeFailureMessage(error, documentsL10n.manage.place()),
    defaultText: message(),
  });
}
