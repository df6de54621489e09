import { authModulesLoaded } from '@/core/actions';
import type { FeatureModule } from '@/core/featureModule';
import { mergeByHref, setNavigation } from '@/core/navigation';
import { registerReducers, runWorkers, store } from '@/core/store';
import { setRoute } from './setRoute';

/** One file brings them all, so that a further area costs no further request. */
const fetchFeatureModules = () => import('./featureModules');

/** While a customer still types the password, or the bank is asked who is signed in: the first page is there when it opens. */
export function fetchOverviewAhead(): void {
  Promise.all([fetchFeatureModules(), import('./BrowserLayout'), import('@/accounts/AccountsDashboard')]).catch(() => {});
}

async function startFeatureModules(profileType: string | undefined): Promise<FeatureModule[]> {
  const { featureModules, loadTryoutModules } = await fetchFeatureModules();
  const modules = [...featureModules, ...(await loadTryoutModules())];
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
