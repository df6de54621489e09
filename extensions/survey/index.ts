/*
 * Registers the feedback route and its footer entry at start, while the survey screen itself is
 * fetched later from the bundle's page file.
 */
import { registerExtension } from '../host-contract';
import { createLaterPage } from '../shared/later';

registerExtension({
  uiVersion: '4.16',
  getRouteConfig: () => [
    { path: '/self-service/feedback', permission: 'authenticated', component: createLaterPage('survey') },
  ],
  getNavConfig: () => [
    {
      title: 'ext.nav.feedback',
      href: 'self-service/feedback',
      role: 'authenticated',
      footerGroup: 'self-service',
      position: 4,
      root: false,
      parentHref: 'self-service',
    },
  ],
});
