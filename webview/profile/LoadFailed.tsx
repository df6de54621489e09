import { translate } from '@/core/l10n';
import { Button } from '@/ui-kit/buttons/Button';
import { getErrorMessages } from '@/ui-kit/format/getErrorMessages';
import { Card } from '@/ui-kit/layout/Card';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { profileL10n } from './profileL10n';

/** In place of what could not be read: the server's reason, and a way to try again. */
export const LoadFailed = ({ error, onRetry }: { error: unknown; onRetry: () => unknown }) => (
  <Card role="alert" className="profile-load-failed">
    <MessagePanel text={getErrorMessages(error, profileL10n.unavailable()).join(' ')}>
      <Button onClick={() => void onRetry()}>{translate('common.loading-failed.btn.retry')}</Button>
    </MessagePanel>
  </Card>
);
