import { useContext } from 'react';
import { getColorVariantStyles, getComponentStyles } from '@/core/theme/componentStyles';
import type { ThemeComponent, ThemeElement } from '@/core/theme/names';
import { createTheme } from '@/core/theme/createTheme';
import { ThemeContext } from '@/core/theme/ThemeContext';
import type { AppTheme, ComponentStyles } from '@/core/theme/types';

let builtIn: AppTheme | undefined;
const getBuiltIn = () => (builtIn ??= createTheme());

/** Outside a provider components show the built-in base theme. */
export const useAppTheme = (): AppTheme => useContext(ThemeContext) ?? getBuiltIn();

/** The styles of a page element, such as `alertBadge`. */
export const useComponentTheme = (name: ThemeComponent | ThemeElement): ComponentStyles =>
  getComponentStyles(name, useAppTheme());

/** The styles of a component in the colour of its props. */
export const useComponentStyles = (component: string, props?: { color?: string }, defaultColor = 'default'): ComponentStyles =>
  getColorVariantStyles(component, useAppTheme(), props, defaultColor);
