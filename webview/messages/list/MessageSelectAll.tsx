/*
 * Draws the checkbox that chooses the whole result of a search, the bulk actions beside it, and a
 * line that says how many are chosen. Ticking stores the page shown at that moment as seen, which
 * the screen later compares with a fresh read before it acts on all. The choice itself is kept in
 * the list context, shared with the rows.
 */
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { styleClass } from '@/ui-kit/style';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { countChosen } from '../state/messagePages';
import { MessageBulkActions } from './MessageBulkActions';
import { useMessageList } from './MessageListContext';
import { selectedAllMessagesTotal } from './messageTexts';

const row = styleClass({ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: '0.5rem', minHeight: '2.75rem' });

/** Ticks all that the search finds, whether it is shown or not. */
export function MessageSelectAll() {
  const { isAlerts, texts, pages, messages, choice, setChoice } = useMessageList();
  // With no rows there is nothing to choose, so the actions go as well.
  if (messages.length === 0) return null;
  const { selectAll } = choice;
  const hits = pages.page?.total.hits ?? 0;
  // found and criteria are compared as objects, not by content: useMessagePages puts the very
  // object searched for into found once its answer is there. A copy made on the way would leave
  // the checkbox disabled.
  return (
    <div className="select-all">
      <div className={`select-actions-container ${row}`}>
        <Checkbox
          id="selectAll"
          label={texts.actions.selectAll}
          inputProps={{ 'aria-label': texts.actions.selectAllAriaLabel }}
          checked={selectAll}
          // What the bank would find by now doesn't show yet.
          disabled={pages.hasFailed || pages.found !== pages.criteria}
          onChange={(_event, checked) => setChoice({ selectAll: checked, messages: [], seen: pages.page })}
        />
        <MessageBulkActions />
      </div>
      {(selectAll || choice.messages.length > 0) && (
        <SecondaryText as="p" role="status" className="select-of-total">
          {selectedAllMessagesTotal(countChosen(choice, hits), hits, selectAll, isAlerts)}
        </SecondaryText>
      )}
    </div>
  );
}
