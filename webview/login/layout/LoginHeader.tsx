/*
 * Draws the logo bar in one of two looks: solid in the colours of the header theme, or transparent
 * with the alternative logo. On phones the bar is part of the page's flow; from the md width on it
 * is fixed to the top of the window.
 */
import { mediaQueries } from '@/core/theme';
import { HeaderLogo } from '@/ui-kit/header/HeaderLogo';
import { cx, makeStyles, useComponentTheme } from '@/ui-kit/style';

/**
 * A fixed bar takes no room, so from md on the solid look adds a margin of 6.25rem, the height of
 * the bar, to keep the page from starting beneath it. The transparent look leaves the margin out
 * and lets the page begin at the top.
 */
const useStyles = makeStyles((theme, header: Record<string, string>) => ({
  wrapper: { flex: '0 0 auto' },
  spaced: { [mediaQueries.md.min]: { marginBottom: '6.25rem' } },
  bar: {
    position: 'relative',
    zIndex: theme.zIndex.pageHeader,
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    height: '5.25rem',
    [mediaQueries.md.min]: {
      position: 'fixed',
      top: 0,
      left: 0,
      right: 0,
      justifyContent: 'flex-start',
      height: '6.25rem',
      padding: 25,
    },
  },
  solid: {
    backgroundColor: header.backgroundColor,
    color: header.textColor,
    boxShadow: `0px 1px 3px 0px ${header.borderColor}`,
  },
  // Only the logo takes clicks: the bar lies over the page beneath it.
  transparent: { 'pointerEvents': 'none', '& a': { pointerEvents: 'auto' } },
}));

/** The bank's logo above every step; transparent where it stands on a picture. */
export function LoginHeader({ transparent = false }: { transparent?: boolean }) {
  const classes = useStyles(useComponentTheme('header'));
  return (
    <div className={cx('login-header-content', classes.wrapper, !transparent && classes.spaced)}>
      <header className={cx('login-header', classes.bar, transparent ? classes.transparent : classes.solid)}>
        <HeaderLogo altLogo={transparent} />
      </header>
    </div>
  );
}
