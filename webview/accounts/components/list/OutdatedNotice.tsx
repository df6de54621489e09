import { translate } from '@/core/l10n';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Alert } from '@/ui-kit/layout/Alert';
import { accountsListTexts } from '../../accountTexts';

/** Above a list that the bank could not bring up to date. */
export const OutdatedNotice = ({ onRetry }: { onRetry(): void }) => (
  <Alert status="warning" className="accounts-outdated" mb={3}>
    {accountsListTexts.outdated()} <TextButton onClick={onRetry}>{translate('common.loading-failed.btn.retry')}</TextButton>
  </Alert>
);
