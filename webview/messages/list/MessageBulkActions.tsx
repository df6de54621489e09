/*
 * Offers to mark the ticked messages as read or to delete them. Neither button acts by itself:
 * each passes the current choice to `ask`, and the work waits until that question is confirmed.
 */
import { Button } from '@/ui-kit/buttons/Button';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { cx, styleClass } from '@/ui-kit/style';
import { useMessageList } from './MessageListContext';
import { messagesCommonL10n } from './messageTexts';

const group = styleClass({ display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: '0.5rem', marginLeft: 'auto' });

/** What can be done with the ticked messages; nothing while there are none. */
export function MessageBulkActions({ className }: { className?: string }) {
  const { texts, choice, ask } = useMessageList();
  // An empty list alone does not mean that nothing is ticked: with `selectAll` set, the choice
  // reaches beyond the messages it names.
  if (!choice.selectAll && choice.messages.length === 0) return null;
  return (
    <div className={cx('actions-buttons-container', group, className)}>
      <Button
        color="callToAction"
        className="btn-mark-as-read"
        aria-label={messagesCommonL10n.bulkMarkAsReadAriaLabel}
        onClick={() => ask({ action: 'read', choice })}
      >
        {texts.actions.markAsReadBtn}
      </Button>
      <DangerButton
        outlined
        className="btn-delete"
        aria-label={messagesCommonL10n.bulkDeleteAriaLabel}
        onClick={() => ask({ action: 'delete', choice })}
      >
        {texts.actions.deleteBtn}
      </DangerButton>
    </div>
  );
}
