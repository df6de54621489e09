/*
 * Frames the enrolment as a sub page titled after its document type and hands its own props on
 * unchanged to DocumentsEnrollment.
 */
import { accountLabel } from '@/ui-kit/format';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { documentsL10n } from '../documentTexts';
import { SubPageLayout } from '../SubPageLayout';
import { DocumentsEnrollment, type DocumentsEnrollmentProps } from './DocumentsEnrollment';

export function DocumentsEnrollmentPage(props: DocumentsEnrollmentProps) {
  const { type, account, onBack } = props;
  const title = documentsL10n[type].enrollment.title();
  // The way back is named after the account, so it is offered only when there is one. Without an
  // account the layout gets neither onBack nor backText, even if the caller passed onBack.
  return (
    <SubPageLayout
      className="documents-enrollment-container"
      title={title}
      onBack={account && onBack}
      backText={account && accountLabel(account)}
    >
      <PageHeading text={title} leftPadding={0} rightPadding={0} />
      <DocumentsEnrollment {...props} />
    </SubPageLayout>
  );
}
