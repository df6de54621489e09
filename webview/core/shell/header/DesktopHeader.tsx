import { getComponentStyles, mediaQueryConditions } from '@/core/theme';
import { useMediaQueryMatch } from '@/core/browser/useMediaQueryMatch';
import { cx, makeStyles } from '@/ui-kit/style';
import { HeaderLogo } from './HeaderLogo';
import { HeaderMessageLinks } from './HeaderMessageLinks';
import { LogoutButton } from './LogoutButton';
import { MainNavigation } from './MainNavigation';
import { ProfileSwitcher } from './ProfileSwitcher';
import { SkipLink } from './SkipLink';
import { UserMenu } from './UserMenu';

const useStyles = makeStyles((theme) => {
  const { backgroundColor, textColor, borderColor } = getComponentStyles('header', theme);
  return {
    header: {
      'position': 'relative',
      'zIndex': theme.zIndex.desktopHeader,
      // An open menu lies above the messages, one of which may ask to choose in it again.
      '&:has([aria-expanded="true"])': { zIndex: theme.zIndex.notifications + 1 },
      'background': backgroundColor,
      'color': textColor,
      'boxShadow': `0 1px ${borderColor}`,
    },
    row: {
      display: 'flex',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      alignItems: 'center',
      gap: theme.pxToRem(12),
      maxWidth: theme.pxToRem(1200),
      minHeight: theme.pxToRem(72),
      margin: '0 auto',
      padding: theme.spacing(2, 3),
    },
    logo: { flex: '1 1 0', minWidth: theme.pxToRem(120) },
  };
});

/** The header and menus of wide screens. */
export function DesktopHeader() {
  const classes = useStyles();
  const hasRoom = useMediaQueryMatch(mediaQueryConditions.lg.min);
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
