import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/core/shell/lazyPage';
import { disclosureWorker } from './disclosures/disclosureWorker';
import { ProfilePaths } from './ProfilePaths';

const ProfilePage = lazyPage(() => import('./page/ProfilePage'));

const profileFeature: FeatureModule = {
  getRouteConfig: () => [{ path: ProfilePaths.Profile, permission: 'settings.profile.read', component: ProfilePage }],
  getSagas: () => [disclosureWorker],
};

export default profileFeature;
