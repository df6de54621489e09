/*
 * Two tiles that link to the approvals and the messages pages; each reads its count from the Redux
 * store and builds its title from it, so a changed count draws the tile anew.
 */
import { CircleCheckBig, Mail } from 'lucide-react';
import { useSelector } from 'react-redux';
import { getApprovalsBadgeCount, getMessagesBadgeCount } from '@/core/navigation';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { accountWidgetTexts } from './widgetTexts';

/** What waits for this customer's decision. */
export function ApprovalsWidget() {
  const count = useSelector(getApprovalsBadgeCount);
  return (
    <WidgetCard
      to="/approvals"
      icon={<CircleCheckBig size="1em" aria-hidden />}
      title={accountWidgetTexts.approvals(count)}
    />
  );
}

export function UnreadMessagesWidget() {
  const count = useSelector(getMessagesBadgeCount);
  return (
    <WidgetCard to="/messages" icon={<Mail size="1em" aria-hidden />} title={accountWidgetTexts.messages(count)} />
  );
}
