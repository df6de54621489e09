/*
 * Shows a conversation with its entries, and beneath them either the delete and reply buttons or
 * the reply form. Switching between the two removes the element that had the focus, so an effect
 * places it anew. After a successful reply the focus goes to the header instead, and the saved
 * conversation is handed to the caller.
 */
import { useEffect, useRef, useState } from 'react';
import { Button } from '@/ui-kit/buttons/Button';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { styleClass } from '@/ui-kit/style';
import { MessageContent } from '../list/MessageContent';
import type { SecureMessage } from '../state/secureMessageRequests';
import { SecureMessageReplyForm } from './SecureMessageReplyForm';
import { secureMessagesL10n } from './secureMessagesL10n';
import { SecureMessageThreadEntry } from './SecureMessageThreadEntry';

const { details } = secureMessagesL10n;
const actions = styleClass({ display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: '0.5rem', padding: '1rem' });

interface SecureMessageDetailsProps {
  message: SecureMessage;
  onDelete(): void;
  /** Gets the conversation with the reply in it. */
  onReply(saved: SecureMessage): void;
}

/** A whole conversation, to be answered or deleted. Drawn anew for each one. */
export function SecureMessageDetails({ message, onDelete, onReply }: SecureMessageDetailsProps) {
  // Has three states: undefined before the first press and after a sent reply, true while writing,
  // false after cancelling. Only the last two move the focus.
  const [isReplying, setReplying] = useState<boolean>();
  const header = useRef<HTMLDivElement>(null);
  const foot = useRef<HTMLDivElement>(null);
  useEffect(() => header.current?.focus(), []);
  // Below a long conversation, the place to write would open out of sight. The pressed button is gone, and the focus with it.
  useEffect(() => {
    // Keeps the first render from scrolling to the foot and taking the focus from the header.
    if (isReplying === undefined) return;
    foot.current?.scrollIntoView({ block: 'end' });
    // Opening the form leads to the textarea, cancelling leads back to the reply button, which is
    // the last one. The scroll position was set just before, and focusing must not shift it.
    foot.current?.querySelector<HTMLElement>(isReplying ? 'textarea' : 'button:last-of-type')?.focus({ preventScroll: true });
  }, [isReplying]);
  return (
    <>
      <MessageContent ref={header} noGutters title={message.subject}>
        {message.messageDetails.map((entry) => (
          <SecureMessageThreadEntry key={entry.id} message={entry} />
        ))}
      </MessageContent>
      {isReplying ? (
        <div ref={foot}>
          <SecureMessageReplyForm
            message={message}
            onSuccess={(saved) => {
              // Undefined and not false, or the effect would pull the focus down to the reply
              // button.
              setReplying(undefined);
              // The header is drawn in both states, so it can take the focus before the form is
              // gone.
              header.current?.focus();
              onReply(saved);
            }}
            onCancel={() => setReplying(false)}
          />
        </div>
      ) : (
        <div ref={foot} className={actions}>
          <DangerButton outlined onClick={onDelete}>
            {details.deleteBtn}
          </DangerButton>
          <Button outlined color="callToAction" onClick={() => setReplying(true)}>
            {details.replyBtn}
          </Button>
        </div>
      )}
    </>
  );
}
