import { useDeferredValue, useEffect, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { appBootstrap } from '@/core/actions';
import { isMobileApp, requestNative } from '@/core/bridge';
import type { RootState } from '@/core/global';
import { getL10nResources, L10nBundle } from '@/core/l10n';
import { isSessionLikely, requestSpinner } from '@/core/rest';
import { getSession } from '@/core/session';
import { getBootstrap } from '@/core/store';
import type { PlatformTheme } from '@/core/theme';
import { AppLoading } from './AppLoading';
import { Application } from './Application';
import { applyMobileViewport } from './applyMobileViewport';
import { fetchOverviewAhead } from './loadFeatureModules';
import { StartFailure } from './StartFailure';

/** Whoever comes without a page in mind most likely has to sign in. */
const isSignInLikely = () =>
  !isMobileApp() && /^(#pre-auth\/login.*)?$/.test(window.location.hash) && !isSessionLikely();

const hasTexts = (state: RootState) => Boolean(getL10nResources(state)?.[L10nBundle.Default]);

/** The one element that the entry draws: it starts the application and shows how far it has come. */
export function AppRoot() {
  const dispatch = useDispatch();
  const { status } = useSelector(getBootstrap);
  const theme = useSelector((state: RootState) => state.theme as PlatformTheme);
  const canShowTexts = useSelector(hasTexts);
  const isSignedIn = useSelector((state: RootState) => Boolean(getSession(state)?.authenticated));
  const [isSigningIn] = useState(isSignInLikely);

  useEffect(() => {
    dispatch(appBootstrap());
  }, [dispatch]);

  // Its tables of texts are translated as the code arrives.
  useEffect(() => {
    if (canShowTexts && !isMobileApp() && isSessionLikely()) fetchOverviewAhead();
  }, [canShowTexts]);

  useEffect(() => applyMobileViewport(theme), [theme]);

  const isPending = status === 'PENDING';
  useEffect(() => {
    if (!isPending) return;
    requestSpinner.startSpinner();
    return requestSpinner.stopSpinner;
  }, [isPending]);

  // Drawn in small pieces: all at once it would hold up a slow phone.
  const isReady = useDeferredValue(status === 'COMPLETE');
  // People type their name while the rest of the start-up goes on; this comes before it, and so at once.
  // Whoever turns out to be signed in waits for the rest: the menus take what extensions add only once.
  const isSignInReady = isSigningIn && canShowTexts && !isSignedIn;
  useEffect(() => {
    if (isReady && isMobileApp()) void requestNative('webviewInitialized');
  }, [isReady]);

  const canShow = isReady || isSignInReady;
  // The picture that the host page has shown until now makes room.
  useLayoutEffect(() => {
    if (canShow || status === 'ERROR') document.getElementById('welcome')?.remove();
  }, [canShow, status]);

  if (status === 'ERROR') return <StartFailure />;
  return canShow ? <Application /> : <AppLoading />;
}
