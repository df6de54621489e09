import { styleClass } from '@/ui-kit/style';
import type { SecureMessage } from '../state/secureMessageRequests';
import { SecureMessageForm } from './SecureMessageForm';
import { secureMessagesL10n } from './secureMessagesL10n';

const form = styleClass({ '& > :not(.form-actions)': { margin: '1rem' } });

interface SecureMessageReplyFormProps {
  message: SecureMessage;
  /** Gets the conversation with the reply in it. */
  onSuccess(saved: SecureMessage): void;
  onCancel(): void;
}

/** Goes on with a conversation, below its entries. */
export const SecureMessageReplyForm = ({ message, ...actions }: SecureMessageReplyFormProps) => (
  <SecureMessageForm
    className={`reply-form ${form}`}
    initialValues={{ id: message.id, body: '' }}
    rows={5}
    placeholder={secureMessagesL10n.newMessage.body.replyPlaceholder}
    {...actions}
  />
);
