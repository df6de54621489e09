import { createContext, useContext } from 'react';
import type { ListedMessage, MessageChoice } from '../state/messagePages';
import type { MessageListTexts } from './messageTexts';
import type { MessagePages } from './useMessagePages';

/** Asked before something happens to messages. */
export interface MessageQuestion<Message extends ListedMessage = ListedMessage> {
  action: 'delete' | 'read';
  choice: MessageChoice<Message>;
}

export interface MessageList<Message extends ListedMessage = ListedMessage> {
  isAlerts: boolean;
  texts: MessageListTexts;
  pages: MessagePages<Message>;
  messages: readonly Message[];
  /** Of the open message, as the address has it; the form for a new one is "new". */
  openId: string | undefined;
  goToBaseRoute(): void;
  /** What is ticked. */
  choice: MessageChoice<Message>;
  setChoice(choice: MessageChoice<Message>): void;
  /** Opens the message. */
  select(message: Message): void;
  /** Takes over what the customer has just written: it is there at once, and nothing new to them. */
  takeOver(saved: Message): Promise<void>;
  question: MessageQuestion<Message> | undefined;
  ask(question: MessageQuestion<Message> | undefined): void;
  /** Does what was asked about, and ends the question. */
  act(question: MessageQuestion<Message>): Promise<void>;
}

export const MessageListContext = createContext<MessageList<any> | undefined>(undefined);

/** What the screen around it lends to every part of a list of messages. */
export function useMessageList<Message extends ListedMessage = ListedMessage>(): MessageList<Message> {
  const list = useContext(MessageListContext);
  if (!list) throw new Error('This part belongs into a list of messages.');
  return list;
}
