/*
 * Draws a 1px line in a palette colour, lying across the full width or standing upright.
 */
import type { ComponentPropsWithRef, ElementType } from 'react';
import { getPaletteColor } from '@/core/theme';
import { cx, splitBoxProps, styleClass, useAppTheme, type BoxProps } from '@/ui-kit/style';

export interface DividerProps extends BoxProps, Omit<ComponentPropsWithRef<'hr'>, keyof BoxProps | 'color'> {
  as?: ElementType;
  /** A palette colour name such as `primary`. */
  color?: string;
  orientation?: 'horizontal' | 'vertical';
}

export function Divider({
  as: Element = 'hr',
  color,
  orientation = 'horizontal',
  className,
  ...props
}: DividerProps) {
  const theme = useAppTheme();
  const [boxStyles, others] = splitBoxProps(props, theme);
  // The caller names a colour without its shade: `primary` is looked up as `primary.main`.
  const line = `1px solid ${getPaletteColor(theme, color ? `${color}.main` : 'grey.light')}`;
  // An upright line has no height of its own; stretching makes it as tall as the flex row it
  // stands in.
  const look = styleClass({
    border: 0,
    ...(orientation === 'vertical' ? { alignSelf: 'stretch', borderLeft: line } : { width: '100%', borderBottom: line }),
    ...boxStyles,
  });
  // An hr is a separator by nature, while another element has to be given the role for its
  // orientation to have a meaning.
  const role = Element === 'hr' ? undefined : 'separator';
  return <Element role={role} {...others} aria-orientation={orientation} className={cx(look, className)} />;
}
