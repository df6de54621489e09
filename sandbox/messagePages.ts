import type { MessageBulkRequest, ServerPage } from '../webview/api/messages';

const PAGE_SIZE = 10;

export function pageOf<Message>(found: Message[], page: string | null): ServerPage<Message> {
  const number = Number(page ?? 0);
  return {
    page: { number, size: PAGE_SIZE },
    total: { hits: found.length, pages: Math.ceil(found.length / PAGE_SIZE) },
    results: found.slice(number * PAGE_SIZE, (number + 1) * PAGE_SIZE),
  };
}

export interface MessageCriteria {
  term?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  displayGroup?: string | null;
  source?: string | null;
}

export const readCriteria = (query: URLSearchParams): MessageCriteria => Object.fromEntries(query);

/** Words as the customer sees them, without the markup around them; the day is the bank's. */
export function isFound({ term, startDate, endDate }: MessageCriteria, timestamp: string, texts: string[]): boolean {
  const day = timestamp.slice(0, 10);
  const text = texts.join(' ').replace(/<[^>]*>/g, ' ').toLowerCase();
  return (!term || text.includes(term.toLowerCase())) && (!startDate || day >= startDate) && (!endDate || day <= endDate);
}

/** All that the request's criteria find, but for the messages that it lists. */
export const namedInBulk = <Message extends { id: number }>(
  messages: Message[],
  request: MessageBulkRequest & MessageCriteria,
  matches: (message: Message, criteria: MessageCriteria) => boolean,
): Message[] => messages.filter((one) => !request.messageIds.includes(one.id) && matches(one, request));

/** The list stays the same one: whoever holds it sees what is gone. */
export function removeFrom<Message>(messages: Message[], removed: readonly Message[]): void {
  const left = messages.filter((one) => !removed.includes(one));
  messages.splice(0, messages.length, ...left);
}
