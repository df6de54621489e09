import { LucideProvider } from 'lucide-react';
import { useInsertionEffect, useMemo, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { createTheme } from './createTheme';
import { replacePageStyles } from './emotion';
import { globalStyles } from './globalStyles';
import { gridStyles } from './grid';
import { resetStyles } from './resetStyles';
import { ThemeContext } from './ThemeContext';
import type { PlatformTheme } from './types';

interface ThemeProviderProps {
  /** Takes the place of the store's theme. */
  theme?: PlatformTheme;
  /** Evens out the browsers' own styles; on unless switched off. */
  resetCSS?: boolean;
  children?: ReactNode;
}

const noStyles = {};

/** Hands the theme to every component and keeps the page-wide styles in step with it. */
export function ThemeProvider({ theme: given, resetCSS = true, children }: ThemeProviderProps) {
  const stored = useSelector((state: RootState) => state.theme as PlatformTheme | undefined);
  const source = given ?? stored;
  const theme = useMemo(() => createTheme(source), [source]);
  const pageStyles = useMemo(() => theme.styles?.global ?? globalStyles(theme), [theme]);

  useInsertionEffect(() => {
    replacePageStyles(resetCSS ? resetStyles : noStyles, gridStyles, pageStyles);
  }, [resetCSS, pageStyles]);

  return (
    <ThemeContext value={theme}>
      {/* Icons grow with the reader's text. */}
      <LucideProvider size="1.5rem">{children}</LucideProvider>
    </ThemeContext>
  );
}
