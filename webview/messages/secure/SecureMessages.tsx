/*
 * Puts together the secure messages page: header with search, the list on the left, the open
 * conversation or new form on the right. What is particular to these messages, such as requests,
 * texts and base route, sits in one kind object given to the shared MessageScreen. The header and
 * the right pane read the list's state through useMessageList, not through props.
 */
import { Mail } from 'lucide-react';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { AdvancedDateRange } from '@/ui-kit/search/AdvancedDateRange';
import { SearchColumn } from '@/ui-kit/search/SearchColumn';
import { breakAfterSlashes } from '@/ui-kit/text/breakAfterSlashes';
import { isWithoutMessages, MessageFeed } from '../list/MessageFeed';
import { useMessageList } from '../list/MessageListContext';
import { MessageListItem } from '../list/MessageListItem';
import { MessageScreen } from '../list/MessageScreen';
import { MessageSearch } from '../list/MessageSearch';
import { MessagesHeader } from '../list/MessagesHeader';
import type { MessageKind } from '../list/useMessageScreen';
import { updateSecureMessagesCount } from '../state/badges';
import {
  deleteSecureMessages,
  fetchSecureMessages,
  markSecureMessagesRead,
  type SecureMessage,
} from '../state/secureMessageRequests';
import { SecureMessagePane } from './SecureMessagePane';
import { secureMessagesL10n as texts } from './secureMessagesL10n';

/**
 * Created once outside the components, so each render passes the same object. The base route
 * matches the path registered for this page and the links to "/messages/new".
 */
const kind: MessageKind<SecureMessage> = {
  isAlerts: false,
  baseRoute: '/messages',
  texts,
  readPage: fetchSecureMessages,
  markRead: markSecureMessagesRead,
  remove: deleteSecureMessages,
  updateCount: updateSecureMessagesCount,
};

const SearchColumns = () => (
  <SearchColumn colSize={3}>
    <AdvancedDateRange l10n={texts.search} />
  </SearchColumn>
);

const SecureMessageSearch = () => (
  <MessageSearch SearchColumns={SearchColumns}>{texts.search.advancedBtn}</MessageSearch>
);

/**
 * Builds the button once and offers it in two places; on phones it is left out when the empty list
 * already invites to write.
 */
function SecureMessagesHeader() {
  const isInvited = isWithoutMessages(useMessageList());
  // The hook sits inside the JSX but still runs on every render, as the rules of hooks demand.
  const newMessage = (
    <LinkButton raised block={useIsMobile()} to="/messages/new">
      {texts.newMessageBtn}
    </LinkButton>
  );
  return (
    // An empty list has the button itself.
    <MessagesHeader action={newMessage} phoneAction={!isInvited && newMessage}>
      <SecureMessageSearch />
    </MessagesHeader>
  );
}

/**
 * The second line joins topic and issue with a slash, then adds the sender, skipping empty parts.
 * Topic "Cards", issue "Limit" and sender "Service" give "Cards/Limit · Service"; without a topic
 * it is "Limit · Service", with no stray separator.
 */
const SecureMessageFeed = () => (
  <MessageFeed<SecureMessage>
    className="secure-messages-feed"
    icon={Mail}
    emptyAction={
      <LinkButton color="callToAction" to="/messages/new">
        {texts.newMessageBtn}
      </LinkButton>
    }
  >
    {(message) => (
      <MessageListItem
        key={message.id}
        message={message}
        title={message.subject}
        content={breakAfterSlashes([[message.topic, message.issue].filter(Boolean).join('/'), message.from].filter(Boolean).join(' · '))}
        timestamp={message.summaryTimestamp}
        hasAttachment={message.hasAttachment}
        hasAttachmentError={message.hasAttachmentError}
      />
    )}
  </MessageFeed>
);

/** The customer's conversations with the bank. */
const SecureMessages = () => (
  <MessageScreen
    kind={kind}
    className="secure-messages"
    Header={<SecureMessagesHeader />}
    LeftColumn={<SecureMessageFeed />}
    RightColumn={<SecureMessagePane />}
  />
);

export default SecureMessages;
