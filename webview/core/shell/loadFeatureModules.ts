import { authModulesLoaded } from '@/core/actions';
import type { FeatureModule } from '@/core/featureModule';
import { mergeByHref, setNavigation } from '@/core/navigation';
import { registerReducers, runWorkers, store } from '@/core/store';
import { setRoute } from './setRoute';

/** Their order decides which of two matching routes shows, and how the menus are merged. */
const featureModules: (() => Promise<{ default: FeatureModule }>)[] = [
  () => import('@/financial-wellness/account-aggregation/module'),
  () => import('@/accounts/module'),
  () => import('@/messages/alert-management/module'),
  () => import('@/self-service/transaction-disputes/module'),
  () => import('@/money-movement/module'),
  () => import('@/core/mobile-feature-drawers/module'),
  () => import('@/messages/module'),
  () => import('@/financial-wellness/module'),
  () => import('@/self-service/module'),
  () => import('@/profile/module'),
  () => import('@/profile/preferences/module'),
  () => import('@/user-management/module'),
  () => import('@/zelle/module'),
  () => import('@/user-management/approvals/module'),
  // Pages for trying things out, which no customer gets.
  ...(import.meta.env.MODE === 'production'
    ? []
    : [() => import('@/ui-kit/gallery/module'), () => import('@/login/otp/tryoutModule')]),
];

/** While a customer still types the password: what the first page after it needs is there when it opens. */
export function fetchOverviewAhead(): void {
  const code = [...featureModules.map((load) => load()), import('./BrowserLayout'), import('@/accounts/AccountsPage')];
  Promise.all(code).catch(() => {});
}

async function startFeatureModules(profileType: string | undefined): Promise<FeatureModule[]> {
  const modules = (await Promise.all(featureModules.map((load) => load()))).map((loaded) => loaded.default);
  for (const { getSagas, getReducers } of modules) {
    if (getSagas) runWorkers(getSagas());
    if (getReducers) registerReducers(getReducers());
  }
  const navItems = modules.flatMap(({ getNavConfig }) => getNavConfig?.() ?? []);
  store.dispatch(setNavigation(mergeByHref(navItems), profileType));
  store.dispatch(setRoute(window.location.hash.slice(1)));
  store.dispatch(authModulesLoaded());
  return modules;
}

let started: Promise<FeatureModule[]> | undefined;

/** Starts the feature modules once for the life of the page. */
export const loadFeatureModules = (profileType?: string): Promise<FeatureModule[]> =>
  (started ??= startFeatureModules(profileType));
