import { all, call, put, select, take, takeEvery } from 'redux-saga/effects';
import { ActionType, AppActionType, getSystemSetting } from '@/core/actions';
import { type DeviceInfo, isMobileApp, requestNative } from '@/core/bridge';
import { getState } from '@/core/global';
import { addL10nBundle, getPageLocale, initTranslations, L10nBundle, translate } from '@/core/l10n';
import { NoSessionData, setIpAddress } from '@/core/session';
import type { StartupData } from '@/core/store/startupSlices';
import { applyPageMeta } from '@/core/theme/pageMeta';
import { loadThemeFonts } from '@/core/theme/webFonts';
import { extensionRegistry } from '../extension-host';
import { setDateLocale } from './dateLocale';
import { takeFingerprint } from './describeBrowser';
import { exposePageApi } from './pageApi';
import { type StartupAnswers, takeStartupAnswers } from './startupAnswers';

/** The settings count in seconds, the toaster in milliseconds; 0 keeps a toast until it is closed. */
const toastTimeout = (kind: 'success' | 'failure') =>
  Number(getSystemSetting(getState(), `system.successFailureMessages.${kind}Timeout.secs`, 0)) * 1000;

async function configureToaster(): Promise<void> {
  const { configureNotifications } = await import('@/ui-kit/notifications');
  configureNotifications({
    defaultText: translate('alert.error.default'),
    closeButtonText: translate('alert.block.close.btn'),
    readMoreButtonText: translate('alert.block.read-more.btn'),
    defaultSuccessTimeout: toastTimeout('success'),
    defaultErrorTimeout: toastTimeout('failure'),
  });
}

const takeLocalization = async ({ resources }: StartupData) =>
  isMobileApp() ? requestNative('getLocalization') : resources;

/** Gives the page its texts and services: from here on the sign-in can be drawn. */
function* setUpPage({ startupData, theme }: StartupAnswers): Generator<any, void, any> {
  const resources = yield call(takeLocalization, startupData);
  yield put(setIpAddress(startupData.ipAddr ?? ''));
  yield call(initTranslations, resources);
  yield call(configureToaster);
  yield put(addL10nBundle(L10nBundle.Default, resources));
  applyPageMeta(theme);
  setDateLocale(getPageLocale());
  yield call(exposePageApi);
  void loadThemeFonts(theme);
}

/** All requests that belong to a customer come after this and carry the fingerprint. */
function* identifyNewBrowser(): Generator<any, void, any> {
  const { device }: { device: DeviceInfo } = yield select();
  if (isMobileApp() || device.fingerprint) return;
  const fingerprint: string = yield call(takeFingerprint);
  yield put({ type: ActionType.INIT_DEVICE, device: { ...device, fingerprint } });
}

/** Reads the session, so that a reload stays signed in. Being signed out is no failure. */
function* finalStartupStep(): Generator<any, void, any> {
  const [{ error }] = yield all([
    take([ActionType.SESSION_BOOTSTRAPPED, ActionType.SESSION_REJECTED]),
    put({ type: ActionType.GET_SESSION }),
  ]);
  if (error instanceof NoSessionData) throw error;
}

export function* bootstrapApp(): Generator<any, void, any> {
  try {
    const answers = yield* takeStartupAnswers();
    yield call(setUpPage, answers);
    yield call(identifyNewBrowser);
    // The session is on its way while the extensions arrive.
    const { extensions, fonts } = answers.assets;
    yield all([call(() => extensionRegistry.loadExtensions(extensions, fonts)), call(finalStartupStep)]);
    yield put({ type: ActionType.APP_INITIALIZED });
  } catch (error) {
    console.debug(error);
    yield put({ type: ActionType.APP_INITIALIZATION_ERROR, error });
  }
}

export function* watchAppBootstrap() {
  yield takeEvery(AppActionType.AppBootstrap, bootstrapApp);
}
