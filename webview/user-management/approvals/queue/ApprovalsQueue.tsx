import { useSelector } from 'react-redux';
import { useLocation } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { lazyPage } from '@/core/shell/lazyPage';
import { ApprovalsTab } from '../approvalRequests';
import { ApprovalsQueuePage } from './ApprovalsQueuePage';

const ComingSoonNotice = lazyPage(() => import('@/core/shell/ComingSoonNotice'));

function tabOf(path: string): ApprovalsTab {
  if (path.includes('approvals/ach-templates')) return ApprovalsTab.AchTemplates;
  return path.includes('approvals/stop-payments') ? ApprovalsTab.StopPayments : ApprovalsTab.PaymentsTransfers;
}

/** Which queue is shown follows from the address. */
export default function ApprovalsQueue() {
  const { pathname } = useLocation();
  // Nothing of one company may stay in view with the next.
  const profileId = useSelector(getActiveProfileId);
  // A single template is shown by the page of batches, which is still to come.
  if (/^\/approvals\/ach-templates\/[^/]+$/.test(pathname)) return <ComingSoonNotice />;
  const tab = tabOf(pathname);
  return <ApprovalsQueuePage key={`${profileId} ${tab}`} approvalsContentType={tab} />;
}
