/*
 * Shows the start page of user management: the list of users on the left, and tools for adding and
 * approving on the right as far as permissions allow. Loading the list may call for a one-time
 * code, in which case a modal opens and the list is loaded again once it completes. Added users
 * and changes reported through useUserChanges run the same refresh, which reloads the list and
 * renews the approvals count.
 */
import { Users } from 'lucide-react';
import { useState } from 'react';
import { UserChangeType } from '@/api/user-management';
import { isOtpRequired, OtpFeatureContext, OtpModal } from '@/consent/public';
import { hasPermission } from '@/core/settings';
import { formatFullName } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { ApprovalsCountWidget } from '../settings/ApprovalsCountWidget';
import { ApprovalSettingsWidget } from '../settings/ApprovalSettingsWidget';
import { userManagementL10n } from '../userTexts';
import { AddUserWidget } from './AddUserWidget';
import { useUserChanges } from './userChanges';
import { UserList } from './UserList';
import { fetchSubUsers } from './userRequests';
import { useWaysOut } from './useWaysOut';

const texts = userManagementL10n;
const column = styleClass({ display: 'grid', gap: '1rem', marginBottom: '2rem' });

/** Everybody who may sign in for the company. */
export default function UserManagementHome() {
  const [users, { isLoading, error }, reload] = useAsync(() => fetchSubUsers());
  // Serves only as the key of the approvals count. Going from 0 to 1 makes React discard that
  // widget and mount a new one, which starts from fresh state.
  const [additions, setAdditions] = useState(0);
  const { leavePage } = useWaysOut();
  // A demand for a code arrives as a load error, but it is kept apart from real failures: it opens
  // the modal over the placeholder and shows no failure message.
  const needsCode = error !== undefined && isOtpRequired(error);
  usePageTitle(texts.heading);

  // Only users who already exist can be copied. Of a user with id 1, one with id 2 whose creation
  // is pending, and one without an id, only the first remains, with the id as the string "1".
  // Before the list has loaded, the result is empty.
  const copySources = (users ?? [])
    .filter(({ id, pending }) => id && pending?.changeType !== UserChangeType.Create)
    .map((user) => ({ id: String(user.id), name: formatFullName(user) }));
  // Shared by the add widget and the change events, so both refresh the list and the count in the
  // same way.
  const complete = () => {
    // Not awaited: the count is renewed at once and does not wait for the list.
    void reload();
    setAdditions((count) => count + 1);
  };
  useUserChanges(complete);
  const isApprover = hasPermission('settings.usermanagement.approvals.read');
  const seesSettings = hasPermission('settings.approvals.read');
  const hasFailed = error !== undefined && !needsCode;

  // The list and the empty message both require that there is no error, so a failed reload
  // replaces a list that was shown before. The loading placeholder is for the time without any
  // list, so a refresh does not bring it back over existing users. Closing the code modal leaves
  // the page, as there is no list to show without the code.
  return (
    <div>
      <PageHeading text={texts.heading} className="user-management-header" />
      <SplitLayout className="user-management-home" mobileTitle={texts.heading}>
        <SplitLayout.LeftColumn>
          {(needsCode || (isLoading && !users)) && <ListPlaceholder alone />}
          {hasFailed && <LoadFailure className="error-user-list" text={texts.errorUserList} onRetry={reload} />}
          {error === undefined && users?.length === 0 && <MessagePanel icon={Users} className="empty-user-list" text={texts.emptyUserList} />}
          {error === undefined && users && users.length > 0 && <UserList users={users} />}
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {hasPermission('settings.usermanagement.create') && (
            <section className={`user-tools ${column}`}>
              <Heading tag="h2" size="h3">
                {texts.widgets.userTools.sectionTitle}
              </Heading>
              <AddUserWidget users={copySources} onComplete={complete} />
            </section>
          )}
          {(isApprover || seesSettings) && (
            <section className={`user-approvals ${column}`}>
              <Heading tag="h2" size="h3">
                {texts.widgets.userApprovals.sectionTitle}
              </Heading>
              {/* A new user may have to be approved, too. */}
              {isApprover && <ApprovalsCountWidget key={additions} isUserAdminApprover />}
              {seesSettings && <ApprovalSettingsWidget />}
            </section>
          )}
        </SplitLayout.RightColumn>
      </SplitLayout>
      <OtpModal
        otpContext={OtpFeatureContext.UserManagement}
        isOpen={needsCode}
        onComplete={reload}
        onClose={leavePage}
      />
    </div>
  );
}
