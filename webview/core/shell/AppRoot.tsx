import { useDeferredValue, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { appBootstrap } from '@/core/actions';
import { isMobileApp, requestNative } from '@/core/bridge';
import type { RootState } from '@/core/global';
import { getBootstrap } from '@/core/store';
import type { PlatformTheme } from '@/core/theme';
import { AppLoading, isSignInLikely } from './AppLoading';
import { Application } from './Application';
import { applyMobileViewport } from './applyMobileViewport';
import { StartFailure } from './StartFailure';

/** The one element that the entry draws: it starts the application and shows how far it has come. */
export function AppRoot() {
  const dispatch = useDispatch();
  const { status } = useSelector(getBootstrap);
  const theme = useSelector((state: RootState) => state.theme as PlatformTheme);

  useEffect(() => {
    dispatch(appBootstrap());
    if (isSignInLikely()) import('@/login/LoginPage').catch(() => {});
  }, [dispatch]);

  useEffect(() => applyMobileViewport(theme), [theme]);

  // Drawn in small pieces: all at once it would hold up a slow phone.
  const isReady = useDeferredValue(status === 'COMPLETE');
  useEffect(() => {
    if (isReady && isMobileApp()) void requestNative('webviewInitialized');
  }, [isReady]);

  if (status === 'ERROR') return <StartFailure />;
  return isReady ? <Application /> : <AppLoading />;
}
