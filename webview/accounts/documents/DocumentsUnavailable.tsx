import { destroyNotifications, ToastType } from '@/ui-kit/notifications';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { documentsL10n } from './documentTexts';

/** Stands where the documents would be; the reason was told in a toast. */
export function DocumentsUnavailable({ onRetry }: { onRetry(): unknown }) {
  const { title, text } = documentsL10n.unavailable;
  const retry = () => {
    destroyNotifications(ToastType.Error);
    return onRetry();
  };
  return <LoadFailure isWholePage title={title()} text={text()} onRetry={retry} />;
}
