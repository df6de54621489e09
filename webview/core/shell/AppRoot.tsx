import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { appBootstrap } from '@/core/actions';
import { isMobileApp, requestNative } from '@/core/bridge';
import type { RootState } from '@/core/global';
import { getBootstrap } from '@/core/store';
import type { PlatformTheme } from '@/core/theme';
import { AppLoading } from './AppLoading';
import { Application } from './Application';
import { applyMobileViewport } from './applyMobileViewport';
import { StartFailure } from './StartFailure';

/** Whoever comes without a page in mind most likely has to sign in: what that page shows need not wait for the bank. */
const isSignInLikely = () => !isMobileApp() && /^(#pre-auth\/login.*)?$/.test(window.location.hash);

function fetchPictures({ altLogo, login }: Partial<Record<string, string>>): void {
  for (const address of [altLogo, login]) if (address) new Image().src = address;
}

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

  const { images } = theme;
  useEffect(() => {
    if (images && isSignInLikely()) fetchPictures(images);
  }, [images]);

  useEffect(() => {
    if (status === 'COMPLETE' && isMobileApp()) void requestNative('webviewInitialized');
  }, [status]);

  if (status === 'ERROR') return <StartFailure />;
  return status === 'COMPLETE' ? <Application /> : <AppLoading />;
}
