import { Button } from '@/ui-kit/buttons/Button';
import { destroyNotifications, ToastType } from '@/ui-kit/notifications';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { documentsL10n } from './documentTexts';

/** Stands where the documents would be; the reason was told in a toast. */
export function DocumentsUnavailable({ onRetry }: { onRetry(): unknown }) {
  const { title, text, tryAgain } = documentsL10n.unavailable;
  return (
    <MessagePanel title={title()} text={text()}>
      <Button
        color="callToAction"
        onClick={() => {
          destroyNotifications(ToastType.Error);
          void onRetry();
        }}
      >
        {tryAgain()}
      </Button>
    </MessagePanel>
  );
}
