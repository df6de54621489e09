/*
 * Draws a fixed bar with the menu button, logo and message links, and a panel below it that holds
 * the menus. One open state from useDisclosure drives the button's icon, the panel and a class on
 * the body. The bar is out of the page's flow, so a spacer of the same height keeps the content
 * from sliding under it.
 */
import { Menu, X } from 'lucide-react';
import { useEffect } from 'react';
import { headerTexts } from '@/core/l10n';
import { getComponentStyles, sideRoom } from '@/core/theme';
import { ProfileSwitcher } from '@/ui-kit/header/ProfileSwitcher';
import { triggerStickyUpdate } from '@/ui-kit/hooks/triggerStickyUpdate';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, makeStyles, useAppTheme } from '@/ui-kit/style';
import { MobileNavigation } from '../menu/MobileNavigation';
import { MobileUserMenu } from '../menu/MobileUserMenu';
import { useDisclosure } from '../menu/useDisclosure';
import { useMobileMenuStyles } from '../menu/useMobileMenuStyles';
import { getHeaderOffset } from './getHeaderOffset';
import { HeaderMessageLinks } from './HeaderMessageLinks';
import { LogoutButton } from './LogoutButton';
import { SkipLink } from './SkipLink';

const useStyles = makeStyles((theme) => {
  const bar = getComponentStyles('menuButton', theme);
  const panel = getComponentStyles('sideNavigation', theme);
  // Bar height, spacer height and the panel's upper edge must stay equal, or the page and the menu
  // would overlap the bar or leave a gap. In a phone-width browser all three are 44px in rem; in
  // the native app they are 0. The panel's z-index is one below the bar's, so the button that
  // closes it stays on top.
  const offset = getHeaderOffset();
  return {
    bar: {
      position: 'fixed',
      top: 0,
      left: 0,
      right: 0,
      zIndex: theme.zIndex.mobileHeader,
      // The logo stands in the middle of the screen, as long as what is beside it leaves the room.
      display: 'grid',
      gridTemplateColumns: 'minmax(max-content, 1fr) auto minmax(max-content, 1fr)',
      alignItems: 'center',
      height: offset,
      background: bar.backgroundColor,
      color: bar.textColor,
      boxShadow: theme.shadows.sm,
    },
    button: {
      display: 'inline-flex',
      justifySelf: 'start',
      alignItems: 'center',
      gap: theme.pxToRem(8),
      minHeight: theme.pxToRem(44),
      padding: `0 ${sideRoom}`,
      border: 0,
      background: 'transparent',
      color: 'inherit',
      fontSize: theme.pxToRem(20),
      cursor: 'pointer',
    },
    image: { display: 'block', maxWidth: '30vw', maxHeight: theme.pxToRem(20) },
    links: { justifySelf: 'end' },
    spacer: { flexShrink: 0, height: offset },
    panel: {
      'position': 'fixed',
      'top': offset,
      'left': 0,
      'right': 0,
      'bottom': 0,
      'zIndex': theme.zIndex.mobileHeader - 1,
      'overflowY': 'auto',
      'background': panel.backgroundColor,
      'color': panel.textColor,
      '& > .switch-profile': { padding: theme.spacing(4) },
    },
    // The icon at the end, below the signs of the other rows.
    logout: { flexDirection: 'row-reverse', borderRadius: 0 },
  };
});

/** The header of phone widths; its button opens the menu over the page. */
export function MobileHeader() {
  const classes = useStyles();
  const rows = useMobileMenuStyles();
  const { images } = useAppTheme();
  // Ties the button's aria-controls to the panel.
  const panelId = useUniqueId('mobile-menu');
  // The navigation and the user menu get close, so that they can shut the panel themselves.
  const { isOpen, toggle, close, container, button } = useDisclosure();

  // The headers of pages stick below this one, which may arrive after them.
  useEffect(triggerStickyUpdate, []);

  // The second argument of toggle sets the class to match the state instead of flipping it. The
  // cleanup also covers a header that is unmounted with its menu open, which would otherwise leave
  // the class on the body.
  useEffect(() => {
    document.body.classList.toggle('slide-open', isOpen);
    return () => document.body.classList.remove('slide-open');
  }, [isOpen]);

  // The panel element stays in the document while hidden, so aria-controls always has a target.
  // Its content is mounted only while open, so the menus inside start with fresh state at each
  // opening.
  return (
    <header className="mobile-header main-header">
      <SkipLink />
      <div {...container}>
        <div className={classes.bar}>
          <button
            ref={button}
            type="button"
            className={cx('menu-toggle', classes.button)}
            aria-label={headerTexts.openNavigation()}
            aria-expanded={isOpen}
            aria-controls={panelId}
            onClick={toggle}
          >
            <Icon icon={isOpen ? X : Menu} />
          </button>
          <img className={cx('mobile-logo', classes.image)} src={images.smallLogo} alt={headerTexts.logoTitle()} />
          <div className={classes.links}>
            <HeaderMessageLinks hideLabels />
          </div>
        </div>
        <div id={panelId} className={classes.panel} hidden={!isOpen}>
          {isOpen && (
            <>
              <ProfileSwitcher />
              <MobileNavigation closeMenu={close} />
              <MobileUserMenu closeMenu={close} />
              <LogoutButton className={cx(rows.entry, classes.logout)} />
            </>
          )}
        </div>
      </div>
      <div className={classes.spacer} />
    </header>
  );
}
