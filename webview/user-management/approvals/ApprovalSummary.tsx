/*
 * Reads an approval through its link and shows its facts, with the action buttons while it is
 * pending. The record behind it is read along only where the approval has both an `approve` and a
 * `details` link. After a decision `refresh` tells the rest of the app, lets the page reload its
 * record where needed, and then reads the approval again. Placeholders stand in for the facts and
 * buttons during all of that.
 */
import { useState } from 'react';
import { ApprovalStatus, ApprovalType, type Approval } from '@/api/approvals';
import { translate, translateCode, translateTextTable } from '@/core/l10n';
import { followLink, type LinkRecord } from '@/core/rest';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatDisplayDate, formatLongDateTime } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { cx } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { SummaryPanel } from '@/ui-kit/widgets/SummaryPanel';
import { ApprovalActionButtons } from './ApprovalActionButtons';
import { toApproval, tellDecision } from './approvalRequests';
import { dayOf } from './approvalTexts';
import { withRecord } from './approvalRecord';

const texts = translateTextTable({
  title: 'approvals.approval-summary',
  submitted: 'approvals.approval-summary.submitted.label',
  // The status is lowercased to form the key, so 'REJECTED' looks up
  // `approvals.approval-summary.status.rejected.label`; the unchanged status goes along as the
  // second argument.
  status: (status: string) => translateCode(`approvals.approval-summary.status.${status.toLowerCase()}.label`, status),
  statusValue: (name: string | undefined, date: string) =>
    translate('approvals.approval-summary.status.value', { name, date }),
  reason: 'approvals.approval-summary.status.rejected.reason.label',
  approvalDue: 'approvals.approval-summary.approval-due',
  approve: 'approvals.approval-summary.action.approve',
  reject: 'approvals.approval-summary.action.reject',
  cancel: 'approvals.approval-summary.action.cancel',
  templateChange: 'approvals.approval-summary.achTemplate.pending.label',
  templateChangeValue: (change: string) => translate(`approvals.approval-summary.achTemplate.${change.toLowerCase()}.pending`),
});

export interface ApprovalSummaryProps {
  /** Of the record that waits, or waited, for approval. */
  link: LinkRecord;
  className?: string;
  /** An approval changes what else the page shows of the record. */
  isResourceReloadRequired?: boolean;
  /**
   * Gets true when the approval turned out to be no longer as shown, and false when `onSuccess`
   * was called without a flag.
   */
  refetchContentResource?(hasChanged: boolean): Promise<unknown>;
}

const Row = ({ name, value }: { name: string; value: string }) => (
  <AttributeValue name={name} value={value} nameTextWeight="bold" multiline />
);

function ApprovalFacts({ approval }: { approval: Approval }) {
  // `effectiveDate` stands in on the decision row when `statusTime` yields no day. An expired
  // approval gets no such row, even if it names an approver.
  const { changeType, approvalType, status, approverName, statusTime, effectiveDate, statusText } = approval;
  return (
    <>
      {changeType && approvalType === ApprovalType.AchTemplate && (
        <Row name={texts.templateChange} value={texts.templateChangeValue(changeType)} />
      )}
      <Row name={texts.submitted} value={texts.statusValue(approval.submittedBy, dayOf(approval.submissionTime))} />
      {approverName && status !== ApprovalStatus.Expired && (
        <Row
          name={texts.status(status)}
          value={texts.statusValue(approverName, dayOf(statusTime) || formatDisplayDate(effectiveDate))}
        />
      )}
      {status === ApprovalStatus.Rejected && statusText && <Row name={texts.reason} value={statusText} />}
      {status === ApprovalStatus.Pending && approval.expirationTime && (
        <Row name={texts.approvalDue} value={formatLongDateTime(approval.expirationTime, { weekday: undefined })} />
      )}
    </>
  );
}

/** Stands beside a record that needs approval: who submitted it, how it was decided, and the ways to decide. */
export default function ApprovalSummary({
  link,
  className,
  isResourceReloadRequired = false,
  refetchContentResource,
}: ApprovalSummaryProps) {
  // Serves the first load and `readAgain` alike. Both results pass through the same defaults, so a
  // difference found before approving comes from the data and not from how it was read.
  const read = async () => withRecord(toApproval(await followLink<Approval>(link)));
  // The empty default pair leaves approval and record undefined as long as there is no result.
  const [[approval, record] = [], { isLoading, error }, reload] = useAsync(read, [link.href]);
  // Covers the time in which the page refetches its record, when this panel's own read has not
  // started yet.
  const [isRefreshing, setRefreshing] = useState(false);
  const isShown = useIsShown();

  // The decision is told before the check for being shown, because counts and balances elsewhere
  // are affected even if this panel is already gone.
  const refresh = async (hasChanged = false) => {
    tellDecision();
    // The page around it may lead on from here.
    if (!isShown()) return;
    // Makes `SummaryPanel` swap its children for placeholders, which takes the buttons away until
    // the new state is read.
    setRefreshing(true);
    if (isResourceReloadRequired || hasChanged) await refetchContentResource?.(hasChanged);
    // Asked again, since refetching the record may have led the page to drop this panel.
    if (isShown()) await reload();
    setRefreshing(false);
  };

  // An error hides facts and buttons even if an earlier approval is still at hand, so nobody
  // decides on what could not be read again.
  return (
    <SummaryPanel title={texts.title} loading={isLoading || isRefreshing} className={cx('approval-summary', className)}>
      {error !== undefined && <LoadFailure error={error} onRetry={reload} />}
      {approval && error === undefined && (
        <>
          <ApprovalFacts approval={approval} />
          {approval.status === ApprovalStatus.Pending && (
            <ApprovalActionButtons
              approval={approval}
              record={record}
              readAgain={read}
              className="approval-summary-actions justify-content-center"
              approveLabel={texts.approve}
              rejectLabel={texts.reject}
              cancelLabel={texts.cancel}
              onSuccess={refresh}
            />
          )}
        </>
      )}
    </SummaryPanel>
  );
}
