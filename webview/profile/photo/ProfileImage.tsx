/*
 * Draws the avatar from the store as a round picture, or a figure when there is no address or its
 * picture failed to load.
 */
import { UserRound } from 'lucide-react';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { formatApiUrl } from '@/core/rest';
import { getProfileAvatarUrl } from '@/core/session';
import { mediaQueries } from '@/core/theme';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';
import { profileL10n } from '../profileL10n';

export const ProfileIconSize = { Large: 'large', Small: 'small', Medium: 'medium' } as const;
export type ProfileIconSize = (typeof ProfileIconSize)[keyof typeof ProfileIconSize];

/**
 * The doubled && makes these sizes outweigh the 25 of the image class, whatever the order of the
 * rules. Medium sets no size of its own and keeps 25.
 */
const useStyles = makeStyles(({ pxToRem, palette }) => {
  const square = (pixels: number) => ({ width: pxToRem(pixels), height: pxToRem(pixels) });
  return {
    image: { display: 'block', borderRadius: '50%', ...square(25) },
    large: { '&&': { ...square(40), [mediaQueries.lg.min]: square(48) } },
    small: { '&&': square(22) },
    medium: { boxShadow: `0 0 0 1px ${palette.callToAction.main}` },
  };
});

/** The customer's picture, or a plain figure while there is none. */
export function ProfileImage({ size }: { size: ProfileIconSize }) {
  const classes = useStyles();
  const url = useSelector(getProfileAvatarUrl);
  // Holds the address that failed, not a flag, so a new avatar gets its own attempt. It starts
  // undefined, which makes a missing address match too and show the figure.
  const [failedUrl, setFailedUrl] = useState<string>();
  if (url === failedUrl) return <Icon icon={UserRound} size={size === ProfileIconSize.Large ? '3x' : 'lg'} />;
  return (
    <img
      className={cx(classes.image, classes[size])}
      src={formatApiUrl(url, false)}
      alt={profileL10n.profilePhotoUpdate.imgAltText()}
      onError={() => setFailedUrl(url)}
    />
  );
}
