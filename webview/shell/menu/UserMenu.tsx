/*
 * Draws the avatar button and the panel of links that hangs below it. useDisclosure holds the open
 * state and also closes the panel once the route changes, which is why the links need no click
 * handler. For this to work, its container props and its button ref both have to reach the
 * elements here.
 */
import { ChevronDown } from 'lucide-react';
import { headerTexts } from '@/core/l10n';
import { boxCorner } from '@/core/theme';
import { Link } from '@/ui-kit/buttons/Link';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Icon } from '@/ui-kit/icons/Icon';
import { blockCorners } from '@/ui-kit/layout/List';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ProfileAvatar } from './ProfileAvatar';
import { useDisclosure } from './useDisclosure';
import { useUserMenuItems } from './useUserMenuItems';

/**
 * The relative position of root is what the panel measures itself against: top 100% puts it just
 * below the button, and right 0 lets its fixed width extend to the left. The closed panel relies
 * on the hidden attribute, which a display value in its class would override.
 */
const useStyles = makeStyles((theme) => ({
  root: { position: 'relative' },
  button: {
    display: 'inline-flex',
    alignItems: 'center',
    gap: theme.pxToRem(4),
    minHeight: theme.pxToRem(44),
    padding: theme.spacing(1),
    border: 0,
    background: 'transparent',
    color: 'inherit',
    borderRadius: boxCorner,
    cursor: 'pointer',
    '@media (hover: hover)': { '&:hover': { background: 'color-mix(in srgb, currentColor 8%, transparent)' } },
  },
  panel: {
    position: 'absolute',
    top: '100%',
    right: 0,
    zIndex: theme.zIndex.dropdown,
    width: 300,
    margin: 0,
    padding: 0,
    listStyle: 'none',
    borderRadius: boxCorner,
    background: theme.palette.common.white,
    color: theme.palette.default.contrastText,
    boxShadow: theme.shadows.lg,
    '& li + li': { borderTop: `1px solid ${theme.palette.grey.light}` },
    ...blockCorners,
  },
  entry: {
    'display': 'flex',
    'alignItems': 'center',
    'gap': theme.pxToRem(16),
    'padding': theme.spacing(3),
    'borderRadius': 'inherit',
    '&:hover, &:focus': { background: theme.palette.callToAction.light },
    '& .icon': { color: theme.palette.callToAction.main },
  },
}));

/** The user's own pages, behind the picture in the header. */
export function UserMenu() {
  const classes = useStyles();
  const items = useUserMenuItems();
  const panelId = useUniqueId('user-menu');
  // The container props mark presses and focus from inside. Without them a press on the open
  // menu's button would first close the panel as an outside press, and the click would then open
  // it again. The button ref is where the focus goes when Escape or a route change closes a panel
  // that holds it.
  const { isOpen, toggle, container, button } = useDisclosure();
  if (items.length === 0) return null;
  // The panel stays in the document while closed, so aria-controls has an element to point to.
  return (
    <div {...container} className={cx('user-menu', classes.root)}>
      <button
        ref={button}
        type="button"
        className={cx('user-avatar-menu-btn', classes.button)}
        aria-label={headerTexts.userMenuLabel()}
        aria-expanded={isOpen}
        aria-controls={panelId}
        onClick={toggle}
      >
        <ProfileAvatar />
        <Icon icon={ChevronDown} size="sm" />
      </button>
      <ul id={panelId} className={classes.panel} hidden={!isOpen}>
        {items.map(({ name, to, icon }) => (
          <li key={name}>
            <Link to={to} listItem className={cx('user-avatar-menu-link-btn', classes.entry)}>
              <Icon icon={icon} size="lg" />
              <span>
                <Text display="block" weight="bold">
                  {headerTexts.userMenuItemLabel(name)}
                </Text>
                <Text display="block" size="sm">
                  {headerTexts.userMenuItemDescription(name)}
                </Text>
              </span>
            </Link>
          </li>
        ))}
      </ul>
    </div>
  );
}
