/*
 * Draws one avatar to choose from as a round button in a single colour. The parent owns the
 * selection: the button compares its id with the selected one and reports its own when clicked.
 */
import { formatApiUrl } from '@/core/rest';
import type { StockAvatar } from '@/core/session';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { sameId } from '@/ui-kit/forms/sameId';
import { cx, makeStyles } from '@/ui-kit/style';
import { profileL10n } from '../profileL10n';

/**
 * The address of the picture is a parameter, as each avatar needs a mask of its own. The picture
 * only cuts the shape; the colour is the background behind it, dark grey or, directly inside a
 * selected button, the primary colour. An img element couldn't be recoloured this way.
 */
const useStyles = makeStyles(({ pxToRem, palette, spacing }, picture: string) => ({
  button: {
    'padding': spacing(2),
    'border': 0,
    'borderRadius': '50%',
    'background': 'none',
    'boxShadow': 'none',
    'cursor': 'pointer',
    '&:not(.selected):hover': { background: palette.grey.light },
    '&.selected': { boxShadow: `0 0 0 1px ${palette.primary.main}` },
  },
  image: {
    'display': 'block',
    'width': pxToRem(60),
    'height': pxToRem(60),
    'background': palette.grey.dark,
    'mask': `url("${picture}") center / contain no-repeat`,
    '.selected > &': { background: palette.primary.main },
  },
}));

interface Props {
  avatarData: StockAvatar;
  selectedAvatarId: StockAvatar['id'];
  setSelectedAvatarId: (id: StockAvatar['id']) => void;
}

/** One of the pictures to choose from, as a silhouette. */
export function AvatarImageButton({ avatarData: { id, url = '' }, selectedAvatarId, setSelectedAvatarId }: Props) {
  // The address ends up between double quotes in the CSS. encodeURI turns a quote into %22 and a
  // blank into %20, so neither can end the url() early.
  const classes = useStyles(encodeURI(formatApiUrl(url, false)));
  const isSelected = sameId(id, selectedAvatarId);
  const { imgAltText, avatarLabel } = profileL10n.profilePhotoUpdate;
  return (
    <ButtonBase
      className={cx('avatar-button', isSelected && 'selected', classes.button)}
      aria-label={avatarLabel(id)}
      aria-pressed={isSelected}
      onClick={() => setSelectedAvatarId(id)}
    >
      <span role="img" aria-label={imgAltText()} className={cx(`avatar-img avatar-${id}`, classes.image)} />
    </ButtonBase>
  );
}
