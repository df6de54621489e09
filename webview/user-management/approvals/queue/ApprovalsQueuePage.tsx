/*
 * Lays out one approval queue: the pending section on top, the past approvals in status tabs below
 * it, and a widget for user changes at the side. The tab type passed in runs through to both
 * lists, and each of them loads its own pages. The page itself holds just the chosen past status
 * and asks for a new approvals count when it mounts.
 */
import { useEffect, useState } from 'react';
import { ApprovalStatus } from '@/api/approvals';
import { dispatch } from '@/core/global';
import { hasPermission } from '@/core/settings';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { ApprovalsCountWidget } from '../../settings/ApprovalsCountWidget';
import { ApprovalsTab, updateApprovalsCount } from '../approvalRequests';
import { approvalsL10n } from '../approvalTexts';
import { ApprovalsList } from './ApprovalsList';
import { PendingApprovalsSection } from './PendingApprovalsSection';
import { useApprovalPages } from './useApprovalPages';

interface PastApprovalsProps {
  approvalsContentType: ApprovalsTab;
  status: ApprovalStatus;
}

/**
 * Holds the paging state for one past status. The page keys it by that status, so choosing another
 * tab mounts it anew and starts at page 0; without the key, page 3 of the approved list would
 * carry over to the rejected one.
 */
function PastApprovals({ approvalsContentType, status }: PastApprovalsProps) {
  const pages = useApprovalPages(status, approvalsContentType);
  return <ApprovalsList status={status} pages={pages} />;
}

/** One queue: what waits for a decision above what was decided. */
export function ApprovalsQueuePage({ approvalsContentType }: { approvalsContentType: ApprovalsTab }) {
  const isMobile = useIsMobile();
  // Approved is the tab shown first, and again whenever ApprovalsQueue mounts the page anew for
  // another content type.
  const [pastStatus, setPastStatus] = useState<ApprovalStatus>(ApprovalStatus.Approved);
  const heading = approvalsL10n.heading(approvalsContentType);
  // The empty dependency list makes this run on mount and not on later renders, such as a change
  // of the past tab.
  useEffect(() => {
    dispatch(updateApprovalsCount());
  }, []);
  usePageTitle(heading);

  // False without the permission, which is why each use below tests it first. The widget appears
  // in one place at a time: above the pending list on mobile, in the right column under its own
  // heading otherwise.
  const userChanges = hasPermission('settings.usermanagement.approvals.read') && <ApprovalsCountWidget isUserAdminApprover isClickable />;
  return (
    <div className="approvals-queue-page">
      {!isMobile && <PageHeading text={heading} />}
      <SplitLayout className="approvals" mobileTitle={heading}>
        <SplitLayout.LeftColumn>
          {isMobile && userChanges && <div className="mobile-approvals-widget-section mb-3">{userChanges}</div>}
          <SectionHeader tag="h2">{approvalsL10n.title.pending}</SectionHeader>
          <PendingApprovalsSection approvalsContentType={approvalsContentType} />
          <SectionHeader tag="h2">{approvalsL10n.title.pastApproval}</SectionHeader>
          <div className="approval-queues">
            <Tabs border className="mb-3" selected={pastStatus} onChange={setPastStatus} fullWidth={isMobile}>
              <Tab value={ApprovalStatus.Approved} label={approvalsL10n.title.approved} />
              <Tab value={ApprovalStatus.Rejected} label={approvalsL10n.title.rejected} />
              <Tab value={ApprovalStatus.Expired} label={approvalsL10n.title.expired} />
            </Tabs>
            <PastApprovals key={pastStatus} status={pastStatus} approvalsContentType={approvalsContentType} />
          </div>
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {!isMobile && userChanges && (
            <>
              <SectionHeader tag="h2">{approvalsL10n.title.other}</SectionHeader>
              {userChanges}
            </>
          )}
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
