import type { SystemSettings } from '@/core/actions';
import type { DeviceInfo } from '@/core/bridge';
import type { RootState } from '@/core/global';
import { hasPendingSyncOps } from '@/core/session';
import type { SyncOpsState } from './sessionSlices';
import type { AddressState, BootstrapState, CalendarDate } from './startupSlices';

export const getBootstrap = (state: RootState) => state.bootstrap as BootstrapState;
export const getSystemSettings = (state: RootState) => state.systemSettings as SystemSettings;
export const getDevice = (state: RootState) => state.device as DeviceInfo;
export const getCalendarDates = (state: RootState) => state.calendarDates as CalendarDate[];
export const getStates = (state: RootState) => state.states as AddressState[];
export const getSyncOpsCount = (state: RootState) => (state.syncOps as SyncOpsState).count;
export const isAnySyncOpPending = (state: RootState) => hasPendingSyncOps((state.syncOps as SyncOpsState).operations);
