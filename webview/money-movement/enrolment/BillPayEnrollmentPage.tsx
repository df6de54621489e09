/*
 * Loads the active accounts that can pay bills and hands them, with the active profile, to the
 * enrolment form inside the common frame. The form's values come back through onSubmit and reach
 * enrollInBillPay by way of submitEnrollment, which gets the same enrolment type as the frame.
 */
import { useSelector } from 'react-redux';
import { TransferMethod } from '@/api/money-movement-values';
import { getActiveProfile } from '@/core/session';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { enrollInBillPay, fetchEligibleEndpoints } from '../services/payeeServices';
import { BillPayEnrollmentForm } from './BillPayEnrollmentForm';
import { EnrollmentFrame } from './EnrollmentFrame';
import { EnrollmentType } from './enrollmentRules';
import { billPayEnrollL10n } from './enrollmentTexts';
import { submitEnrollment } from './submitEnrollment';

const type = EnrollmentType.BillPay;

export default function BillPayEnrollmentPage() {
  const profile = useSelector(getActiveProfile);
  // Accounts are tested before the error, so a list in hand keeps the form in place. An empty list
  // counts as loaded, and the form explains it.
  const [accounts, { error }, reload] = useAsync(() => fetchEligibleEndpoints('SOURCE', TransferMethod.BillPay, 'ACTIVE'));
  return (
    <EnrollmentFrame type={type} title={billPayEnrollL10n.pageHeader} profile={profile} className="bill-pay-enrollment">
      {accounts ? (
        <BillPayEnrollmentForm
          accounts={accounts}
          profile={profile!}
          onSubmit={(values) => submitEnrollment(() => enrollInBillPay(values), type)}
        />
      ) : error === undefined ? (
        <ListPlaceholder />
      ) : (
        <LoadFailure error={error} onRetry={reload} />
      )}
    </EnrollmentFrame>
  );
}
