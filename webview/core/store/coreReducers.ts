/*
 * Maps slice names to the core's reducers. The keys become the names in the root state, so the
 * selectors that read `state.bootstrap` or `state.systemSettings` depend on them. The store
 * registers this map first and later compares registered reducers with it by identity: the same
 * function runs as it is, and any other is wrapped by `shieldReducer`.
 */
import { drawerReducer } from '@/core/drawer';
import { l10nReducer } from '@/core/l10n';
import { navGuardReducer, navigationReducer } from '@/core/navigation';
import { personalizationReducer, postAuthReducer, sessionReducer, userReducer } from '@/core/session';
import { themeReducer } from '@/core/theme';
import type { ReducerMap } from './ReducerRegistry';
import { syncOpsReducer, systemNotificationReducer } from './sessionSlices';
import {
  bootstrapReducer,
  calendarDatesReducer,
  deviceReducer,
  statesReducer,
  systemSettingsReducer,
} from './startupSlices';

export const coreReducers: ReducerMap = {
  bootstrap: bootstrapReducer,
  calendarDates: calendarDatesReducer,
  device: deviceReducer,
  drawer: drawerReducer,
  l10n: l10nReducer,
  navigation: navigationReducer,
  navGuard: navGuardReducer,
  postAuth: postAuthReducer,
  session: sessionReducer,
  states: statesReducer,
  syncOps: syncOpsReducer,
  systemNotification: systemNotificationReducer,
  systemSettings: systemSettingsReducer,
  theme: themeReducer,
  user: userReducer,
  personalization: personalizationReducer,
};
