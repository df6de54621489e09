/*
 * Leads the customer through an enrolment in up to two steps. The preferences are loaded first,
 * and the group for the type supplies the eligible accounts as well as the PDF and its expected
 * text. If the settings ask for it, the customer then proves that the PDF opens by typing that
 * text, and the accepted code travels on to the form.
 */
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { Text } from '@/ui-kit/text/Text';
import { loadEdocPreferences } from '../../services/documentPreferenceServices';
import { documentsL10n } from '../documentTexts';
import { EdocRouteType, findGroup, isPdfCheckRequired, typeOfRoute } from '../documentTypes';
import { DocumentsUnavailable } from '../DocumentsUnavailable';
import { DocumentsEnrollmentForm } from './DocumentsEnrollmentForm';
import { getEligibleAccounts } from './enrollment';
import { PdfVerificationStep } from './PdfVerificationStep';

const EnrollmentSkeleton = () => (
  <Card>
    <ContentLoader width={400} />
    <Divider my={4} />
    <div className="row">
      {[1, 2].map((half) => (
        <div key={half} className="col-6">
          <ContentLoader width={400} />
        </div>
      ))}
    </div>
  </Card>
);

export interface DocumentsEnrollmentProps {
  type: EdocRouteType;
  /** The account whose page led here. */
  account?: Account;
  updateAccount?(account: Account): void;
  /** After the bank has taken it. */
  onEnrolled?(): void;
  /** Without it there is no way back to show. */
  onBack?(): void;
}

/** Turns on the electronic delivery of one type of document. */
export function DocumentsEnrollment({ type, account, updateAccount, onEnrolled, onBack }: DocumentsEnrollmentProps) {
  // Decided once, when the component mounts. A change of `type` alone wouldn't ask again, so the
  // parent has to remount it, as `AccountDocuments` does with its `key`.
  const [isCheckDue, setCheckDue] = useState(() => isPdfCheckRequired(typeOfRoute(type)));
  const [code, setCode] = useState<string>();
  const [groups, { isLoading }, reload] = useAsync(loadEdocPreferences);
  // `go-paperless` finds the group of the statements here, since both routes map to that type.
  const group = findGroup(groups, typeOfRoute(type));
  const eligibleAccounts = getEligibleAccounts(type, group);

  function checkCode(typed: string) {
    // The document may show it in capitals, and customers type as they like.
    if (typed.trim().toLowerCase() !== group?.pdfText?.toLowerCase()) {
      notifyError({ message: documentsL10n.enrollment.code.errorText() });
      return;
    }
    // Passed on as typed apart from outer spaces; lower case serves only the comparison.
    setCode(typed.trim());
    setCheckDue(false);
  }

  if (!groups) return isLoading ? <EnrollmentSkeleton /> : <DocumentsUnavailable onRetry={reload} />;
  // Comes before the PDF check, so nobody opens a file for an enrolment without accounts. Tax
  // documents belong to the customer and go on without any.
  if (eligibleAccounts.length === 0 && type !== EdocRouteType.Tax) {
    return (
      <Text as="p" py={6} className="text-center">
        {documentsL10n.enrollment.noAccounts()}
      </Text>
    );
  }
  if (isCheckDue) return <PdfVerificationStep {...{ type, onBack }} pdfUrl={group?.pdfUrl ?? ''} onNext={checkCode} />;
  const form = (
    <DocumentsEnrollmentForm
      {...{ type, code, eligibleAccounts, updateAccount, onEnrolled, onBack }}
      currentAccount={account}
      enrollAllSelected={group?.enrollAllSelected ?? false}
    />
  );
  // Only after the check has the form replaced a step the customer was working in, so only then is
  // it wrapped to take the focus.
  return code ? <AutoFocusElement>{form}</AutoFocusElement> : form;
}
