import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { accountLabel } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { notifyError } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { Text } from '@/ui-kit/text/Text';
import { loadEdocPreferences } from '../../services/documentPreferenceServices';
import { documentsL10n } from '../documentTexts';
import { EdocRouteType, findGroup, isPdfCheckRequired, typeOfRoute } from '../documentTypes';
import { DocumentsUnavailable } from '../DocumentsUnavailable';
import { SubPageLayout } from '../SubPageLayout';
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

interface DocumentsEnrollmentPageProps {
  type: EdocRouteType;
  /** The account whose page led here. */
  account?: Account;
  updateAccount?(account: Account): void;
  onBack(): void;
}

/** Turns on the electronic delivery of one type of document. */
export function DocumentsEnrollmentPage({ type, account, updateAccount, onBack }: DocumentsEnrollmentPageProps) {
  const texts = documentsL10n[type].enrollment;
  const [isCheckDue, setCheckDue] = useState(() => isPdfCheckRequired(typeOfRoute(type)));
  const [code, setCode] = useState<string>();
  const [groups, { isLoading }, reload] = useAsync(loadEdocPreferences);
  const group = findGroup(groups, typeOfRoute(type));
  const eligibleAccounts = getEligibleAccounts(type, group);

  function checkCode(typed: string) {
    // The document may show it in capitals, and customers type as they like.
    if (typed.trim().toLowerCase() !== group?.pdfText?.toLowerCase()) {
      notifyError({ message: documentsL10n.enrollment.code.errorText() });
      return;
    }
    setCode(typed.trim());
    setCheckDue(false);
  }

  function drawContent() {
    if (!groups) return isLoading ? <EnrollmentSkeleton /> : <DocumentsUnavailable onRetry={reload} />;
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
        {...{ type, code, eligibleAccounts, updateAccount, onBack }}
        currentAccount={account}
        enrollAllSelected={group?.enrollAllSelected ?? false}
      />
    );
    return code ? <AutoFocusElement>{form}</AutoFocusElement> : form;
  }

  return (
    <SubPageLayout
      className="documents-enrollment-container"
      title={texts.title()}
      onBack={account && onBack}
      backText={account && accountLabel(account)}
    >
      <PageHeading text={texts.title()} leftPadding={0} rightPadding={0} showDivider={false} />
      {drawContent()}
    </SubPageLayout>
  );
}
