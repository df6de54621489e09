/*
 * Turns the kit's text props into one generated class and draws the chosen element with it. Size
 * and weight are looked up in the theme's typography and the colour in its palette, while
 * `splitBoxProps` separates box styles from what the element receives. The theme and the mobile
 * state are read on each render, so a change of either gives a new class.
 */
import type { ComponentProps, ElementType, ReactNode, Ref } from 'react';
import { valueAt } from '@/core/theme/records';
import type { AppTheme } from '@/core/theme/types';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx, splitBoxProps, styleClass, useAppTheme, type BoxProps } from '@/ui-kit/style';

const sizes: Record<string, 'h1' | 'h2' | 'h3' | 'body2' | 'subtext'> = {
  h1: 'h1',
  h2: 'h2',
  h3: 'h3',
  lg: 'body2',
  sm: 'subtext',
};

const weights: Record<string, 'fontWeightLight' | 'fontWeightBold'> = { light: 'fontWeightLight', bold: 'fontWeightBold' };

export interface TextProps extends BoxProps, Omit<ComponentProps<'span'>, keyof BoxProps | 'color' | 'ref'> {
  /** The element; `as` wins over it. */
  tag?: ElementType;
  as?: ElementType;
  /** A palette path such as "grey.dark", or a colour. */
  color?: string;
  weight?: 'light' | 'regular' | 'bold' | 'inherit' | (string & {});
  /** Body text unless it names another place in the type scale. */
  size?: 'h1' | 'h2' | 'h3' | 'lg' | 'sm' | 'inherit' | (string & {});
  children?: ReactNode;
  ref?: Ref<any>;
  /** For `as="label"`. */
  htmlFor?: string;
}

/**
 * "sm" leads to `subtext`, and a missing or unknown size to `body1`. Numbers from the theme are
 * pixels and become rem; strings pass unchanged.
 */
function fontSize({ typography, pxToRem }: AppTheme, size: string | undefined, isMobile: boolean): string {
  if (size === 'inherit') return size;
  const entry = typography[sizes[size ?? ''] ?? 'body1'];
  const value = isMobile ? entry.mobileFontSize : entry.fontSize;
  return typeof value === 'number' ? pxToRem(value) : value;
}

/** Every text of the kit is drawn by this one. */
export function Text({ tag = 'span', as, color = 'inherit', weight = 'regular', size, className, ...props }: TextProps) {
  const theme = useAppTheme();
  const isMobile = useIsMobile();
  const [boxStyles, others] = splitBoxProps(props, theme);
  const paletteColor = valueAt(theme.palette, color);
  const Element = as ?? tag;
  // The box styles come last so that they win: `mt` has to follow `margin: 0`, which would
  // otherwise reset it, and an explicit `fontSize` beats `size`. An unknown weight falls back to
  // regular.
  const styles = styleClass({
    margin: 0,
    fontSize: fontSize(theme, size, isMobile),
    fontWeight: weight === 'inherit' ? weight : theme.typography[weights[weight] ?? 'fontWeightRegular'],
    color: typeof paletteColor === 'string' ? paletteColor : color,
    ...boxStyles,
  });
  // `className` stands after the generated class, so that a generated class from the caller
  // overrides these styles when `cx` merges them.
  return <Element {...others} className={cx('text', styles, className)} />;
}
