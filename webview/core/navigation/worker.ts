import type { UnknownAction } from 'redux';
import { put, select, takeLatest } from 'redux-saga/effects';
import { ActionType } from '@/core/actions';
import { extensionRegistry } from '@/core/extensions';
import type { NavItem } from '@/core/featureModule';
import type { RootState } from '@/core/global';
import { SessionActionType } from '@/core/session/actions';
import { getActiveProfileType } from '@/core/session/selectors';
import { authorizeItems, normalizeItems } from './authorizeItems';
import { mergeExtensionItems } from './mergeItems';
import { getFeatureItems } from './selectors';
import { NavigationActionType, setAuthorizedNavigation } from './slice';

/** Some of the extensions' items are for one kind of profile only. */
const itemsForProfile = (state: RootState) =>
  mergeExtensionItems(getFeatureItems(state), extensionRegistry.extensionNavConfigs, getActiveProfileType(state));

function* authorizeNavigation(action: UnknownAction): Generator<any, void, any> {
  const state: RootState = yield select();
  const isFirst = action.type === NavigationActionType.SetNavigation;
  // The menus come after the sign-in; what extensions add below them has no place before.
  if (!isFirst && !getFeatureItems(state).length) return;
  const items = normalizeItems(isFirst ? (action.navItems as NavItem[]) : itemsForProfile(state));
  yield put(setAuthorizedNavigation(items, authorizeItems(items, state)));
}

/** Keeps the menus in step with what the active profile may do. */
export function* navigationWorker(): Generator<any, void, any> {
  yield takeLatest(
    [
      NavigationActionType.SetNavigation,
      ActionType.SELECTING_PROFILE,
      ActionType.PROFILE_UPDATED,
      ActionType.PROFILE_SELECTED,
      ActionType.SESSION_INITIALIZED,
      // Also when a right was gained on the way, such as by joining a service.
      SessionActionType.SetProfiles,
    ],
    authorizeNavigation,
  );
}
