/*
 * Offers cancel, reject and approve for one approval, each behind a question of its own. The links
 * on the approval decide which buttons appear; a press only opens the dialog, and the request goes
 * out when that is confirmed. However a decision ends, the parent hears of it through `onSuccess`
 * and has to read the approval again, since nothing here changes it.
 */
import { useState, type MouseEvent } from 'react';
import type { Approval } from '@/api/approvals';
import { followLink } from '@/core/rest';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { cx, styleClass } from '@/ui-kit/style';
import { approvalsL10n } from './approvalTexts';
import { ApproveConfirmModal } from './ApproveConfirmModal';
import { buildApproveConfirmation, buildRejectConfirmation } from './confirmations';
import { RejectConfirmModal } from './RejectConfirmModal';
import { settleDecision } from './settleDecision';
import { useGivingUp } from './useGivingUp';
import type { ApprovalWithRecord } from './approvalRecord';

export interface ApprovalActionButtonsProps {
  approval: Approval;
  /** The record behind it, as far as it is shown. */
  record?: unknown;
  /**
   * Has to give the same pair as `shown` below, approval first and record second, because the two
   * are compared as JSON before the approval is sent.
   */
  readAgain(): Promise<ApprovalWithRecord>;
  /** Called after a decision, and when one may have been carried out; with true when it is no longer as shown. */
  onSuccess(hasChanged?: boolean): unknown;
  className?: string;
  approveLabel?: string;
  rejectLabel?: string;
  cancelLabel?: string;
}

const row = styleClass({ display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end' });

/** What this user may do about one approval. */
export function ApprovalActionButtons({
  approval,
  record,
  readAgain,
  onSuccess,
  className,
  approveLabel = approvalsL10n.actions.approve,
  rejectLabel = approvalsL10n.actions.reject,
  cancelLabel = approvalsL10n.actions.cancel,
}: ApprovalActionButtonsProps) {
  // One value for all three dialogs, so at most one is open; undefined means none.
  const [asking, setAsking] = useState<'cancel' | 'reject' | 'approve'>();
  // An approval without links gets no buttons. The approve and reject dialogs are still rendered
  // then, but stay closed.
  const { cancel, reject, approve } = approval.links ?? {};
  const texts = approvalsL10n.cancelConfirmModal;
  const close = () => setAsking(undefined);
  const readStale = () => onSuccess(true);
  // This pair serves the cancel question only. The reject dialog builds its own from `close` and
  // `readStale`, and the approve dialog calls `onSuccess(true)` itself.
  const { giveUp, onRefused } = useGivingUp(close, readStale);
  const ask = (question: typeof asking) => (event: MouseEvent) => {
    // Keeps the press from also triggering a click handler on an element around the buttons.
    event.stopPropagation();
    setAsking(question);
  };

  return (
    <div className={cx('approval-action-buttons', row, className)}>
      {cancel && (
        <DangerButton text onClick={ask('cancel')}>
          {cancelLabel}
        </DangerButton>
      )}
      {reject && (
        <DangerButton text onClick={ask('reject')}>
          {rejectLabel}
        </DangerButton>
      )}
      {approve && (
        <TextButton color="callToAction" onClick={ask('approve')}>
          {approveLabel}
        </TextButton>
      )}
      {cancel && (
        <ConfirmModal
          isOpen={asking === 'cancel'}
          title={texts.title}
          text={texts.text}
          confirmText={texts.confirm}
          cancelText={texts.cancel}
          onClose={giveUp}
          onConfirm={() =>
            settleDecision({ send: () => followLink(cancel).then(() => {}), successText: texts.success, close, onDecided: onSuccess, onRefused })
          }
        />
      )}
      <ApproveConfirmModal
        {...buildApproveConfirmation(approval)}
        isOpen={asking === 'approve'}
        shown={[approval, record]}
        readAgain={readAgain}
        onConfirmSuccess={onSuccess}
        onClose={close}
      />
      <RejectConfirmModal
        {...buildRejectConfirmation(approval)}
        isOpen={asking === 'reject'}
        onRejectSuccess={onSuccess}
        onRefusedEnd={readStale}
        onClose={close}
      />
    </div>
  );
}
