/*
 * Registers the self-service area: its routes and its entry in the navigation, both made from one
 * list of pages so that they can't drift apart. The pages load lazily.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

const CardControlsManagement = lazyPage(() => import('./cards/CardControlsManagement'));
const SelfServiceFaqPage = lazyPage(() => import('./hub/SelfServiceFaqPage'));
const RequestFormsPage = lazyPage(() => import('./hub/RequestFormsPage'));

/**
 * `name` serves as path, link and text key: `faq` gives `/faq`, `self-service/faq` and
 * `nav.self-service.faq`. The FAQ page writes out the same path and key, so a rename has to reach
 * it too. The order here is the order in the menu.
 */
const pages = [
  { name: 'card-controls', permission: 'accounts.cardControls.advanced.read', component: CardControlsManagement },
  { name: 'faq', permission: 'self-service.faq.read', component: SelfServiceFaqPage },
  { name: 'request-forms', permission: 'self-service.request-forms.read', component: RequestFormsPage },
];

const selfServiceFeature: FeatureModule = {
  getRouteConfig: () => [
    {
      path: '/self-service',
      permission: 'self-service.read',
      childRoutes: pages.map(({ name, permission, component }) => ({ path: `/${name}`, permission, component })),
    },
  ],
  getNavConfig: () => [
    {
      title: 'nav.self-service',
      href: 'self-service',
      role: 'self-service.read',
      position: 5,
      subitems: pages.map(({ name, permission }, index) => ({
        title: `nav.self-service.${name}`,
        href: `self-service/${name}`,
        role: permission,
        position: index + 1,
      })),
    },
  ],
};

export default selfServiceFeature;
