/*
 * Hooks the messages pages into the app: two lazily loaded routes, a footer entry with a subitem
 * for each page, and the badge worker as the feature's one saga. The dynamic imports let a bundler
 * keep both pages out of the code that registers them.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { badgeWorker } from './state/badges';

const SecureMessages = lazyPage(() => import('./secure/SecureMessages'));
const AlertsInbox = lazyPage(() => import('./alerts/AlertsInbox'));

const messagesFeature: FeatureModule = {
  getRouteConfig: () => [
    { path: '/messages', permission: 'messages.secure.read', component: SecureMessages },
    { path: '/alerts', permission: 'messages.notices.read', component: AlertsInbox },
  ],
  // Each subitem asks for the same right as the permission of its route above, so the two have to
  // change together.
  getNavConfig: () => [
    {
      title: 'nav.messages',
      href: 'messages',
      role: 'messages.read',
      position: 3,
      location: 'FOOTER',
      subitems: [
        {
          title: 'nav.messages.secure',
          href: 'messages',
          role: 'messages.secure.read',
          position: 101,
          location: 'FOOTER',
        },
        { title: 'nav.alerts', href: 'alerts', role: 'messages.notices.read', position: 100, location: 'FOOTER' },
      ],
    },
  ],
  getSagas: () => [badgeWorker],
};

export default messagesFeature;
