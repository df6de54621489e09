import type { ReactNode } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';
import type { ListedMessage } from '../state/messagePages';
import { MessageBulkActions } from './MessageBulkActions';
import { MessageConfirmation } from './MessageConfirmation';
import { MessageListContext } from './MessageListContext';
import { MessagesLayout } from './MessagesLayout';
import { useMessageScreen, type MessageKind } from './useMessageScreen';

interface MessageScreenProps<Message extends ListedMessage> {
  kind: MessageKind<Message>;
  className: string;
  Header: ReactNode;
  LeftColumn: ReactNode;
  RightColumn: ReactNode;
}

/** So many rows fill a phone: below more than these, the actions above are out of sight. */
const LONG_LIST = 5;

/** A list of messages with what can be done with them, and the open message beside it. */
export function MessageScreen<Message extends ListedMessage>({ kind, ...parts }: MessageScreenProps<Message>) {
  const list = useMessageScreen(kind);
  const isMobile = useIsMobile();
  if (!list.pages.page && !list.pages.hasFailed) return <ScreenLoading />;
  return (
    <MessageListContext value={list}>
      <MessagesLayout
        {...parts}
        isPaneOpen={list.openId !== undefined}
        Footer={isMobile && list.messages.length > LONG_LIST && <MessageBulkActions className={`${parts.className}-footer`} />}
      />
      <MessageConfirmation />
    </MessageListContext>
  );
}
