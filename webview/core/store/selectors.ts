/*
 * Reads slices of the root state by name. The casts check nothing at run time, so each type must
 * match what the reducer under that name returns.
 */
import type { SystemSettings } from '@/core/actions';
import type { DeviceInfo } from '@/core/bridge';
import type { RootState } from '@/core/global';
import type { AddressState, BootstrapState } from './startupSlices';

export const getBootstrap = (state: RootState) => state.bootstrap as BootstrapState;
export const getSystemSettings = (state: RootState) => state.systemSettings as SystemSettings;
export const getDevice = (state: RootState) => state.device as DeviceInfo;
export const getStates = (state: RootState) => state.states as AddressState[];
