/*
 * Fills the window with the theme's main colour while the application can't be shown yet.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { ThemeProvider, type PlatformTheme } from '@/core/theme';
import { styled } from '@/ui-kit/style';

const FullWindow = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: '100vw',
  height: '100vh',
  background: theme.palette.default.main,
}));

/** The bank's background, until the application can show itself. */
export function AppLoading() {
  const hasTheme = useSelector((state: RootState) => Boolean((state.theme as PlatformTheme).palette));
  // FullWindow reads its colour from the palette, so nothing may be drawn before the store has
  // one.
  if (!hasTheme) return null;
  return (
    <ThemeProvider>
      <FullWindow className="app-loading" />
    </ThemeProvider>
  );
}
