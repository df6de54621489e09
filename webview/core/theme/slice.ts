import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions/ActionType';
import { createTheme } from './createTheme';
import { globalStyles } from './globalStyles';
import { fillDefaults } from './records';
import type { AppTheme, PlatformTheme } from './types';

export const setTheme = (theme: PlatformTheme) => ({ type: ActionType.SET_THEME, theme });

/** Empty until the bank's theme has arrived. */
export type ThemeState = AppTheme | Record<string, never>;

export function themeReducer(state: ThemeState = {}, action: UnknownAction): ThemeState {
  if (action.type !== ActionType.SET_THEME) return state;
  const theme = (action.theme ?? {}) as PlatformTheme;
  // The bank's own page-wide styles win over the application's.
  return createTheme({ ...theme, styles: { global: fillDefaults(theme.styles?.global, globalStyles(theme)) } });
}
