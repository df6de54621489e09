import type { ReactNode } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { List } from '@/ui-kit/layout/List';
import { styleClass } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { hasMorePages, type ListedMessage } from '../state/messagePages';
import { useMessageList } from './MessageListContext';
import { messagesCommonL10n } from './messageTexts';

const centred = styleClass({ display: 'flex', justifyContent: 'center', padding: '1rem 0' });

interface MessageFeedProps<Message extends ListedMessage> {
  className: string;
  /** Draws a `MessageListItem`. */
  children(message: Message): ReactNode;
}

/** The list as far as it is loaded. */
export function MessageFeed<Message extends ListedMessage>({ className, children }: MessageFeedProps<Message>) {
  const { texts, pages, messages } = useMessageList<Message>();
  if (pages.hasFailed) return <LoadFailure isWholePage onRetry={pages.reload} />;
  if (!pages.page) return null;
  if (!messages.length && !hasMorePages(pages.page)) {
    const Frame = pages.isUntouched ? 'div' : AutoFocusElement;
    return (
      <Frame className="empty-list">
        <MessagePanel title={texts.empty.title} text={texts.empty.text} />
      </Frame>
    );
  }
  return (
    <>
      <List spacing={2} className={className} aria-busy={pages.isLoading}>
        {messages.map(children)}
      </List>
      {hasMorePages(pages.page) && (
        <div className={`load-more-btn-container ${centred}`}>
          <AsyncButton outlined className="load-more-btn" onClick={pages.showMore}>
            {messagesCommonL10n.showMoreBtn}
          </AsyncButton>
        </div>
      )}
    </>
  );
}
