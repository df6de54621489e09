import type { FeatureModule } from '@/core/featureModule';
import { POST_AUTH } from '@/core/shell/home';
import { lazyPage } from '@/core/shell/lazyPage';
import { disclosureWorker } from './disclosures/disclosureWorker';
import { ProfilePaths } from './ProfilePaths';

const PostAuthPage = lazyPage(() => import('./post-auth/PostAuthPage'));
const ProfilePage = lazyPage(() => import('./page/ProfilePage'));

const profileFeature: FeatureModule = {
  getRouteConfig: () => [
    { path: POST_AUTH, permission: 'authenticated', component: PostAuthPage },
    { path: ProfilePaths.Profile, permission: 'settings.profile.read', component: ProfilePage },
  ],
  getSagas: () => [disclosureWorker],
};

export default profileFeature;
