import { Button } from '@/ui-kit/buttons/Button';
import { MessagePanel, type MessagePanelProps } from '@/ui-kit/widgets/MessagePanel';
import type { AddRecipientType } from '../../model/enumerations';
import { recipientListL10n } from '../../texts/recipientListTexts';

interface RecipientsUnavailableProps extends Pick<MessagePanelProps, 'titleTag'> {
  recipientContentType: AddRecipientType;
  onRetry(): void;
}

export const RecipientsUnavailable = ({ recipientContentType, onRetry, titleTag }: RecipientsUnavailableProps) => (
  <MessagePanel
    titleTag={titleTag}
    title={recipientListL10n.unavailableTitle(recipientContentType)}
    text={recipientListL10n.unavailableText(recipientContentType)}
  >
    <Button color="callToAction" onClick={onRetry}>
      {recipientListL10n.tryAgain}
    </Button>
  </MessagePanel>
);
