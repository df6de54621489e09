import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { isMobileApp } from '@/core/bridge';
import type { RootState } from '@/core/global';
import { requestSpinner } from '@/core/rest';
import { getThemeAhead } from '@/core/startup/startupAnswers';
import { finishTheme, ThemeProvider, type PlatformTheme } from '@/core/theme';
import { WelcomeFrame } from '@/login/layout/WelcomeFrame';
import { styled } from '@/ui-kit/style';

const FullWindow = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: '100vw',
  height: '100vh',
  background: theme.palette.default.main,
}));

/** Whoever comes without a page in mind most likely has to sign in. */
export const isSignInLikely = () => !isMobileApp() && /^(#pre-auth\/login.*)?$/.test(window.location.hash);

/** The frame of the sign-in needs the bank's theme and nothing else, so it shows long before the store is ready. */
function useThemeAhead(): PlatformTheme | undefined {
  const [theme, setTheme] = useState<PlatformTheme>();
  useEffect(() => {
    // Without a theme the start-up fails, and says so.
    if (isSignInLikely()) getThemeAhead()?.then((record) => setTheme(finishTheme(record)), () => {});
  }, []);
  return theme;
}

/** The bank's background and the progress bar, until the application can show itself. */
export function AppLoading() {
  const hasTheme = useSelector((state: RootState) => Boolean((state.theme as PlatformTheme).palette));
  const themeAhead = useThemeAhead();

  useEffect(() => {
    requestSpinner.startSpinner();
    return requestSpinner.stopSpinner;
  }, []);

  if (themeAhead) {
    return (
      <ThemeProvider theme={themeAhead}>
        <div className="app-loading" inert>
          <WelcomeFrame />
        </div>
      </ThemeProvider>
    );
  }
  if (!hasTheme) return null;
  return (
    <ThemeProvider>
      <FullWindow className="app-loading" />
    </ThemeProvider>
  );
}
