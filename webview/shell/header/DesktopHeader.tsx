/*
 * Puts together the header row and, below it, the main navigation. The skip link comes first in
 * the document, so the keyboard reaches it before the logo, the links and the menus it passes
 * over.
 */
import { useMediaQuery } from '@/core/browser/useMediaQuery';
import { mediaQueryConditions } from '@/core/theme';
import { HeaderLogo } from '@/ui-kit/header/HeaderLogo';
import { ProfileSwitcher } from '@/ui-kit/header/ProfileSwitcher';
import { cx } from '@/ui-kit/style';
import { MainNavigation } from '../menu/MainNavigation';
import { UserMenu } from '../menu/UserMenu';
import { HeaderMessageLinks } from './HeaderMessageLinks';
import { LogoutButton } from './LogoutButton';
import { SkipLink } from './SkipLink';
import { useDesktopHeaderStyles } from './useDesktopHeaderStyles';

/** The header and menus of wide screens. */
export function DesktopHeader() {
  const classes = useDesktopHeaderStyles();
  // Below the lg width the message links show icons without labels; their visually hidden text
  // still names them for screen readers.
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
