/*
 * Registers the area's pages and its menu with the application. Routes and menu entries are
 * separate lists that must agree: a subitem's href is the path of a route without the leading
 * slash, and its role is that route's permission.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

const FinancialWellnessDashboard = lazyPage(() => import('./FinancialWellnessDashboard'));
/**
 * Serves two routes, the money map and the pulse, and gets no props here that would tell them
 * apart.
 */
const MxWidgetPage = lazyPage(() => import('./account-aggregation/MxWidgetPage'));

const financialWellnessModule: FeatureModule = {
  getRouteConfig: () => [
    {
      path: '/financial-wellness',
      permission: 'financial.wellness.read',
      childRoutes: [
        {
          path: '/dashboard',
          permission: 'financial.wellness.dashboard.read',
          component: FinancialWellnessDashboard,
        },
        { path: '/money-map', permission: 'financial.wellness.money-map.read', component: MxWidgetPage },
        { path: '/pulse', permission: 'financial.wellness.pulse.read', component: MxWidgetPage },
      ],
    },
  ],
  // Whoever changes a path or a permission above has to change it here too, or the menu would lead
  // nowhere or show an entry under another right than its page.
  getNavConfig: () => [
    {
      title: 'nav.financial-wellness',
      href: 'financial-wellness',
      role: 'financial.wellness.read',
      position: 4,
      subitems: [
        {
          title: 'nav.financial-wellness.dashboard',
          href: 'financial-wellness/dashboard',
          role: 'financial.wellness.dashboard.read',
          position: 1,
        },
        {
          title: 'nav.financial-wellness.mx.money-map',
          href: 'financial-wellness/money-map',
          role: 'financial.wellness.money-map.read',
          position: 2,
        },
        {
          title: 'nav.financial-wellness.mx.pulse',
          href: 'financial-wellness/pulse',
          role: 'financial.wellness.pulse.read',
          position: 3,
        },
      ],
    },
  ],
};

export default financialWellnessModule;
