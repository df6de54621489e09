/*
 * Finds the open message for the id in the address, preferring the list's own row, then one saved
 * through setActiveMessage, then a fetched one.
 */
import { useState } from 'react';
import { sameId } from '@/ui-kit/forms/sameId';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import type { ListedMessage } from '../state/messagePages';
import { useMessageList } from './MessageListContext';

/** The message that the address names: from the list, or fetched when it isn't there. */
export function useActiveMessage<Message extends ListedMessage>(fetchMessage: (id: number) => Promise<Message>) {
  const { openId, messages } = useMessageList<Message>();
  const [saved, setSaved] = useState<Message>();
  const isActive = (message: Message | undefined) => sameId(message?.id, openId);
  const listed = messages.find(isActive);
  // Only whether it is listed counts: a changed row fetches nothing, a vanished one does.
  const [fetched, { isLoading, error }, reload] = useAsync(
    async () => (listed ? undefined : fetchMessage(Number(openId))),
    [openId, Boolean(listed)],
  );
  // Both may belong to a message opened earlier, so each is checked against the address.
  const activeMessage = listed ?? [saved, fetched].find(isActive);
  return { activeMessage, loading: isLoading && !activeMessage, error, reload, setActiveMessage: setSaved };
}
