import { useEffect } from 'react';
import type { Account } from '@/api/accounts';
import { translate } from '@/core/l10n';
import { useHistory, useLocation, useRouteMatch } from '@/core/router';
import { setDocumentTitle } from '@/core/shell/documentTitle';
import { AccountDocuments } from './AccountDocuments';
import { isEdocRouteType } from './documentTypes';

interface AccountDocumentsPageProps {
  account: Account;
  updateAccount(account: Account): void;
}

/** Everything about documents below an account's own address. */
export default function AccountDocumentsPage({ account, updateAccount }: AccountDocumentsPageProps) {
  const history = useHistory();
  const { pathname } = useLocation();
  // Each of its tabs has an address, which the menu knows as one of the accounts.
  useEffect(() => setDocumentTitle(translate('nav.accounts.documents')), [pathname]);
  const segment = useRouteMatch<{ type: string }>('/accounts/:id/documents/enrollment/:type')?.params.type;
  return (
    <AccountDocuments
      {...{ account, updateAccount }}
      type={isEdocRouteType(segment) ? segment : undefined}
      onBack={() => history.push(`/accounts/${account.id}`)}
    />
  );
}
