/*
 * Shows the customer's picture and, at the large size, makes it a button that opens a drawer to
 * choose another. Each large icon holds its own drawer and open state. The avatars on offer are
 * asked for at any size, but matter only for the large one, where they decide whether there is a
 * choice to lead to.
 */
import { Pencil } from 'lucide-react';
import { useState } from 'react';
import { getStockAvatars } from '@/core/session';
import { mediaQueries } from '@/core/theme';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';
import { translate } from '@/core/l10n';
import { profileL10n } from '../profileL10n';
import { ProfileImage, ProfileIconSize } from './ProfileImage';
import { ProfilePhotoDrawer } from './ProfilePhotoDrawer';

/**
 * The overlay is 2 pixels smaller than the large picture in ProfileImage: 38 to 40, and 46 to 48
 * from the lg breakpoint on, so change them together. The button is at least 44 each way, which
 * leaves the smaller picture a larger area to hit. The overlay stays invisible until hover or
 * keyboard focus.
 */
const useStyles = makeStyles(({ pxToRem, palette }) => {
  const square = (pixels: number) => ({ width: pxToRem(pixels), height: pxToRem(pixels) });
  return {
    button: {
      'position': 'relative',
      'display': 'inline-flex',
      'alignItems': 'center',
      'justifyContent': 'center',
      'minWidth': pxToRem(44),
      'minHeight': pxToRem(44),
      'padding': 0,
      'border': 0,
      'borderRadius': '50%',
      'background': 'none',
      'boxShadow': 'none',
      'cursor': 'pointer',
      '&:hover > .overlay, &:focus-visible > .overlay': { opacity: 0.5 },
    },
    overlay: {
      position: 'absolute',
      display: 'flex',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: '50%',
      background: palette.common.black,
      color: palette.common.white,
      opacity: 0,
      ...square(38),
      [mediaQueries.lg.min]: square(46),
    },
  };
});

interface ProfileIconProps {
  size: ProfileIconSize;
  /** Has no effect. */
  darken?: boolean;
}

/** The customer's picture; a large one leads to the choice of another. */
export function ProfileIcon({ size }: ProfileIconProps) {
  const classes = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const [stock] = useAsync(getStockAvatars);
  const image = <ProfileImage size={size} />;
  // While the avatars are missing or the list is empty, the picture stays plain. So does the
  // medium one in the profile page's tile, which has a click of its own; a button here would be
  // nested in it.
  if (size !== ProfileIconSize.Large || !stock?.defaultAvatars?.length) return image;
  return (
    <>
      <ButtonBase
        className={cx('profile-img-container', classes.button)}
        aria-label={translate(profileL10n.profilePhotoUpdate.drawerHeader)}
        onClick={() => setIsOpen(true)}
      >
        {image}
        <span className={cx('overlay', classes.overlay)}>
          <Icon icon={Pencil} />
        </span>
      </ButtonBase>
      <ProfilePhotoDrawer isOpen={isOpen} done={() => setIsOpen(false)} />
    </>
  );
}
