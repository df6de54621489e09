/*
 * Shows a failure panel with a retry button, wrapped in the alert role so that screen readers
 * announce it when it appears.
 */
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { messagesCommonL10n } from './messageTexts';

/** Stands where something could not be read. */
export function LoadFailed({ onRetry }: { onRetry(): Promise<unknown> }) {
  return (
    <div role="alert">
      <MessagePanel title={messagesCommonL10n.loadFailedTitle} text={messagesCommonL10n.loadFailedText}>
        <AsyncButton color="callToAction" onClick={onRetry}>
          {messagesCommonL10n.tryAgainBtn}
        </AsyncButton>
      </MessagePanel>
    </div>
  );
}
