import type { PlatformTheme } from './types';

/**
 * What shows until a bank's theme arrives, and wherever that theme is silent.
 * Every `main` and `dark` reads as text on white, on the page background and
 * under its own `contrastText`.
 */
export const baseTheme = {
  palette: {
    primary: { main: '#16395c', contrastText: '#ffffff', light: '#e6edf5', dark: '#0d2540' },
    secondary: { main: '#2b6b68', contrastText: '#ffffff', light: '#e2f0ee', dark: '#1c4b49' },
    callToAction: { main: '#0b63b0', contrastText: '#ffffff', light: '#e4effa', dark: '#084a85' },
    default: { main: '#f4f6f9', contrastText: '#1d2a38', light: '#ffffff', dark: '#dfe5ec' },
    error: { main: '#b3261e', contrastText: '#ffffff', light: '#fcecea', dark: '#8f1d17' },
    grey: { main: '#64707d', contrastText: '#ffffff', light: '#e1e6ec', dark: '#47525e' },
    common: { black: '#000000', white: '#ffffff' },
    background: { paper: '#ffffff' },
  },
  typography: {
    fontFamily: '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, "Helvetica Neue", Arial, sans-serif',
    fontWeightLight: 400,
    fontWeightRegular: 400,
    fontWeightBold: 600,
    h1: { fontSize: 28, mobileFontSize: 24 },
    h2: { fontSize: 22, mobileFontSize: 20 },
    h3: { fontSize: 18, mobileFontSize: 18 },
    body1: { fontSize: 16, mobileFontSize: 16 },
    body2: { fontSize: 18, mobileFontSize: 18 },
    subtext: { fontSize: 14, mobileFontSize: 14 },
    button: { fontSize: 16 },
    input: { fontSize: 16, borderRadius: 8 },
  },
  overrides: {},
  config: {},
  images: {},
  shadows: {
    sm: '0 1px 2px rgba(16, 34, 54, 0.08), 0 1px 3px rgba(16, 34, 54, 0.1)',
    md: '0 2px 4px rgba(16, 34, 54, 0.08), 0 6px 16px rgba(16, 34, 54, 0.12)',
    lg: '0 8px 16px rgba(16, 34, 54, 0.1), 0 16px 40px rgba(16, 34, 54, 0.18)',
  },
} satisfies PlatformTheme;
