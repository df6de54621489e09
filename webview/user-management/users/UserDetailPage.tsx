/*
 * Loads one user or one pending change by id and lays out its page: the detail card on the left,
 * tools and change summaries on the right. The record is shared with these parts through a
 * context, together with refetchUser. An action may hand back a newer record, which then takes the
 * place of the loaded one; without such a record the page reads again. Changes reported through
 * useUserChanges trigger the same read.
 */
import { useMemo, useState } from 'react';
import { translate } from '@/core/l10n';
import { hasPermission } from '@/core/settings';
import { formatFullName } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { userManagementL10n } from '../userTexts';
import { AddUserWidget } from './AddUserWidget';
import { isExistingSubUser } from './subUser';
import { useUserChanges } from './userChanges';
import { UserChangeSummaryCard } from './UserChangeSummaryCard';
import { UserDetailCard } from './UserDetailCard';
import { UserDetailContext } from './UserDetailContext';
import { fetchSubUser, type SubUser } from './userRequests';
import { userManagementSettings } from './userSettings';
import { useWaysOut } from './useWaysOut';

const texts = userManagementL10n;
const column = styleClass({ display: 'grid', gap: '1rem', alignContent: 'start' });

interface UserDetailPageProps {
  id: string;
  /** Shows the change with this id, in place of a user. */
  isPendingApprovalsView?: boolean;
}

/** One user of the company, or one change that waits for approval. Its owner gives each address a page of its own. */
export default function UserDetailPage({ id, isPendingApprovalsView = false }: UserDetailPageProps) {
  // The fetch has no dependency on id. UserManagement keys this page by its pathname, so another
  // address mounts a new page, and neither the loaded nor the answered record can belong to
  // another id.
  const [loaded, { isLoading, error }, reload] = useAsync(() => fetchSubUser(id, isPendingApprovalsView));
  /** What the bank answered to the last action, which is newer than what was loaded. */
  const [answered, setAnswered] = useState<SubUser>();
  const { goToUsers, leavePage } = useWaysOut();
  // The answer wins for as long as it is set, so refetchUser has to clear it before a reloaded
  // record can be seen.
  const user = answered ?? loaded;
  const title = texts.details.pageTitle(isPendingApprovalsView);
  // In the approvals view id names a change and not a user, so it cannot serve as the source of a
  // copy.
  const canCopy =
    !isPendingApprovalsView && userManagementSettings.canCopyUsers() && hasPermission('settings.usermanagement.create');
  usePageTitle(title);

  // Memoized so that consumers of the context do not render again each time the page does. It
  // stays undefined until there is a user, which the rendering below uses as its sign that details
  // exist.
  const details = useMemo(
    () =>
      user && {
        user,
        isPendingApprovalsView,
        // A record that isExistingSubUser turns down is not shown; it leads to a fresh read, just
        // like a call without a record.
        refetchUser: async (changed?: SubUser) => {
          if (changed && isExistingSubUser(changed)) {
            setAnswered(changed);
            return;
          }
          // The reload is awaited before the answer is cleared. In the other order, the page would
          // fall back to the older loaded record until the new one arrived.
          await reload();
          setAnswered(undefined);
        },
      },
    [user, isPendingApprovalsView, reload],
  );
  // Before the first load has finished there are no details, and the event is ignored.
  useUserChanges(() => details?.refetchUser());

  // An error hides the details even if a record was loaded earlier, and its retry is the plain
  // reload. The right column shows the pending change in both views, but the last decided one only
  // on the user's page.
  return (
    <div className="user-detail-page">
      <PageHeader
        title={user ? formatFullName(user) : title}
        titleTag="h1"
        onBack={leavePage}
        backText={translate('common.back')}
        backAriaLabel={translate('common.back')}
      />
      {error !== undefined && <LoadFailure title={texts.details.loadFailed} text="" error={error} onRetry={reload} />}
      {error === undefined && !details && isLoading && <ListPlaceholder />}
      {error === undefined && details && (
        <UserDetailContext value={details}>
          <SplitLayout className="user-details-split-layout pt-md-4">
            <SplitLayout.LeftColumn>
              <UserDetailCard />
            </SplitLayout.LeftColumn>
            <SplitLayout.RightColumn className={column}>
              {canCopy && (
                <section className={`more-user-tools ${column}`}>
                  <Heading tag="h2" size="h3">
                    {texts.widgets.userTools.sectionTitle}
                  </Heading>
                  <AddUserWidget copyFromUserId={id} onComplete={(_user, isClosed) => isClosed || goToUsers()} />
                </section>
              )}
              <UserChangeSummaryCard shouldDisplayPendingSummary />
              {!isPendingApprovalsView && <UserChangeSummaryCard shouldDisplayPendingSummary={false} />}
            </SplitLayout.RightColumn>
          </SplitLayout>
        </UserDetailContext>
      )}
    </div>
  );
}
