/*
 * Shows a centred panel in place of an open message, with a bell for alerts or an envelope for
 * other messages, and takes its words from the list context that must surround it.
 */
import { Bell, Mail } from 'lucide-react';
import { styleClass } from '@/ui-kit/style';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { useMessageList } from './MessageListContext';

const centred = styleClass({ display: 'flex', flexDirection: 'column', justifyContent: 'center', minHeight: 400 });

/** Fills the right side while nothing is open. */
export function NoMessageSelected() {
  const { texts, isAlerts } = useMessageList();
  const { title, text } = texts.noMessageSelected;
  return (
    <div className={`none-selected ${centred}`}>
      <MessagePanel icon={isAlerts ? Bell : Mail} title={title} text={text} />
    </div>
  );
}
