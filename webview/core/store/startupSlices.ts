/*
 * Holds how far the page's start has come, the device, and three parts of the startup data. The
 * three data slices come from one factory and read the same answer, whether it arrives as a web
 * response or in a native app's action. Such an answer replaces a slice as a whole; nothing is
 * merged with what was there.
 */
import type { UnknownAction } from 'redux';
import { ActionType, type SystemSettings } from '@/core/actions';
import type { DeviceInfo } from '@/core/bridge';

export interface CalendarDate {
  date: string;
  /** "CLOSURE" and "BOTH" mark days on which the bank is closed. */
  type: string;
}

export interface AddressState {
  name: string;
  abbreviation: string;
}

export interface StartupData {
  settings?: SystemSettings;
  /** The base text bundle. */
  resources?: Record<string, string>;
  /** The client's address as the server sees it. */
  ipAddr?: string;
  calendarDates?: CalendarDate[];
  states?: AddressState[];
}

export type BootstrapState =
  | { status: 'PENDING' | 'COMPLETE'; error?: undefined }
  | { status: 'ERROR'; error: unknown };

export function bootstrapReducer(
  state: BootstrapState = { status: 'PENDING' },
  action: UnknownAction,
): BootstrapState {
  // A new outcome replaces the whole state, so a completed start carries no earlier error.
  if (action.type === ActionType.APP_INITIALIZED) return { status: 'COMPLETE' };
  if (action.type === ActionType.APP_INITIALIZATION_ERROR) return { status: 'ERROR', error: action.error };
  return state;
}

export function deviceReducer(state: DeviceInfo = {}, action: UnknownAction): DeviceInfo {
  // The action without a device empties the slice instead of keeping the former one.
  return action.type === ActionType.INIT_DEVICE ? ((action.device as DeviceInfo | undefined) ?? {}) : state;
}

function startupDataOf(action: UnknownAction): StartupData | undefined {
  switch (action.type) {
    case ActionType.STARTUP_DATA_FULFILLED:
    case ActionType.AUTHENTICATED_STARTUP_DATA_FULFILLED:
      // An empty object says that an answer came but held nothing, which resets the slices;
      // undefined says that the action is none of theirs.
      return (action.response as { data?: StartupData } | undefined)?.data ?? {};
    case ActionType.NATIVE_STARTUP_DATA:
      return (action.startupData as StartupData | undefined) ?? {};
    default:
      return undefined;
  }
}

/** A slice that holds one member of the startup data. */
function startupSlice<Name extends keyof StartupData>(name: Name, initial: NonNullable<StartupData[Name]>) {
  return (state: typeof initial = initial, action: UnknownAction): typeof initial => {
    const data = startupDataOf(action);
    // With `{ settings: { a: '1' } }` the settings become `{ a: '1' }` while the states go back to
    // `[]`. It is the same `initial` object each time, so a repeated reset does not look like a
    // change.
    return data ? (data[name] ?? initial) : state;
  };
}

export const systemSettingsReducer = startupSlice('settings', {});
export const calendarDatesReducer = startupSlice('calendarDates', []);
export const statesReducer = startupSlice('states', []);
