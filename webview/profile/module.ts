import type { FeatureModule } from '@/core/featureModule';
import { SETUP } from '@/core/shell/home';
import { lazyPage } from '@/core/shell/lazyPage';
import { disclosureWorker } from './disclosures/disclosureWorker';
import { ProfilePaths } from './ProfilePaths';

const SetupPage = lazyPage(() => import('./setup/SetupPage'));
const ProfilePage = lazyPage(() => import('./page/ProfilePage'));

const profileFeature: FeatureModule = {
  getRouteConfig: () => [
    { path: SETUP, permission: 'authenticated', component: SetupPage },
    { path: ProfilePaths.Profile, permission: 'settings.profile.read', component: ProfilePage },
  ],
  getSagas: () => [disclosureWorker],
};

export default profileFeature;
