/*
 * Shows an alert with one paragraph for each message found for the error, above a button that
 * calls `onRetry`. It keeps no state: the alert stays until the parent stops rendering it or
 * passes another error.
 */
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { getErrorMessages } from '@/ui-kit/format';
import { Text } from '@/ui-kit/text/Text';

interface LoadFailedProps {
  error: unknown;
  onRetry(): Promise<unknown>;
  className?: string;
}

/** The bank's reason in place of what didn't load, and a way to ask again. */
export function LoadFailed({ error, onRetry, className }: LoadFailedProps) {
  return (
    <div className={className} role="alert">
      {getErrorMessages(error, translate('common.loading-failed.text')).map((message) => (
        <Text key={message} as="p">
          {message}
        </Text>
      ))}
      <AsyncButton className="mt-3" outlined onClick={onRetry}>
        {translate('common.loading-failed.btn.retry')}
      </AsyncButton>
    </div>
  );
}
