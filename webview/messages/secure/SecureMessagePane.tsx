/*
 * Chooses what stands on the right by the open id: the form for "new", and the active conversation
 * for anything else, even when no id is set. Deleting goes through the list's ask function. A
 * saved reply replaces the shown conversation, while a newly sent message leads to the address of
 * its own conversation.
 */
import { useHistory } from '@/core/router';
import { scrollElementToTop } from '@/ui-kit/format';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { ActiveMessagePane } from '../list/ActiveMessagePane';
import { useMessageList } from '../list/MessageListContext';
import { fetchSecureMessage, type SecureMessage } from '../state/secureMessageRequests';
import { NewSecureMessageForm } from './NewSecureMessageForm';
import { SecureMessageDetails } from './SecureMessageDetails';
import { secureMessagesL10n } from './secureMessagesL10n';

const { newMessage, details } = secureMessagesL10n;

function ActiveSecureMessage() {
  const { ask } = useMessageList<SecureMessage>();
  return (
    <ActiveMessagePane<SecureMessage> title={details.title} fetchMessage={fetchSecureMessage}>
      {(message, setActiveMessage) => (
        <SecureMessageDetails
          key={message.id}
          message={message}
          onDelete={() => ask({ action: 'delete', choice: { messages: [message], selectAll: false } })}
          onReply={(saved) => {
            // The details are keyed by the message id, so a reply saved under the same id updates
            // them in place; they close their own reply form.
            setActiveMessage(saved);
            // The newest entry stands on top.
            scrollElementToTop('.right-pane');
            // The pane and the window can each be scrolled, so both go back to the top.
            window.scrollTo(0, 0);
          }}
        />
      )}
    </ActiveMessagePane>
  );
}

/** The right side: the open conversation, or the form for a new one. */
export function SecureMessagePane() {
  const { openId, goToBaseRoute } = useMessageList<SecureMessage>();
  const history = useHistory();
  if (openId !== 'new') return <ActiveSecureMessage />;
  return (
    <>
      <PageHeader title={newMessage.pageHeader} desktop={false} titleTag="h1" onBack={goToBaseRoute} />
      {/* "Back" doesn't show the form again, as if nothing had been sent. */}
      <NewSecureMessageForm onSuccess={({ id }) => history.replace(`/messages/${id}`)} />
    </>
  );
}
