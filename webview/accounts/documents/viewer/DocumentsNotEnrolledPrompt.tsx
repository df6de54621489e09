/*
 * Tells the customer that documents of this type aren't delivered electronically yet and links to
 * the enrolment. With an account the texts and the link are about that account, without one about
 * the document type as a whole.
 */
import { Link } from '@/ui-kit/buttons/Link';
import { Text } from '@/ui-kit/text/Text';
import { documentsL10n } from '../documentTexts';
import { getDocumentRouteSegment, getDocumentsEnrollmentPath, type DocumentType } from '../documentTypes';

/** In place of documents that still come on paper alone. */
export function DocumentsNotEnrolledPrompt({ type, accountId }: { type: DocumentType; accountId?: number }) {
  const { pageTitle, notEnrolled } = documentsL10n[getDocumentRouteSegment(type)].view;
  // Compared with undefined rather than tested for truth, so an id of 0 would still count as an
  // account.
  const texts = accountId === undefined ? notEnrolled.feature : notEnrolled.account;
  return (
    <div className="documents-not-enrolled py-3">
      <Text as="h2" weight="bold" mb={2}>
        {pageTitle()}
      </Text>
      <Text as="p">{texts.text()}</Text>
      <Link to={getDocumentsEnrollmentPath(type, accountId)} className="d-inline-block py-2">
        {texts.enrollLink()}
      </Link>
    </div>
  );
}
