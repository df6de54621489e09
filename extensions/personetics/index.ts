/*
 * Registers the route, the menu entry and the overview's teasers for insights, and leaves the work
 * to the parts of 'personetics' that are loaded later.
 */
import { hasPermission, registerExtension } from '../host-contract';
import { createLaterPage, createLaterPatch } from '../shared/later';
import { INSIGHTS_PERMISSION as permission } from './permission';

const component = createLaterPage('personetics', 'Page');

/** The vendor's kit makes instances of it, and asks the bank's server through them. */
class EventDelegate {
  sendRequestToPServer = createLaterPatch<unknown[]>('personetics', 'send');
  widgetEvent = createLaterPatch<unknown[]>('personetics', 'handleEvent');
}

registerExtension({
  uiVersion: '4.16',
  init({ eventService, render }, done) {
    // A class inside a module is invisible to other scripts, so it is put on `window` by name.
    Object.assign(window, { EventDelegate });
    const inject = createLaterPatch<[typeof render]>('personetics', 'inject');
    eventService.addRouteListener('accounts/overview', {
      domSelector: '.other-account-groups',
      // Asked each time the overview appears, not once in `init`, because the answer depends on
      // the active profile.
      onSuccess: () => hasPermission(permission) && inject(render),
    });
    done();
  },
  // Both paths lead to the same component, which reads the id from the address itself.
  getRouteConfig: () => [
    { path: '/insights', permission, component, childRoutes: [{ path: '/:insightId', permission, component }] },
  ],
  getNavConfig: () => [
    {
      title: 'personetics.nav.insights',
      ariaLabel: 'personetics.nav.insights.ariaLabel',
      href: 'insights',
      role: permission,
      position: 3,
      root: true,
      badgeCount: 0,
    },
  ],
});
