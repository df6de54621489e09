import { HeaderLogo } from '@/ui-kit/header/HeaderLogo';
import { LogoutButton } from './LogoutButton';
import { useDesktopHeaderStyles } from './useDesktopHeaderStyles';

/** No menus lead past what has to be done first. */
export function PostAuthHeader() {
  const classes = useDesktopHeaderStyles();
  return (
    <header className={classes.header}>
      <div className={classes.row}>
        <div className={classes.logo}>
          <HeaderLogo />
        </div>
        <LogoutButton />
      </div>
    </header>
  );
}
