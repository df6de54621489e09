/*
 * Draws the loaded messages of the surrounding list and a button for further pages, or whatever
 * stands in for them. The order of the checks matters: a failure comes first, then nothing until a
 * page is there, then the empty panels, then the list. An inbox without messages gets the caller's
 * way on, a search without results a plain notice.
 */
import { SearchX } from 'lucide-react';
import type { ReactNode } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import type { IconGlyph } from '@/ui-kit/icons/Icon';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { List } from '@/ui-kit/layout/List';
import { styleClass } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { hasMorePages, type ListedMessage } from '../state/messagePages';
import { useMessageList, type MessageList } from './MessageListContext';
import { messagesCommonL10n } from './messageTexts';

const centred = styleClass({ display: 'flex', justifyContent: 'center', padding: '1rem 0' });

interface MessageFeedProps<Message extends ListedMessage> {
  className: string;
  icon: IconGlyph;
  /** The way on while there are none. */
  emptyAction?: ReactNode;
  /** Draws a `MessageListItem`. */
  children(message: Message): ReactNode;
}

/** There are none at all, as far as is known: the list itself leads on. */
export function isWithoutMessages({ pages, messages }: MessageList): boolean {
  const { page, hasFailed, criteria } = pages;
  // Criteria that are present but undefined or empty do not count as a search.
  const isSearched = Object.values(criteria).some(Boolean);
  // Further pages have to be ruled out too, since the loaded messages can run out while more are
  // waiting.
  return page !== undefined && !hasFailed && !isSearched && messages.length === 0 && !hasMorePages(page);
}

/** The list as far as it is loaded. */
export function MessageFeed<Message extends ListedMessage>(props: MessageFeedProps<Message>) {
  const { className, icon, emptyAction, children } = props;
  const list = useMessageList<Message>();
  const { texts, pages, messages } = list;
  // Replaces messages that were already loaded as well.
  if (pages.hasFailed) return <LoadFailure isWholePage onRetry={pages.reload} />;
  if (!pages.page) return null;
  if (!messages.length && !hasMorePages(pages.page)) {
    // Until the customer has done something with the pages, the empty panel does not take the
    // focus.
    const Frame = pages.isUntouched ? 'div' : AutoFocusElement;
    return (
      <Frame className="empty-list">
        {isWithoutMessages(list) ? (
          <MessagePanel icon={icon} title={texts.empty.title} text={texts.empty.text}>
            {emptyAction}
          </MessagePanel>
        ) : (
          <MessagePanel icon={SearchX} title={messagesCommonL10n.noneFoundTitle()} text={messagesCommonL10n.noneFoundText()} />
        )}
      </Frame>
    );
  }
  // Also reached with no messages while more pages exist, so that the button remains. Each element
  // drawn by `children` needs its own key.
  return (
    <>
      <List className={className} aria-busy={pages.isLoading}>
        {messages.map(children)}
      </List>
      {hasMorePages(pages.page) && (
        <div className={`load-more-btn-container ${centred}`}>
          <AsyncButton raised className="load-more-btn" onClick={pages.showMore}>
            {messagesCommonL10n.showMoreBtn}
          </AsyncButton>
        </div>
      )}
    </>
  );
}
