/*
 * Shows the picture of a card, faded while it is locked or disabled, with a padlock on top only
 * for the lock.
 */
import { Lock } from 'lucide-react';
import { boxCorner, mediaQueries } from '@/core/theme';
import { cx, makeStyles } from '@/ui-kit/style';

interface CardArtProps {
  accountId?: string;
  imageUrl: string;
  isCardLocked: boolean;
  /**
   * Fades the picture but brings no padlock; that depends on isCardLocked alone.
   */
  isCardDisabled: boolean;
}

/**
 * The frame is as wide as the picture and is what the absolute badge refers to; inset 0, a
 * fit-content size and auto margins then centre the badge on it. The padlock is drawn at 1em, so
 * the badge's fontSize sets its size: pxToRem(32), or pxToRem(20) on small screens.
 */
const useStyles = makeStyles(({ palette, pxToRem }) => ({
  frame: { position: 'relative', flex: '0 0 auto', alignSelf: 'start', width: 'fit-content', maxWidth: '100%' },
  image: {
    display: 'block',
    maxWidth: '100%',
    maxHeight: pxToRem(126),
    borderRadius: boxCorner,
    transition: 'opacity 0.3s',
    [mediaQueries.md.max]: { maxHeight: pxToRem(84) },
    '&.faded': { opacity: 0.4 },
  },
  badge: {
    position: 'absolute',
    inset: 0,
    display: 'flex',
    width: 'fit-content',
    height: 'fit-content',
    margin: 'auto',
    padding: pxToRem(12),
    border: `1px solid ${palette.grey.main}`,
    borderRadius: '50%',
    backgroundColor: palette.common.white,
    color: palette.common.black,
    fontSize: pxToRem(32),
    [mediaQueries.md.max]: { padding: pxToRem(8), fontSize: pxToRem(20) },
  },
}));

/** The card as it looks in the wallet; a locked one carries a padlock. */
export function CardArt({ accountId = '', imageUrl, isCardLocked, isCardDisabled }: CardArtProps) {
  const classes = useStyles();
  return (
    <div className={cx('card-art', classes.frame)}>
      <img
        src={imageUrl}
        alt={`card-art-${accountId}`}
        role="presentation"
        className={cx(classes.image, (isCardLocked || isCardDisabled) && 'faded')}
      />
      {isCardLocked && (
        <span className={classes.badge}>
          <Lock size="1em" aria-hidden />
        </span>
      )}
    </div>
  );
}
