/*
 * Chooses the approvals page for the current path: a single ACH template when the path ends in its
 * id, otherwise the queue of one tab. Both pages are keyed by what they show, so moving to another
 * template or tab mounts a fresh page with fresh state.
 */
import { useLocation } from '@/core/router';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ApprovalsTab } from '../approvalRequests';
import { ApprovalsQueuePage } from './ApprovalsQueuePage';

const AchTemplateApprovalPage = lazyPage(() => import('./AchTemplateApprovalPage'));

/**
 * Payments and transfers are the fallback for a path that names neither of the other two queues.
 */
function tabOf(path: string): ApprovalsTab {
  if (path.includes('approvals/ach-templates')) return ApprovalsTab.AchTemplates;
  return path.includes('approvals/stop-payments') ? ApprovalsTab.StopPayments : ApprovalsTab.PaymentsTransfers;
}

/** Which queue is shown follows from the address. */
export default function ApprovalsQueue() {
  const { pathname } = useLocation();
  // "/approvals/ach-templates/42" gives "42". Without an id, or with a further segment, there is
  // no match and tabOf decides.
  const templateId = /^\/approvals\/ach-templates\/([^/]+)$/.exec(pathname)?.[1];
  if (templateId) return <AchTemplateApprovalPage key={templateId} id={templateId} />;
  const tab = tabOf(pathname);
  return <ApprovalsQueuePage key={tab} approvalsContentType={tab} />;
}
