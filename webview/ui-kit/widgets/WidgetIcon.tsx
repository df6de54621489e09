import type { ReactNode } from 'react';
import { Icon } from '@/ui-kit/icons/Icon';
import type { IconGlyph } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';

export interface WidgetIconProps {
  icon?: IconGlyph;
  /** Pixels. */
  iconWidth?: number;
  className?: string;
  /** An element in place of `icon`. */
  children?: ReactNode;
}

const useStyles = makeStyles(({ palette, pxToRem }) => ({
  box: {
    display: 'inline-flex',
    flexShrink: 0,
    fontSize: pxToRem(28),
    color: palette.callToAction.main,
    '.on-color &': { color: 'inherit' },
    // Whatever size a drawing brings along, all tiles show it alike, and it grows with their text.
    '&.drawn > :is(svg, img)': { width: '1em', height: '1em' },
  },
}));

export function WidgetIcon({ icon, iconWidth = 28, className, children }: WidgetIconProps) {
  const classes = useStyles();
  return (
    <span className={cx('widget-icon', !icon && 'drawn', className, classes.box)}>
      {icon ? <Icon icon={icon} size={iconWidth} /> : children}
    </span>
  );
}
