import type { UnknownAction } from 'redux';
import { put, select, takeLatest } from 'redux-saga/effects';
import { ActionType } from '@/core/actions';
import type { NavItem } from '@/core/featureModule';
import type { RootState } from '@/core/global';
import { authorizeItems, normalizeItems } from './authorizeItems';
import { getNavItems } from './selectors';
import { NavigationActionType, setAuthorizedNavigation } from './slice';

function* authorizeNavigation(action: UnknownAction): Generator<any, void, any> {
  const state: RootState = yield select();
  const items =
    action.type === NavigationActionType.SetNavigation
      ? normalizeItems(action.navItems as NavItem[])
      : getNavItems(state);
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
    ],
    authorizeNavigation,
  );
}
