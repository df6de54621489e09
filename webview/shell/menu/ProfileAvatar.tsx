/*
 * Draws a round avatar that falls back to initials when pictures are switched off, when there is
 * no address or when the picture fails to load.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getActiveProfile, getProfileAvatarUrl } from '@/core/session';
import { isEnabled } from '@/core/settings';
import { cx, styleClass, useAppTheme, useComponentStyles } from '@/ui-kit/style';

/**
 * Takes the first and the last word: "one two three" gives "OT", "one" gives "O", and a missing
 * name gives an empty string.
 */
const initialsOf = (name = '') =>
  name
    .split(/\s+/)
    .filter((_word, index, words) => index === 0 || index === words.length - 1)
    .map((word) => word.charAt(0).toUpperCase())
    .join('');

/** The picture that the user chose, or the profile's initials. */
export function ProfileAvatar() {
  const { pxToRem } = useAppTheme();
  const { backgroundColor, textColor } = useComponentStyles('avatar', { color: 'primary' });
  const url = useSelector(getProfileAvatarUrl);
  const name = useSelector(getActiveProfile)?.name;
  // Holds the address that failed instead of a flag, so that a new picture gets a try of its own.
  // Without an address both values are undefined, thus equal, and the initials appear.
  const [failedUrl, setFailedUrl] = useState<string>();
  const circle = styleClass({
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 0,
    width: pxToRem(36),
    height: pxToRem(36),
    borderRadius: '50%',
    overflow: 'hidden',
    background: backgroundColor,
    color: textColor,
    fontSize: pxToRem(14),
    userSelect: 'none',
  });
  return (
    <span className={cx('profile-avatar', circle)} aria-hidden>
      {isEnabled('settings.profile.avatar.enabled') && url !== failedUrl ? (
        <img src={url} alt="" width="100%" height="100%" onError={() => setFailedUrl(url)} />
      ) : (
        initialsOf(name)
      )}
    </span>
  );
}
