import { defaultComponentTheme } from './defaultComponentTheme';
import { fillDefaults, resolveThemeValues, valueAt } from './records';
import type { AppTheme, ComponentStyles } from './types';

// Every component asks on every drawing, and themes never change once made.
const cache = new WeakMap<object, Map<string, ComponentStyles>>();

function resolve(name: string, theme: AppTheme, defaults: ComponentStyles | undefined): ComponentStyles {
  return fillDefaults(resolveThemeValues(theme.overrides?.[name] ?? {}, theme), resolveThemeValues(defaults ?? {}, theme));
}

/** The styles of a component variant or page element: the bank's own, and the built-in ones for the rest. */
export function getComponentStyles(name: string, theme: AppTheme, defaults?: ComponentStyles): ComponentStyles {
  if (defaults) return resolve(name, theme, defaults);
  let known = cache.get(theme);
  if (!known) cache.set(theme, (known = new Map()));
  let styles = known.get(name);
  if (!styles) known.set(name, (styles = resolve(name, theme, defaultComponentTheme[name])));
  return styles;
}

/** The styles for the `color` of the props: "button" and "callToAction" read "buttonCallToAction". */
export function getColorVariantStyles(
  component: string,
  theme: AppTheme,
  props?: { color?: string },
  fallback = 'default',
): ComponentStyles {
  const color = props?.color || fallback;
  return getComponentStyles(component + color.charAt(0).toUpperCase() + color.slice(1), theme);
}

/** A palette group ("primary") or one of its colours ("primary.main"). */
export const getPaletteColor = (theme: AppTheme, name = 'default'): any => valueAt(theme.palette, name);
