import { useLayoutEffect } from 'react';
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Alert } from '@/ui-kit/layout/Alert';
import { tellInPlace } from '@/ui-kit/notifications';

interface OutdatedNoticeProps {
  text: string;
  /** No toast tells of it once more. */
  error?: unknown;
  className?: string;
  onRetry(): unknown;
}

/** Above what stays in view though the bank could not bring it up to date. */
export function OutdatedNotice({ text, error, className, onRetry }: OutdatedNoticeProps) {
  useLayoutEffect(() => tellInPlace(error), [error]);
  return (
    <Alert status="warning" className={className} mb={3}>
      {text}{' '}
      <AsyncButton text onClick={onRetry}>
        {translate('common.loading-failed.btn.retry')}
      </AsyncButton>
    </Alert>
  );
}
