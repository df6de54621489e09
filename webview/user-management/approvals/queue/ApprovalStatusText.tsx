/*
 * Renders one line of coloured text about where an approval stands. An approval that is no longer
 * pending gets a summary made from its status, approver and day. A pending one shows how long it
 * still has, worked out by timeLeft, or the expired title once that time is over. Both the wording
 * and the comparison read the clock through bankNow at render time.
 */
import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { Clock } from 'lucide-react';
import { ApprovalStatus, type Approval } from '@/api/approvals';
import { getBankNow } from '@/core/session';
import { useComponentStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { approvalsL10n, dayOf } from '../approvalTexts';

// Adds the "to" method that timeLeft calls; plain dayjs objects do not have it.
dayjs.extend(relativeTime);

const bankNow = () => dayjs(getBankNow());

/** "4 DAYS"; empty once the time is over. */
export const timeLeft = ({ expirationTime }: Approval): string =>
  expirationTime && bankNow().isBefore(expirationTime) ? bankNow().to(expirationTime, true).toUpperCase() : '';

export function ApprovalStatusText({ approval }: { approval: Approval }) {
  const { status, expirationTime, approverName, statusTime } = approval;
  const colors = useComponentStyles('approvalStatusText');
  // Styles are looked up by the lower-case status; a status without a colour of its own takes
  // "other".
  const color = colors[status.toLowerCase()] ?? colors.other;
  if (status !== ApprovalStatus.Pending) {
    return (
      <Text size="sm" color={color} display="block">
        {approvalsL10n.summary.statusText(status, approverName, dayOf(statusTime))}
      </Text>
    );
  }
  if (!expirationTime) return null;
  // An empty string does two jobs below: it drops the "due" label and lets the expired title take
  // its place.
  const left = timeLeft(approval);
  // The clock icon shows when now plus one day lies past the expiration: with 20 hours left it is
  // there, with 30 hours it is not. An approval already past its time also meets the condition.
  return (
    <Text size="sm" color={color} display="block">
      {bankNow().add(1, 'day').isAfter(expirationTime) && <Clock size="1em" aria-hidden className="approval-due-soon mr-1" />}
      {left && `${approvalsL10n.summary.approvalDue} `}
      <Text weight="bold" size="inherit">
        {left || approvalsL10n.title.expired}
      </Text>
    </Text>
  );
}
