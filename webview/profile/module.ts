/*
 * Registers the two routes of the profile feature with the permission for each; the pages come
 * through dynamic imports, so their code is not loaded along with this module.
 */
import type { FeatureModule } from '@/core/featureModule';
import { POST_AUTH } from '@/core/navigation/home';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ProfilePaths } from './ProfilePaths';

const PostAuthPage = lazyPage(() => import('./post-auth/PostAuthPage'));
const ProfilePage = lazyPage(() => import('./page/ProfilePage'));

const profileFeature: FeatureModule = {
  getRouteConfig: () => [
    { path: POST_AUTH, permission: 'authenticated', component: PostAuthPage },
    { path: ProfilePaths.Profile, permission: 'settings.profile.read', component: ProfilePage },
  ],
};

export default profileFeature;
