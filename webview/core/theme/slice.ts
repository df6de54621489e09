import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions/ActionType';
import { createTheme } from './createTheme';
import { globalStyles } from './globalStyles';
import { layOver } from './records';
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
  made.styles = { global: layOver(globalStyles(made), theme.styles?.global) };
  finished.set(theme, made);
  return made;
}

export const themeReducer = (state: ThemeState = {}, action: UnknownAction): ThemeState =>
  action.type === ActionType.SET_THEME ? finishTheme((action.theme ?? {}) as PlatformTheme) : state;
