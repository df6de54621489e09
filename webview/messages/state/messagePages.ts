import type { MessageBulkRequest, ServerPage } from '@/api/messages';

/** What alerts and conversations have in common for a list. */
export interface ListedMessage {
  id: number;
  isRead: boolean;
  /** Came since the list was last opened. */
  isNew: boolean;
}

export type MessagePage<Message> = ServerPage<Message>;

/** As the bank sends it: one that lacks something must not take the whole list away. */
export type Incomplete<Message extends { id: number }> = Partial<Message> & Pick<Message, 'id'>;

/** The filters of a search by the names that the bank knows them by. */
export type MessageCriteria = Record<string, string | null | undefined>;

/** Messages ticked one by one, or with `selectAll` everything that the search finds but for those listed. */
export interface MessageChoice<Message = ListedMessage> {
  messages: readonly Message[];
  selectAll: boolean;
  /** What stood there when "all" was ticked: nothing that came later is meant. */
  seen?: MessagePage<ListedMessage>;
}

export const idsOf = (messages: readonly ListedMessage[]): number[] => messages.map(({ id }) => id);

export const bulkRequest = (excluded: readonly ListedMessage[], criteria: MessageCriteria): MessageBulkRequest => ({
  ...Object.fromEntries(Object.entries(criteria).filter(([, value]) => value !== '')),
  messageIds: idsOf(excluded),
  selectAll: true,
});

export const pageQuery = (page: number, criteria: MessageCriteria) => ({
  p: page,
  ...Object.fromEntries(Object.entries(criteria).filter(([, value]) => value)),
});

export const isChosen = ({ messages, selectAll }: MessageChoice, { id }: Pick<ListedMessage, 'id'>): boolean =>
  idsOf(messages).includes(id) !== selectAll;

export const countChosen = ({ messages, selectAll }: MessageChoice, hits: number): number =>
  selectAll ? Math.max(0, hits - messages.length) : messages.length;

export const hasMorePages = ({ results, total }: MessagePage<unknown>): boolean => results.length < total.hits;

/**
 * The pages in which "show more" finds the next messages. After a delete the bank's pages have moved up,
 * so that the list ends in the middle of one.
 */
export function nextPages({ results, page, total }: MessagePage<unknown>): number[] {
  if (!page.size) return [0];
  const last = Math.floor(results.length / page.size);
  const endsWithin = results.length % page.size > 0 && (last + 1) * page.size < total.hits;
  return endsWithin ? [last, last + 1] : [last];
}

/** The shown list with what was fetched behind it; a message that was there already is not shown twice. */
export function mergeMessagePage<Message extends ListedMessage>(
  shown: MessagePage<Message>,
  fetched: MessagePage<Message>,
): MessagePage<Message> {
  const known = new Set(idsOf(shown.results));
  return { ...fetched, results: [...shown.results, ...fetched.results.filter(({ id }) => !known.has(id))] };
}

/** Whether a list read again holds what the customer has seen: nothing came, went, or was answered meanwhile. */
export const isSameList = (seen: MessagePage<ListedMessage>, now: MessagePage<ListedMessage>): boolean =>
  seen.total.hits === now.total.hits &&
  seen.results.every(({ id, isRead }, index) => {
    const after = now.results[index];
    return after?.id === id && (after.isRead || !isRead);
  });

/** What a delete leaves of the page. */
export function removeDeletedMessages<Message extends ListedMessage>(
  shown: MessagePage<Message>,
  choice: MessageChoice,
): MessagePage<Message> {
  const hits = shown.total.hits - countChosen(choice, shown.total.hits);
  const pages = shown.page.size ? Math.ceil(hits / shown.page.size) : 0;
  return {
    ...shown,
    total: { hits, pages },
    results: shown.results.filter((message) => !isChosen(choice, message)),
  };
}

/** The page once the chosen messages are read; the others keep their marks. */
export const applyMessagesRead = <Message extends ListedMessage>(
  shown: MessagePage<Message>,
  choice: MessageChoice,
): MessagePage<Message> => ({
  ...shown,
  results: shown.results.map((message) =>
    isChosen(choice, message) ? { ...message, isRead: true, isNew: false } : message,
  ),
});
