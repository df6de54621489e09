import { createContext } from 'react';
import { createTheme } from './createTheme';
import type { AppTheme } from './types';

/** Outside a provider components show the built-in base theme. */
export const ThemeContext = createContext<AppTheme>(createTheme());
