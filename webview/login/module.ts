import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/core/shell/lazyPage';

const LoginPage = lazyPage(() => import('./LoginPage'));

const login: FeatureModule = {
  getRouteConfig: () => [{ path: '/login', permission: 'anonymous:prevent', component: LoginPage }],
};

export default login;
