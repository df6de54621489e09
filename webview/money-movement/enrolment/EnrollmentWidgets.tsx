/*
 * Offers the two enrolments as tiles on which a customer can tap. Each wrapper asks the store
 * whether its service may be offered and renders either the shared tile or nothing. The enrolment
 * type is the key to the rest: it picks route and icon from `tiles`, the title from the text
 * tables, and the CSS classes.
 */
import { CalendarCheck, Zap } from 'lucide-react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { getActiveProfile } from '@/core/session';
import { cx } from '@/ui-kit/style';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { canEnrollInBillPay, canEnrollInTransferNow, EnrollmentType } from './enrollmentRules';
import { enrollmentL10nByType } from './enrollmentTexts';

const tiles = {
  [EnrollmentType.BillPay]: { to: '/money-movement/enroll/bill-pay', icon: CalendarCheck },
  [EnrollmentType.TransferNow]: { to: '/transfers/enroll/transfer-now', icon: Zap },
};

interface WidgetProps {
  className?: string;
}

/**
 * Tests no right itself, that is up to the wrappers. For "bill-pay" the classes are
 * "bill-pay-icon" and "bill-pay-enrollment-widget".
 */
export function EnrollmentWidget({ type, className }: WidgetProps & { type: EnrollmentType }) {
  const { to, icon: Icon } = tiles[type];
  return (
    <ActionTile
      to={to}
      icon={<Icon className={`${type}-icon`} size="1em" aria-hidden />}
      title={enrollmentL10nByType[type].widget}
      className={cx(`${type}-enrollment-widget`, className)}
    />
  );
}

/** For whoever may pay bills here but hasn't joined yet. */
export function BillPayEnrollmentWidget(props: WidgetProps) {
  const isOffered = useSelector(canEnrollInBillPay);
  return isOffered ? <EnrollmentWidget {...props} type={EnrollmentType.BillPay} /> : null;
}

export function TransferNowEnrollmentWidget(props: WidgetProps) {
  // The rule takes the profile before the state, hence the inline selector. Without a profile it
  // is false and no tile appears.
  const isOffered = useSelector((state: RootState) => canEnrollInTransferNow(getActiveProfile(state), state));
  return isOffered ? <EnrollmentWidget {...props} type={EnrollmentType.TransferNow} /> : null;
}
