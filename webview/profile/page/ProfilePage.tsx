/*
 * Lays out the profile page, with tabs and their content on the left and hints on the right. The
 * path decides the tab, and the tab decides which of the fetched profiles is shown. Choosing a tab
 * rewrites the path, which also reads the profiles again; a save in the profile information does
 * the same by flipping a flag. The photo tile, where avatars are enabled, opens a drawer whose
 * state is held here.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useHistory, useLocation } from '@/core/router';
import { getActiveProfile, getStockAvatars } from '@/core/session';
import { isEnabled, ProfileType } from '@/core/settings';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { useDocumentTitle } from '@/ui-kit/pages/useDocumentTitle';
import { Heading } from '@/ui-kit/text/Heading';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ProfileIcon } from '../photo/ProfileIcon';
import { ProfileIconSize } from '../photo/ProfileImage';
import { ProfilePhotoDrawer } from '../photo/ProfilePhotoDrawer';
import { fetchProfileDetailsList, findOwnProfile } from '../profileApi';
import { profileL10n } from '../profileL10n';
import { ProfilePaths } from '../ProfilePaths';
import { HelpfulHintsWidget } from './HelpfulHintsWidget';
import { ProfileInformation } from './ProfileInformation';
import { ProfileInformationLoader } from './ProfileInformationLoader';
import { chooseProfileTab, ProfileTab } from './profileTab';

/**
 * Uses the same placeholder as the other tabs, so they look alike while loading.
 */
const SecurityTab = lazyPage(() => import('./SecurityTab'), <ProfileInformationLoader />);

export default function ProfilePage() {
  useDocumentTitle(profileL10n.profileTitle);
  const history = useHistory();
  const { pathname } = useLocation();
  const isMobile = useIsMobile();
  const hasAvatars = isEnabled('settings.profile.avatar.enabled');
  const activeBusinessName = useSelector(getActiveProfile)?.businessName;
  // True or false means nothing here; only the flip counts, as it changes the dependencies of the
  // fetch below.
  const [hasProfileChange, setProfileChange] = useState(false);
  const [isPhotoDrawerOpen, setPhotoDrawerOpen] = useState(false);
  // The tab for security changes where codes go, which the others show.
  const [profiles, { error }, reload] = useAsync(fetchProfileDetailsList, [hasProfileChange, pathname]);
  const [stock, { isLoading: isLoadingStock }] = useAsync(getStockAvatars);

  const consumer = findOwnProfile(profiles);
  // Only a business profile whose name equals that of the active profile counts. Without such a
  // match there is no business tab.
  const business = profiles?.find(
    ({ profileType, businessName }) => profileType === ProfileType.Business && businessName === activeBusinessName,
  );
  // Until the profiles have arrived there is no business, so the path "/profile/business" selects
  // the personal tab at first and moves to the business tab once a matching profile is there.
  const tab = chooseProfileTab(pathname, Boolean(business));
  const shown = tab === ProfileTab.Business ? business : consumer;

  // It keeps its place from the start, or all below would move.
  const photoItem = hasAvatars && (isLoadingStock || Boolean(stock?.defaultAvatars?.length)) && (
    <ActionTile
      className="profile-photo-widget"
      icon={<ProfileIcon size={ProfileIconSize.Medium} />}
      title={profileL10n.profilePhotoUpdate.drawerHeader}
      onClick={() => setPhotoDrawerOpen(true)}
    />
  );

  // The order matters. The security tab doesn't need the profiles, so it doesn't wait for them.
  // Profiles in hand come before an error, which therefore shows only when there are none to draw.
  // If they are loaded but hold none for this tab, the content stays empty.
  const content = () => {
    if (tab === ProfileTab.Security) return <SecurityTab />;
    if (profiles) return shown && <ProfileInformation profile={shown} setProfileChange={setProfileChange} />;
    return error ? <LoadFailure inCard error={error} onRetry={reload} /> : <ProfileInformationLoader />;
  };

  // Tabs replace the history entry, so going back leaves the page and doesn't walk through the
  // tabs visited. The key on the content mounts it anew for each tab: personal and business use
  // the same component, and without the key an open form or a saved change of one would carry over
  // to the other. The photo tile is given to the quick actions and, except on mobile, to the right
  // column too.
  return (
    <div className="my-profile-container">
      <PageHeading text={profileL10n.profileTitle} />
      <SplitLayout mobileTitle={profileL10n.profileTitle}>
        <SplitLayout.LeftColumn>
          <QuickActions page={QuickActionsPage.Profile}>{photoItem}</QuickActions>
          <Tabs
            className="profile-tabs mb-3"
            border
            selected={tab}
            onChange={(next: ProfileTab) => history.replace(`${ProfilePaths.Profile}/${next}`)}
          >
            <Tab value={ProfileTab.Personal} className="personal-tab" label={profileL10n.personalTitle()} />
            {business && <Tab value={ProfileTab.Business} className="business-tab" label={profileL10n.businessTitle()} />}
            <Tab value={ProfileTab.Security} className="security-tab" label={profileL10n.securityTitle()} />
          </Tabs>
          {/* What a bank's script adds to one tab goes with it. */}
          <div key={tab}>{content()}</div>
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {!isMobile && hasAvatars && (
            <>
              <Heading tag="h2" size="h3" mb={3}>
                {profileL10n.profilePhotoUpdate.subHeading()}
              </Heading>
              <div className="mb-4">{photoItem}</div>
            </>
          )}
          <HelpfulHintsWidget />
        </SplitLayout.RightColumn>
      </SplitLayout>
      <ProfilePhotoDrawer isOpen={isPhotoDrawerOpen} done={() => setPhotoDrawerOpen(false)} />
    </div>
  );
}
