import type { Account } from '@/api/accounts';
import { Redirect } from '@/core/router';
import { Container } from '@/ui-kit/layout/Container';
import { Text } from '@/ui-kit/text/Text';
import { documentsL10n } from './documentTexts';
import { EdocRouteType } from './documentTypes';
import { DocumentsEnrollmentPage } from './enrollment/DocumentsEnrollmentPage';
import { DocumentsViewer } from './viewer/DocumentsViewer';
import { SingleAccountDocumentsViewer } from './viewer/SingleAccountDocumentsViewer';

/** Where the account has nothing to show yet, its documents begin with the enrolment. */
export function getFirstEnrollment({ capabilities = {} as NonNullable<Account['capabilities']> }: Account) {
  const { allowEstatements, allowNotices, enrollInEstatements, enrollInNotices, goPaperless } = capabilities;
  const canEnrollInAll = (enrollInEstatements || !allowEstatements) && (enrollInNotices || !allowNotices);
  if (!canEnrollInAll) return undefined;
  if (enrollInEstatements && !goPaperless) return EdocRouteType.Estatements;
  return enrollInNotices ? EdocRouteType.Notices : undefined;
}

interface AccountDocumentsProps {
  /** Without one, the documents of all accounts. */
  account?: Account;
  /** The enrolment to show in place of the documents. */
  type?: EdocRouteType;
  updateAccount?(account: Account): void;
  onBack?(): void;
}

export function AccountDocuments({ account, type, updateAccount, onBack = () => {} }: AccountDocumentsProps) {
  if (type) return <DocumentsEnrollmentPage key={type} {...{ type, account, updateAccount, onBack }} />;
  if (!account) return <DocumentsViewer />;
  const enrollment = getFirstEnrollment(account);
  // An address of its own: what is offered changes with the enrolment, and its result has to stay.
  if (enrollment) return <Redirect to={`/accounts/${account.id}/documents/enrollment/${enrollment}`} />;
  const { viewEstatements, viewNotices } = account.capabilities ?? {};
  if (viewEstatements || viewNotices) return <SingleAccountDocumentsViewer account={account} onBack={onBack} />;
  return (
    <Container className="py-5 text-center">
      <Text as="p">{documentsL10n.estatements.view.noneText()}</Text>
    </Container>
  );
}
