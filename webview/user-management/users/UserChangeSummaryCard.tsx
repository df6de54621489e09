/*
 * Shows one change of a user in a summary panel: either the pending one or the last decided one,
 * as the caller's flag says. The change comes from the user details context, and rows for type,
 * submission, decision and due date are built from it. While a pending change is undecided, the
 * panel also offers actions. These depend on the view: the user's page links to the change, and
 * the change's own page lets the reader approve or reject it, then reloads the record or leaves.
 */
import { useState } from 'react';
import { UserChangeStatus, UserChangeType, type UserChange } from '@/api/user-management';
import { followLink, formatDisplayDateTime, mayHaveActed } from '@/core/rest';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { SummaryPanel } from '@/ui-kit/widgets/SummaryPanel';
import { ApproveConfirmModal } from '../approvals/ApproveConfirmModal';
import { RejectConfirmModal } from '../approvals/RejectConfirmModal';
import { confirmApprove, confirmReject, userChangeSummaryL10n as texts } from '../userTexts';
import { getUserManagementPath } from './subUser';
import { useUserDetails } from './UserDetailContext';
import { fetchSubUser } from './userRequests';
import { useWaysOut } from './useWaysOut';

const Row = ({ name, value }: { name: string; value: string }) => (
  <AttributeValue name={name} value={value} nameTextWeight="bold" multiline />
);

function UserChangeProcessedRows({ change }: { change: UserChange }) {
  // An expired change gets no decision row, even if processedBy is set. A rejected one can give
  // two rows: who rejected it and when, then the reason if statusText is filled.
  const { processedBy, processedDateTime, status, statusText } = change;
  return (
    <>
      {processedBy && processedDateTime && status && status !== UserChangeStatus.Expired && (
        <Row name={texts.statusLabel(status)} value={texts.statusValue(processedBy, formatDisplayDateTime(processedDateTime))} />
      )}
      {status === UserChangeStatus.Rejected && statusText && <Row name={texts.rejectedReasonLabel} value={statusText} />}
    </>
  );
}

function UserChangeActions({ change }: { change: UserChange }) {
  const { isPendingApprovalsView, refetchUser } = useUserDetails();
  const { goToUsers, leavePage } = useWaysOut();
  // One value serves both modals, so at most one of them is open; undefined means neither.
  const [asking, setAsking] = useState<'approve' | 'reject'>();
  const { id, version, changeType, links = {} } = change;
  const { approve, reject, details } = links;
  const close = () => setAsking(undefined);
  // Runs when the reject modal confirms. That modal is rendered only if the reject link exists,
  // which is what the assertion on reject relies on.
  const sendRejection = async (reason: string) => {
    try {
      // The version sent is the one of the change on screen, so after a refetch the next attempt
      // carries the version that was just read.
      await followLink<void>(reject!, { reason, version });
    } catch (failure) {
      // A colleague may have changed it: the next press rejects it as it is now.
      if (!mayHaveActed(failure)) await refetchUser();
      // Thrown on so that the promise handed to the modal still rejects; swallowed here, a failed
      // rejection would look like a completed one.
      throw failure;
    }
  };

  // Approving and rejecting are offered only on the page of the change itself. Elsewhere there is
  // a link to that page, or nothing if the change has no details link.
  if (!isPendingApprovalsView) {
    return details ? (
      <LinkButton text color="callToAction" className="px-0" to={getUserManagementPath(id, true)}>
        {texts.viewDetails}
      </LinkButton>
    ) : null;
  }
  // Each button appears only with its own link, so a reader may get one, both or neither. After an
  // approval, hasChanged keeps the reader here and reads the record again; otherwise an approved
  // deletion goes to the user list, and other approved changes leave the page.
  return (
    <div className="um-approval-summary-actions d-flex flex-wrap justify-content-center">
      {reject && (
        <>
          <DangerButton text className="reject-btn" onClick={() => setAsking('reject')}>
            {texts.reject}
          </DangerButton>
          <RejectConfirmModal
            {...confirmReject}
            isOpen={asking === 'reject'}
            onRejectConfirm={sendRejection}
            onRejectSuccess={leavePage}
            onClose={close}
          />
        </>
      )}
      {approve && (
        <>
          <TextButton color="callToAction" className="approve-btn" onClick={() => setAsking('approve')}>
            {texts.approve}
          </TextButton>
          <ApproveConfirmModal
            {...confirmApprove}
            isOpen={asking === 'approve'}
            shown={change}
            readAgain={async () => (await fetchSubUser(id, true)).pending}
            onConfirm={() => followLink<void>(approve, { version })}
            onConfirmSuccess={(hasChanged) => (hasChanged ? refetchUser() : changeType === UserChangeType.Delete ? goToUsers() : leavePage())}
            onClose={close}
          />
        </>
      )}
    </div>
  );
}

/** The change of this user that waits, or the last one that was decided about. */
export function UserChangeSummaryCard({ shouldDisplayPendingSummary }: { shouldDisplayPendingSummary: boolean }) {
  const { user } = useUserDetails();
  const change = shouldDisplayPendingSummary ? user.pending : user.lastChanged;
  // The page places this card without checking for a change first, so a user without one must end
  // here.
  if (!change) return null;
  const { changeType, submittedBy, submittedDateTime, processedBy, expirationDateTime, links } = change;
  return (
    <SummaryPanel
      title={texts.title(shouldDisplayPendingSummary)}
      className={`um-approval-summary-widget ${shouldDisplayPendingSummary ? 'um-pending-summary' : 'um-last-changed-summary'}`}
    >
      <Row name={texts.changeTypeLabel} value={texts.changeTypeValue(changeType)} />
      <Row name={texts.submittedLabel} value={texts.statusValue(submittedBy, formatDisplayDateTime(submittedDateTime))} />
      {processedBy && <UserChangeProcessedRows change={change} />}
      {shouldDisplayPendingSummary && expirationDateTime && (
        <Row name={texts.approvalDue} value={formatDisplayDateTime(expirationDateTime)} />
      )}
      {shouldDisplayPendingSummary && !processedBy && links && <UserChangeActions change={change} />}
    </SummaryPanel>
  );
}
