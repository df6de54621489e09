/*
 * Lays out a full-screen message from optional parts and leaves the pressing of its buttons to
 * `ZelleActionBar`. Whatever props it doesn't use itself pass through to the bar, with both
 * buttons allowed and the history entry set to be replaced.
 */
import type { ReactNode } from 'react';
import { Link } from '@/ui-kit/buttons/Link';
import { Icon, type IconGlyph } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ZelleActionBar, type ZelleActionBarProps } from './ZelleActionBar';

/**
 * The bar's other switches are left out on purpose of the type: the screen sets them itself. A
 * button appears only with its title, so a handler or URL alone shows nothing.
 */
export interface ZelleAlertScreenProps
  extends Pick<
    ZelleActionBarProps,
    'onSubmit' | 'submitTitle' | 'submitUrl' | 'onCancel' | 'cancelTitle' | 'cancelUrl'
  > {
  Icon?: IconGlyph;
  title?: ReactNode;
  subtitle?: ReactNode;
  linkText?: string;
  linkPath?: string;
  bgInvert?: boolean;
}

const useStyles = makeStyles((theme) => ({
  screen: {
    'display': 'flex',
    'flexDirection': 'column',
    'justifyContent': 'flex-end',
    'gap': theme.spacing(3),
    'boxSizing': 'border-box',
    'width': '100%',
    'maxWidth': theme.pxToRem(560),
    'minHeight': theme.pxToRem(420),
    'margin': '0 auto',
    'padding': theme.spacing(4, 3),
    'background': theme.palette.background.paper,
    '&.inverted': { background: theme.palette.primary.main, color: theme.palette.primary.contrastText },
  },
  icon: { color: theme.palette.callToAction.main },
  link: { alignSelf: 'center' },
}));

/** A message that fills the screen and offers a choice; the way back doesn't lead to it again. */
export function ZelleAlertScreen({
  Icon: glyph,
  title,
  subtitle,
  linkText,
  linkPath,
  bgInvert = false,
  ...actions
}: ZelleAlertScreenProps) {
  // The bar replaces the history entry only when it follows `submitUrl` or `cancelUrl`. A handler
  // that navigates by itself has to replace the entry too, as `ZellePendingTokenActivity` does
  // with `choose(token, 'replace')`; otherwise the way back would lead here again.
  const classes = useStyles();
  return (
    <section className={cx('zelle-alert', bgInvert && 'inverted', classes.screen)} role="alert">
      {glyph && <Icon icon={glyph} size="3x" className={classes.icon} />}
      {title && (
        <Text tag="h1" size="h2" weight="bold">
          {title}
        </Text>
      )}
      {subtitle && <Text tag="p">{subtitle}</Text>}
      <ZelleActionBar {...actions} submitAllowed cancelAllowed replaceHistory invert={bgInvert} />
      {linkText && linkPath && (
        <Link to={linkPath} className={classes.link}>
          {linkText}
        </Link>
      )}
    </section>
  );
}
