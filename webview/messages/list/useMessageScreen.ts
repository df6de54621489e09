import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Action } from 'redux';
import { useAction } from '@/core/actions';
import { isMobileApp } from '@/core/bridge';
import { getAlertsBadgeCount, getMessagesBadgeCount, removeGuards } from '@/core/navigation';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { useHistory, useLocation, useRouteMatch } from '@/core/router';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import {
  applyMessagesRead,
  countChosen,
  idsOf,
  isChosen,
  isSameList,
  removeDeletedMessages,
  type ListedMessage,
  type MessageChoice,
  type MessageCriteria,
  type MessagePage,
} from '../state/messagePages';
import type { MessageList, MessageQuestion } from './MessageListContext';
import { messagesCommonL10n, type MessageListTexts } from './messageTexts';
import { useMessagePages } from './useMessagePages';

/** Where alerts and secure messages differ. */
export interface MessageKind<Message extends ListedMessage> {
  isAlerts: boolean;
  baseRoute: string;
  texts: MessageListTexts;
  readPage(page: number, criteria: MessageCriteria): Promise<MessagePage<Message>>;
  markRead(choice: MessageChoice<Message>, criteria: MessageCriteria): Promise<void>;
  remove(choice: MessageChoice<Message>, criteria: MessageCriteria): Promise<void>;
  /** Has the number in the navigation read again. */
  updateCount(): Action;
}

const nothing = { messages: [], selectAll: false };

/** What the header counts is on the page, too. The native app counts by itself, so there the list is read at each return. */
function useNews(count: number | undefined, openId: string | undefined, refresh: () => Promise<unknown>) {
  const { key } = useLocation();
  const before = useRef({ count, openId });
  const look = useEffectEvent(() => {
    const { count: known, openId: left } = before.current;
    before.current = { count, openId };
    const isBack = isMobileApp() && left !== undefined && openId === undefined;
    if (!isBack && !(known !== undefined && count !== undefined && count > known)) return;
    void refresh().then((page) => {
      // The customer's next press in the list or the menu tries again.
      if (!page) before.current.count = known;
    });
  });
  useEffect(() => look(), [count, key]);
}

/** The state of a screen that lists messages, and what its customer can do with them. */
export function useMessageScreen<Message extends ListedMessage>(kind: MessageKind<Message>): MessageList<Message> {
  const { baseRoute, texts } = kind;
  const history = useHistory();
  const updateCount = useAction(kind.updateCount);
  const letGo = useAction(removeGuards);
  const pages = useMessagePages(kind.readPage);
  const [ticked, setChoice] = useState<MessageChoice<Message>>(nothing);
  const [question, setQuestion] = useState<MessageQuestion<Message>>();
  const closings = useRef(0);
  const openId = useRouteMatch<{ id: string }>(`${baseRoute}/:id`)?.params.id;

  useNews(useSelector(kind.isAlerts ? getAlertsBadgeCount : getMessagesBadgeCount), openId, pages.refresh);

  const messages = pages.page?.results ?? [];
  // As they are now; what has gone meanwhile is ticked no longer. What was left out of all stays out, shown or not.
  const choice = ticked.selectAll
    ? ticked
    : { ...ticked, messages: messages.filter(({ id }) => idsOf(ticked.messages).includes(id)) };
  const goToBaseRoute = () => history.goUpTo(baseRoute);

  /** Whether the open message is one of them. One that a search doesn't show may not have been found by it. */
  const isOpenAmong = (chosen: MessageChoice<Message>) => {
    // The form for a new message has no number, and is not left with the others.
    const id = Number(openId);
    const isElsewhere = chosen.selectAll && Object.values(pages.found).some(Boolean) && !idsOf(messages).includes(id);
    return Boolean(id) && !isElsewhere && isChosen(chosen, { id });
  };

  const act = async ({ action, choice: chosen }: MessageQuestion<Message>) => {
    const isDelete = action === 'delete';
    const count = countChosen(chosen, pages.page?.total.hits ?? 0);
    // "All" is what the bank finds when it gets there, which has to be what the customer has seen.
    if (chosen.selectAll) {
      const before = closings.current;
      const now = await pages.refresh();
      // The customer may have thought better of it.
      if (closings.current !== before) return;
      if (!now) return notifyError({ title: texts[action].failedTitle(count) });
      if (!chosen.seen || !isSameList(chosen.seen, now)) {
        setChoice(nothing);
        return notifyError({ message: messagesCommonL10n.listChanged() });
      }
    }
    try {
      await (isDelete ? kind.remove : kind.markRead)(chosen, pages.found);
    } catch (error) {
      const title = mayHaveActed(error) ? undefined : texts[action].failedTitle(count);
      notifyError({ title, message: writeFailureMessage(error, texts.place) });
      // Of several, some may be done.
      await pages.reload();
      return;
    }
    setChoice(nothing);
    notifySuccess((isDelete && count > 1 ? texts.deleteAll : texts[action]).successText);
    // Another one may have been opened meanwhile.
    if (isDelete && isOpenAmong(chosen) && history.location.pathname === `${baseRoute}/${openId}`) {
      // An answer that was being written has nobody to go to any more.
      letGo();
      goToBaseRoute();
    }
    pages.change((page) => (isDelete ? removeDeletedMessages : applyMessagesRead)(page, chosen), isDelete);
    updateCount();
  };

  /** Opening a message reads it. When that fails, it stays unread and the next opening tries again. */
  const markRead = async (message: Message) => {
    const single = { messages: [message], selectAll: false };
    await kind.markRead(single, {});
    pages.change((page) => applyMessagesRead(page, single));
    updateCount();
  };

  const takeOver = async (saved: Message) => {
    pages.change((page) => ({
      ...page,
      results: page.results.map((message) => (message.id === saved.id ? { ...saved, isNew: false } : message)),
    }));
    const seen = await pages.reload();
    // One's own words are no news.
    setChoice((old) => ({ ...old, seen }));
    pages.change((page) => applyMessagesRead(page, { messages: [saved], selectAll: false }));
  };

  return {
    isAlerts: kind.isAlerts,
    texts,
    pages: {
      ...pages,
      search: (criteria) => {
        setChoice(nothing);
        pages.search(criteria);
      },
    },
    messages,
    openId,
    goToBaseRoute,
    choice,
    setChoice,
    select: (message) => {
      if (!message.isRead) markRead(message).catch(() => {});
      history.push(`${baseRoute}/${message.id}`);
    },
    takeOver,
    question,
    ask: (next) => {
      if (!next) closings.current++;
      setQuestion(next);
    },
    act: async (asked) => {
      await act(asked);
      setQuestion((open) => (open === asked ? undefined : open));
    },
  };
}
