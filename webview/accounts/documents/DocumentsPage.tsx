/*
 * Divides the addresses that belong to no single account between the delivery preferences and the
 * documents or their enrolment. The preferences route has to come first: the second route has no
 * path, so it would match everything.
 */
import { Route, Switch, useHistory, useRouteMatch } from '@/core/router';
import { AccountDocuments } from './AccountDocuments';
import { getDocumentsPath, isEdocRouteType, typeOfRoute } from './documentTypes';
import { DocumentsPreferencesPage } from './manage/DocumentsPreferencesPage';

function DocumentsOfAllAccounts() {
  const history = useHistory();
  const segment = useRouteMatch<{ type: string }>('/accounts/documents/enrollment/:type')?.params.type;
  const type = isEdocRouteType(segment) ? segment : undefined;
  // Back from `go-paperless` leads to the statements, since that route maps to their type; without
  // a type it also leads there.
  return <AccountDocuments type={type} onBack={() => history.goUpTo(getDocumentsPath(type ? typeOfRoute(type) : 'STATEMENT'))} />;
}

/** Everything about the documents of all accounts. */
export default function DocumentsPage() {
  return (
    <Switch>
      <Route path="/accounts/documents/manage" component={DocumentsPreferencesPage} />
      <Route component={DocumentsOfAllAccounts} />
    </Switch>
  );
}
