/*
 * Plugs the Zelle area into the app: a page loaded on demand behind a permission, and the reducer
 * for the `zelle` state.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { zelleReducer } from './state/zelleSlice';

const ZelleAdapter = lazyPage(() => import('./ZelleAdapter'));

const zelleFeature: FeatureModule = {
  getRouteConfig: () => [{ path: '/zelle', permission: 'money-movement.zelle.create', component: ZelleAdapter }],
  getReducers: () => ({ zelle: zelleReducer }),
};

export default zelleFeature;
