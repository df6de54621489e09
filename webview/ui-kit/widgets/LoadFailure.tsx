import { translate } from '@/core/l10n';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { MessagePanel } from './MessagePanel';

interface LoadFailureProps {
  /** What didn't load: text or text key. */
  text: string;
  title?: string;
  className?: string;
  onRetry(): unknown;
}

/** Stands where the content would be, with a way to ask for it again. */
export function LoadFailure({ onRetry, ...message }: LoadFailureProps) {
  return (
    <MessagePanel {...message}>
      <OutlinedButton onClick={() => void onRetry()}>{translate('common.loading-failed.btn.retry')}</OutlinedButton>
    </MessagePanel>
  );
}
