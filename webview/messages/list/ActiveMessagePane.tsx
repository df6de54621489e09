import type { ReactNode } from 'react';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import type { ListedMessage } from '../state/messagePages';
import { useMessageList } from './MessageListContext';
import { NoMessageSelected } from './NoMessageSelected';
import { useActiveMessage } from './useActiveMessage';

interface ActiveMessagePaneProps<Message extends ListedMessage> {
  /** Phones show it above the message. */
  title: string;
  fetchMessage(id: number): Promise<Message>;
  children(message: Message, setActiveMessage: (message: Message) => void): ReactNode;
}

function ActiveMessage<Message extends ListedMessage>({ fetchMessage, children }: ActiveMessagePaneProps<Message>) {
  const { activeMessage, loading, error, reload, setActiveMessage } = useActiveMessage(fetchMessage);
  if (activeMessage) return children(activeMessage, setActiveMessage);
  if (loading) return null;
  // Deleted, or never there: choosing another one is the way on.
  return error?.response?.status === 404 ? <NoMessageSelected /> : <LoadFailure error={error} onRetry={reload} />;
}

/** The message that the address names, or what stands there while it names none. */
export function ActiveMessagePane<Message extends ListedMessage>(props: ActiveMessagePaneProps<Message>) {
  const { openId, messages, goToBaseRoute } = useMessageList<Message>();
  if (openId === undefined) return messages.length > 0 && <NoMessageSelected />;
  return (
    <>
      <PageHeader title={props.title} desktop={false} titleTag="h1" onBack={goToBaseRoute} />
      <ActiveMessage {...props} />
    </>
  );
}
