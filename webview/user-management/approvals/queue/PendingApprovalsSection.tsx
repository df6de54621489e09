/*
 * Runs the pending list together with its bulk approve and reject actions. PendingApprovalsSection
 * owns the loaded pages and the ticked ids; it shares the ids with the cards through
 * SelectionProvider and with ApprovalsBulkActions through props. A finished bulk decision is
 * announced with tellDecision and empties the selection, and the list loads again when the
 * decision count read by useApprovalPages changes. The section also looks after keyboard focus
 * when a decided item disappears.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { ApprovalStatus, type Approval } from '@/api/approvals';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { SelectionProvider } from '@/ui-kit/lists/SelectionContext';
import { styleClass } from '@/ui-kit/style';
import { getActionableApprovals, tellDecision, type ApprovalsTab } from '../approvalRequests';
import { approvalsL10n } from '../approvalTexts';
import { ApproveConfirmModal } from '../ApproveConfirmModal';
import { buildApproveConfirmation, buildRejectConfirmation } from '../confirmations';
import { RejectConfirmModal } from '../RejectConfirmModal';
import { ApprovalsList } from './ApprovalsList';
import { useApprovalPages, type ApprovalPages } from './useApprovalPages';

interface ApprovalsBulkActionsProps {
  /** Of the page in view. */
  approvals: readonly Approval[];
  readAgain: ApprovalPages['readAgain'];
  /**
   * Approval ids as strings. The approvals themselves carry numbers, so each comparison converts
   * first.
   */
  selected: readonly string[];
  updateSelected(ids: string[]): void;
  disabled: boolean;
}

const row = styleClass({ display: 'flex', flexWrap: 'wrap', alignItems: 'center', minHeight: '3.5rem', gap: '0 1rem', paddingLeft: '1rem' });
const atEnd = styleClass({ display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', marginLeft: 'auto' });

function ApprovalsBulkActions({ approvals, readAgain, selected, updateSelected, disabled }: ApprovalsBulkActionsProps) {
  // Which of the two questions is open; undefined means neither. One value for both means that
  // they cannot be open together.
  const [asking, setAsking] = useState<'approve' | 'reject'>();
  // Just these can be ticked by "select all" or decided in bulk; other approvals on the page are
  // left alone.
  const candidates = getActionableApprovals(approvals);
  // What was ticked on another page is not in view, so nothing may happen to it.
  const chosen = candidates.filter(({ id }) => selected.includes(String(id)));
  const close = () => setAsking(undefined);
  // Also runs when a rejection is given up after a refusal, since the items may have been decided
  // elsewhere. The selection is emptied so that no id of a settled approval stays ticked.
  const onDecided = () => {
    tellDecision();
    updateSelected([]);
  };

  // "Select all" counts as checked only when every candidate in view is chosen: 2 of 3 leaves it
  // unticked, yet the bulk buttons show. Ticking it replaces the whole selection with this page's
  // candidates, and unticking empties it, ticks made on other pages included.
  return (
    <div className={`approvals-bulk-actions ${row}`}>
      <Checkbox
        id="selectAll"
        className="select-all mb-0"
        label={approvalsL10n.selectAll}
        disabled={disabled || !candidates.length}
        checked={candidates.length > 0 && chosen.length === candidates.length}
        onChange={(_event, checked) => updateSelected(checked ? candidates.map(({ id }) => String(id)) : [])}
      />
      {chosen.length > 0 && (
        <div className={atEnd}>
          <DangerButton text className="reject-all-btn" disabled={disabled} onClick={() => setAsking('reject')}>
            {approvalsL10n.rejectAll}
          </DangerButton>
          <TextButton color="callToAction" className="approve-all-btn" disabled={disabled} onClick={() => setAsking('approve')}>
            {approvalsL10n.approveAll}
          </TextButton>
        </div>
      )}
      <ApproveConfirmModal
        {...buildApproveConfirmation(chosen)}
        isOpen={asking === 'approve'}
        shown={chosen}
        readAgain={() => readAgain(chosen.map(({ id }) => id))}
        onConfirmSuccess={onDecided}
        onClose={close}
      />
      <RejectConfirmModal
        {...buildRejectConfirmation(chosen)}
        isOpen={asking === 'reject'}
        onRejectSuccess={onDecided}
        onRefusedEnd={onDecided}
        onClose={close}
      />
    </div>
  );
}

/** What waits for a decision, to be decided one by one or together. */
export function PendingApprovalsSection({ approvalsContentType }: { approvalsContentType: ApprovalsTab }) {
  // Pending approvals are asked for in ascending order; the past lists pass no direction.
  const pages = useApprovalPages(ApprovalStatus.Pending, approvalsContentType, 'ASC');
  const { answer, error, isLoading } = pages;
  // Lives above the list, so ticks survive a change of page. ApprovalsBulkActions narrows them to
  // the page in view.
  const [selected, updateSelected] = useState<string[]>([]);
  // Memoized so that the context value changes with the selection alone and not on each render,
  // which would render all its consumers again. Ids may arrive as numbers and are stored as
  // strings. The items part of the context is filled with an empty list and a setter that does
  // nothing.
  const selection = useMemo(
    () => ({ selected, updateSelected: (ids: (string | number)[]) => updateSelected(ids.map(String)), items: [], setItems: () => {} }),
    [selected],
  );
  const section = useRef<HTMLElement>(null);
  // The last element inside the section that took focus. A ref, because noting it must not cause a
  // render.
  const lastFocused = useRef<Node>(undefined);
  // Has to be noted in advance: when a focused element is removed, focus falls back to the body
  // and no longer tells where it was. The event is focusin because, unlike focus, it bubbles up to
  // the section.
  useEffect(() => {
    const list = section.current!;
    const note = ({ target }: FocusEvent) => void (lastFocused.current = target as Node);
    list.addEventListener('focusin', note);
    return () => list.removeEventListener('focusin', note);
  }, []);
  useEffect(() => {
    // The button that was pressed is gone with its item: the keyboard goes on from the list.
    const isGone = lastFocused.current?.isConnected === false;
    // Focus moves only if it was lost to the body; if the user or a dialog has put it elsewhere,
    // it stays there. The section can take it because of its tabIndex of -1, and preventScroll
    // keeps the view in place.
    if (isGone && document.activeElement === document.body) section.current?.focus({ preventScroll: true });
  }, [answer]);

  return (
    <section ref={section} tabIndex={-1} aria-label={approvalsL10n.title.pending} className="pending-approvals mb-4">
      <SelectionProvider value={selection}>
        {error === undefined && answer && getActionableApprovals(answer.content).length > 0 && (
          <ApprovalsBulkActions
            approvals={answer.content}
            readAgain={pages.readAgain}
            selected={selected}
            updateSelected={updateSelected}
            disabled={isLoading}
          />
        )}
        <ApprovalsList status={ApprovalStatus.Pending} pages={pages} selectable />
      </SelectionProvider>
    </section>
  );
}
