/*
 * Adds up to three external links to the navigation, each with its address from the settings.
 */
import { getSetting, registerExtension } from '../host-contract';

/** What wide windows have a footer for. */
const FOOTER = ['ext.nav.securityandsafety', 'ext.nav.privacy'];

registerExtension({
  uiVersion: '4.16',
  getNavConfig: () =>
    ['ext.nav.digitaldemos', ...FOOTER].flatMap((title, index) => {
      const href = getSetting(`${title}.url`);
      // A link without an address is left out; the others keep their positions, counted from 2 in
      // the full list.
      if (!href) return [];
      return {
        title,
        href,
        position: index + 2,
        external: true,
        role: 'authenticated',
        footerGroup: 'self-service',
        root: false,
        parentHref: 'self-service',
        location: window.innerWidth >= 768 && FOOTER.includes(title) ? 'FOOTER' : undefined,
      };
    }),
});
