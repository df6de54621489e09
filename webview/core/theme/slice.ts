import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions/ActionType';
import { createTheme } from './createTheme';
import { globalStyles } from './globalStyles';
import { fillDefaults } from './records';
import type { AppTheme, PlatformTheme } from './types';

export const setTheme = (theme: PlatformTheme) => ({ type: ActionType.SET_THEME, theme });

/** Empty until the bank's theme has arrived. */
export type ThemeState = AppTheme | Record<string, never>;

const finished = new WeakMap<PlatformTheme, AppTheme>();

/** The theme as components read it, one and the same for one record: a second one would have all styles made anew. */
export function finishTheme(theme: PlatformTheme): AppTheme {
  const present = finished.get(theme);
  if (present) return present;
  const made = createTheme(theme);
  const ours = globalStyles(made);
  // The bank's rules win, and those that only the bank has stand behind ours.
  made.styles = { global: { ...ours, ...fillDefaults(theme.styles?.global, ours) } };
  finished.set(theme, made);
  return made;
}

export const themeReducer = (state: ThemeState = {}, action: UnknownAction): ThemeState =>
  action.type === ActionType.SET_THEME ? finishTheme((action.theme ?? {}) as PlatformTheme) : state;
