import { useLayoutEffect } from 'react';
import { translate } from '@/core/l10n';
import { isMissing } from '@/core/rest';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { getErrorMessages } from '@/ui-kit/format/getErrorMessages';
import { Card } from '@/ui-kit/layout/Card';
import { tellInPlace } from '@/ui-kit/notifications';
import { MessagePanel, type MessagePanelProps } from './MessagePanel';

export interface LoadFailureProps extends Omit<MessagePanelProps, 'text' | 'role' | 'children'> {
  /** What didn't load: text or text key. */
  text?: string;
  /** Where the bank gave a reason, that is told in place of the text. No toast tells of it once more. */
  error?: unknown;
  /** On a page that has nothing else to offer, trying again is the main button. */
  isWholePage?: boolean;
  /** For a place between other cards. */
  inCard?: boolean;
  onRetry(): unknown;
}

/** Stands where the content would be, with a way to ask for it again. */
export function LoadFailure({
  text = 'common.load-failure.text',
  error,
  isWholePage = false,
  inCard = false,
  onRetry,
  ...message
}: LoadFailureProps) {
  useLayoutEffect(() => tellInPlace(error), [error]);
  const look = isWholePage ? { color: 'callToAction' } : { outlined: true };
  const panel = (
    <MessagePanel {...message} role="alert" text={getErrorMessages(error, text).join(' ')}>
      {/* What is gone doesn't come back. */}
      {!isMissing(error) && (
        <AsyncButton {...look} onClick={onRetry}>
          {translate('common.loading-failed.btn.retry')}
        </AsyncButton>
      )}
    </MessagePanel>
  );
  return inCard ? <Card>{panel}</Card> : panel;
}
