/*
 * Draws a round avatar from the initials of a name, in one of three sizes from which the font
 * sizes are derived. The network's badge depends on two things together: the caller's `showZLogo`
 * and a setting in the customer's profile, read from the store.
 */
import { useSelector } from 'react-redux';
import { cx, makePropsStyles } from '@/ui-kit/style';
import { getZelleProfile } from '../state/zelleSlice';

export interface ZelleAvatarProps {
  name?: string;
  small?: boolean;
  large?: boolean;
  /** The person is in the network. */
  showZLogo?: boolean;
  className?: string;
}

/**
 * Everything scales with `size`: at 44 the initials are 44 * 0.36 = 15.84 pixels high before the
 * conversion to rem, and the badge letter 9.68.
 */
const useStyles = makePropsStyles<{ size: number }>()(({ theme, size }) => ({
  avatar: {
    position: 'relative',
    display: 'inline-flex',
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: theme.pxToRem(size),
    height: theme.pxToRem(size),
    borderRadius: '50%',
    backgroundColor: theme.palette.primary.main,
    color: theme.palette.primary.contrastText,
    fontSize: theme.pxToRem(size * 0.36),
    userSelect: 'none',
  },
  initials: { maxWidth: '88%', overflow: 'hidden', whiteSpace: 'nowrap' },
  logo: {
    position: 'absolute',
    right: theme.pxToRem(-2),
    bottom: theme.pxToRem(-2),
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    width: '42%',
    height: '42%',
    border: `2px solid ${theme.palette.background.paper}`,
    borderRadius: '50%',
    backgroundColor: theme.palette.callToAction.main,
    color: theme.palette.callToAction.contrastText,
    fontSize: theme.pxToRem(size * 0.22),
    fontWeight: theme.typography.fontWeightBold,
  },
}));

/**
 * Gives one letter for each word, so "Ana Maria Lopez" becomes "AML"; doubled spaces and an empty
 * name add nothing. `Array.from` splits by code points, so that an emoji at the start of a word
 * isn't cut in half.
 */
const initialsOf = (name: string) =>
  name
    .split(' ')
    .map((part) => Array.from(part)[0] ?? '')
    .join('')
    .toUpperCase();

/** A person's initials; with the network's badge where it knows the person and the customer may see that. */
export function ZelleAvatar({ name = '', small = false, large = false, showZLogo = false, className }: ZelleAvatarProps) {
  // `large` wins if both sizes are asked for.
  const classes = useStyles({ size: large ? 72 : small ? 32 : 44 });
  // The selector stands before `&&` because a hook has to run on each render, whatever `showZLogo`
  // says. Until there is a profile no badge appears.
  const hasLogo = useSelector(getZelleProfile)?.zelleReadyContactsEnabled && showZLogo;
  // Hidden from screen readers, so the name has to stand as text beside the avatar.
  return (
    <span className={cx('zelle-avatar', className, classes.avatar)} aria-hidden="true">
      <span className={classes.initials}>{initialsOf(name)}</span>
      {hasLogo && <span className={cx('zelle-logo', classes.logo)}>Z</span>}
    </span>
  );
}
