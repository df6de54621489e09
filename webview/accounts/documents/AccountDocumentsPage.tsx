/*
 * Connects the address of one account's documents with `AccountDocuments`: it reads the enrolment
 * type from the path, sets the document title, and turns "back" into a step up to the account's
 * page.
 */
import type { Account } from '@/api/accounts';
import { useHistory, useRouteMatch } from '@/core/router';
import { useDocumentTitle } from '@/ui-kit/pages/useDocumentTitle';
import { AccountDocuments } from './AccountDocuments';
import { isEdocRouteType } from './documentTypes';

interface AccountDocumentsPageProps {
  account: Account;
  updateAccount(account: Account): void;
}

/** Everything about documents below an account's own address. */
export default function AccountDocumentsPage({ account, updateAccount }: AccountDocumentsPageProps) {
  const history = useHistory();
  useDocumentTitle('nav.accounts.documents');
  // For `/accounts/12/documents/enrollment/notices` this is `notices`. Elsewhere nothing matches,
  // and an unknown segment is dropped below, so neither leads to an enrolment.
  const segment = useRouteMatch<{ type: string }>('/accounts/:id/documents/enrollment/:type')?.params.type;
  return (
    <AccountDocuments
      {...{ account, updateAccount }}
      type={isEdocRouteType(segment) ? segment : undefined}
      onBack={() => history.goUpTo(`/accounts/${account.id}`)}
    />
  );
}
