import { translate } from '@/core/l10n';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Alert } from '@/ui-kit/layout/Alert';

interface OutdatedNoticeProps {
  text: string;
  className?: string;
  onRetry(): unknown;
}

/** Above what stays in view though the bank could not bring it up to date. */
export const OutdatedNotice = ({ text, className, onRetry }: OutdatedNoticeProps) => (
  <Alert status="warning" className={className} mb={3}>
    {text} <TextButton onClick={() => void onRetry()}>{translate('common.loading-failed.btn.retry')}</TextButton>
  </Alert>
);
