import { Button } from '@/ui-kit/buttons/Button';
import { MessagePanel, type MessagePanelProps } from '@/ui-kit/widgets/MessagePanel';
import { accountsListTexts } from '../../accountTexts';

interface AccountsUnavailableProps extends Pick<MessagePanelProps, 'titleTag'> {
  onRetry(): void;
}

export function AccountsUnavailable({ onRetry, titleTag }: AccountsUnavailableProps) {
  return (
    <MessagePanel
      className="accounts-unavailable"
      titleTag={titleTag}
      title={accountsListTexts.unavailableTitle()}
      text={accountsListTexts.unavailableText()}
    >
      <Button color="callToAction" onClick={onRetry}>
        {accountsListTexts.tryAgain()}
      </Button>
    </MessagePanel>
  );
}
