/*
 * Centres its content in the page with the same room at both sides.
 */
import type { ComponentPropsWithRef } from 'react';
import { sideRoom } from '@/core/theme';
import { cx, splitBoxProps, styleClass, useAppTheme, type BoxProps } from '@/ui-kit/style';

export interface ContainerProps extends BoxProps, Omit<ComponentPropsWithRef<'div'>, keyof BoxProps> {
  /** `responsive` has a widest size per breakpoint; `full` takes the whole width. */
  variant?: 'responsive' | 'full';
}

export function Container({ variant = 'responsive', className, ...props }: ContainerProps) {
  const theme = useAppTheme();
  const [boxStyles, others] = splitBoxProps(props, theme);
  // Order matters: the theme's variant may replace the margins and paddings above it, and box
  // props may replace both. A theme without styles for the variant leaves the base as it is.
  const look = styleClass({
    marginLeft: 'auto',
    marginRight: 'auto',
    paddingLeft: sideRoom,
    paddingRight: sideRoom,
    ...theme.components.Container?.variants?.[variant],
    ...boxStyles,
  });
  return <div {...others} className={cx(look, className)} />;
}
