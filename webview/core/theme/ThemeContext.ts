/*
 * Carries the theme that `ThemeProvider` creates; outside a provider it reads undefined.
 */
import { createContext } from 'react';
import type { AppTheme } from './types';

export const ThemeContext = createContext<AppTheme | undefined>(undefined);
