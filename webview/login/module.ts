import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/core/shell/lazyPage';

const login: FeatureModule = {
  getRouteConfig: () => [
    { path: '/login', permission: 'anonymous:prevent', component: lazyPage(() => import('./LoginPage')) },
  ],
};

export default login;
