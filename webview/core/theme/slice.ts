import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions/ActionType';
import { createTheme } from './createTheme';
import { globalStyles } from './globalStyles';
import { fillDefaults } from './records';
import type { AppTheme, PlatformTheme } from './types';

export const setTheme = (theme: PlatformTheme) => ({ type: ActionType.SET_THEME, theme });

export const ThemeActions = { setTheme };

/** Empty until the bank's theme has arrived. */
export type ThemeState = AppTheme | Record<string, never>;

export function themeReducer(state: ThemeState = {}, action: UnknownAction): ThemeState {
  if (action.type !== ActionType.SET_THEME) return state;
  const theme = (action.theme ?? {}) as PlatformTheme;
  const ours = globalStyles(theme);
  // The bank's rules win, and those that only the bank has stand behind ours.
  return createTheme({ ...theme, styles: { global: { ...ours, ...fillDefaults(theme.styles?.global, ours) } } });
}
