import { Button } from '@/ui-kit/buttons/Button';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { accountsListTexts } from '../../accountTexts';

export function AccountsUnavailable({ onRetry }: { onRetry: () => void }) {
  return (
    <MessagePanel
      className="accounts-unavailable"
      title={accountsListTexts.unavailableTitle()}
      text={accountsListTexts.unavailableText()}
    >
      <Button color="callToAction" onClick={onRetry}>
        {accountsListTexts.tryAgain()}
      </Button>
    </MessagePanel>
  );
}
