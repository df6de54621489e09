/*
 * Builds a wide tile on AsyncButton, with an icon in a circle, the children and an arrow at the
 * far end. Its colours come from the callToAction group, except for the text, and its class is
 * laid over the button's own paint.
 */
import { ChevronRight } from 'lucide-react';
import { sideRoom } from '@/core/theme';
import { Icon, type IconGlyph } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';
import { AsyncButton, type AsyncButtonProps } from './AsyncButton';
import { paintContained } from './buttonPaint';

export interface TileButtonProps extends AsyncButtonProps {
  icon: IconGlyph;
}

/**
 * Sizes with min() follow the text size until a share of the screen's width is smaller, so large
 * text doesn't let the icons crowd out the name.
 */
const useStyles = makeStyles(({ palette, pxToRem }) => {
  const { contrastText, light, main } = palette.callToAction;
  // Has to be spread after paintContained, which sets a borderColor of its own. The disabled state
  // repeats it along with the light background.
  const plain = { borderColor: 'transparent', boxShadow: 'none' };
  return {
    tile: {
      ...paintContained(light, palette.default.contrastText),
      ...plain,
      'justifyContent': 'flex-start',
      'gap': sideRoom,
      'minHeight': pxToRem(80),
      'fontSize': pxToRem(18),
      'textAlign': 'left',
      // It doesn't turn white for the moment that its way takes.
      '&:disabled': { ...plain, background: light },
    },
    icon: {
      display: 'inline-flex',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 0,
      width: `min(${pxToRem(48)}, 15vw)`,
      aspectRatio: 1,
      borderRadius: '50%',
      backgroundColor: main,
      color: contrastText,
    },
    arrow: { marginLeft: 'auto', color: main },
  };
});

/** The first choice of a page: a tinted tile with an icon, a name and an arrow. */
export function TileButton({ icon, className, children, ...props }: TileButtonProps) {
  // Block is set after the spread props, so a caller can't make the tile narrow.
  const classes = useStyles();
  return (
    <AsyncButton {...props} block className={cx(classes.tile, className)}>
      <span className={classes.icon}>
        <Icon icon={icon} size="min(1.5rem, 7.5vw)" />
      </span>
      {children}
      <Icon icon={ChevronRight} size="min(1.25em, 6vw)" className={classes.arrow} />
    </AsyncButton>
  );
}
