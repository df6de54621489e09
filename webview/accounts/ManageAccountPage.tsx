/*
 * Draws the page on which one account is managed: its header in editing mode, then the sections,
 * which get the page's props unchanged. Going back leads up to the account's own page.
 */
import { useHistory } from '@/core/router';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { accountDetailsTexts } from './accountTexts';
import { AccountDetailsHeader } from './components/details/AccountDetailsHeader';
import { ManageAccountSections, type ManageAccountProps } from './components/manage/ManageAccountSections';

/** Everything that can be done with one account besides looking at its transactions. */
export default function ManageAccountPage(props: ManageAccountProps) {
  const { account, updateAccount } = props;
  const history = useHistory();
  // The nickname comes before the name; with `||` instead of `??` an empty nickname falls back to
  // the name as well.
  const title = account.nickname || account.name;
  usePageTitle(title);
  return (
    <div className="manage-account">
      <PageHeader desktop={false} title={accountDetailsTexts.pageHeader} onBack={() => history.goUpTo(`/accounts/${account.id}`)} />
      <Container className="pb-5">
        <AccountDetailsHeader account={account} updateAccount={updateAccount} editing />
        <ManageAccountSections {...props} />
      </Container>
    </div>
  );
}
