/*
 * Lays out the header row for wide screens, with logo, message links, profile switcher, user menu
 * and logout, and puts the main navigation beneath it, outside the header element. The skip link
 * stands first so that the keyboard reaches it before the rest.
 */
import { mediaQueryConditions } from '@/core/theme';
import { useMediaQuery } from '@/core/browser/useMediaQuery';
import { cx } from '@/ui-kit/style';
import { HeaderLogo } from './HeaderLogo';
import { HeaderMessageLinks } from './HeaderMessageLinks';
import { LogoutButton } from './LogoutButton';
import { MainNavigation } from './MainNavigation';
import { ProfileSwitcher } from './ProfileSwitcher';
import { SkipLink } from './SkipLink';
import { useDesktopHeaderStyles } from './useDesktopHeaderStyles';
import { UserMenu } from './UserMenu';

/** The header and menus of wide screens. */
export function DesktopHeader() {
  const classes = useDesktopHeaderStyles();
  // Below the lg breakpoint the message links drop their labels, which leaves the row enough width
  // for the other controls.
  const hasRoom = useMediaQuery(mediaQueryConditions.lg.min);
  return (
    <>
      <header className={cx('desktop-header', classes.header)}>
        <SkipLink />
        <div className={classes.row}>
          <div className={classes.logo}>
            <HeaderLogo />
          </div>
          <HeaderMessageLinks hideLabels={!hasRoom} />
          <ProfileSwitcher />
          <UserMenu />
          <LogoutButton />
        </div>
      </header>
      <MainNavigation />
    </>
  );
}
