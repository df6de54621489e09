/*
 * Registers the sign-in page at /login, with the permission 'anonymous:prevent'.
 */
import type { FeatureModule } from '@/core/featureModule';
import LoginPage from './LoginPage';

const login: FeatureModule = {
  getRouteConfig: () => [{ path: '/login', permission: 'anonymous:prevent', component: LoginPage }],
};

export default login;
