/*
 * Turns an account's capabilities into the text and link of a single button. The checks go from
 * cases that involve notices to statements alone, and the first match wins, so their order is part
 * of the result.
 */
import type { Account, AccountCapabilities } from '@/api/accounts';
import { accountDetailsTexts } from '../../accountTexts';

interface EdocsChoice {
  text: string;
  to: string;
}

/** What the account's documents button offers; nothing when there is nothing to see or to enrol in. */
export function edocsButtonChoice({ id, capabilities = {} as AccountCapabilities }: Account): EdocsChoice | undefined {
  const { allowNotices, viewNotices, allowEstatements, viewEstatements, enrollInEstatements, enrollInNotices } =
    capabilities;
  const documents = `/accounts/${id}/documents`;
  const enrolment = `${documents}/enrollment/`;

  // When both kinds are open to enrolment, statements win the link.
  if (allowNotices && !viewNotices && !viewEstatements) {
    const to = `${enrolment}${enrollInEstatements ? 'estatements' : 'notices'}`;
    return { text: accountDetailsTexts.eDocsEnrollmentBtn(), to };
  }
  // Statements that aren't allowed at all don't stand in the way of the plain view text.
  if (allowNotices && viewNotices && (viewEstatements || !allowEstatements)) {
    return { text: accountDetailsTexts.eDocsViewBtn(), to: documents };
  }
  // The link goes to the documents, not to enrolment, since one kind can already be seen.
  if (allowNotices && ((enrollInEstatements && viewNotices) || (enrollInNotices && viewEstatements))) {
    return { text: accountDetailsTexts.eDocsEnrollAndViewBtn(), to: documents };
  }
  if (viewEstatements) return { text: accountDetailsTexts.viewEstatementsBtn(), to: documents };
  if (enrollInEstatements) {
    return { text: accountDetailsTexts.enrollInEstatementsBtn(), to: `${enrolment}estatements` };
  }
  return undefined;
}
