/*
 * Holds the server's answer about the session plus what is derived from it: clock values and
 * whether account synchronisations are done. A bootstrapped session is merged over the state as a
 * whole; later actions touch only single fields. Its profiles stay as the server sent them, while
 * the user slice builds its own from the same action.
 */
import dayjs from 'dayjs';
import type { Duration } from 'dayjs/plugin/duration';
import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions/ActionType';
import { SessionActionType } from './actions';
import { hasPendingSyncOps } from './syncOps';
import type { SessionData } from './types';

export interface SessionState extends Partial<SessionData> {
  /** The client's address as the server sees it. */
  ipAddress: string;
  loading: boolean;
  syncOpsComplete: boolean;
  authenticated?: boolean;
  /** Minutes between UTC and the zone the server writes its time in. */
  timezoneOffset?: number;
  /** The device's clock minus the server's. */
  timeDifferenceDuration?: Pick<Duration, 'asMilliseconds'>;
  error?: unknown;
}

const initialState: SessionState = { ipAddress: '', loading: true, syncOpsComplete: false };

const lasting = (milliseconds: number) => ({ asMilliseconds: () => milliseconds });

/**
 * "2024-05-01T10:00:00-0530" is parsed as "-05:30" and gives an offset of -(5 * 60 + 30) = -330
 * minutes; a trailing "Z" gives 0.
 */
function readServerTime(serverTime = '') {
  const [, sign, hours, minutes] = /([+-])(\d\d):?(\d\d)$/.exec(serverTime) ?? [];
  const isUtc = serverTime.endsWith('Z');
  // Not every engine reads an offset without a colon.
  const serverNow = Date.parse(sign ? serverTime.replace(/:?(\d\d)$/, ':$1') : serverTime);
  // A time without a zone would be read in the device's own, so it counts as unreadable: the
  // device's offset and no clock difference stand in.
  if (Number.isNaN(serverNow) || (!sign && !isUtc)) {
    return { timezoneOffset: dayjs().utcOffset(), timeDifferenceDuration: lasting(0) };
  }
  return {
    timezoneOffset: sign ? Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes)) : 0,
    timeDifferenceDuration: lasting(Date.now() - serverNow),
  };
}

export function sessionReducer(state: SessionState = initialState, action: UnknownAction): SessionState {
  switch (action.type) {
    case ActionType.SESSION_BOOTSTRAPPED: {
      const { data } = action.response as { data: SessionData };
      // The derived values come last, so that they win over members of the same name in the
      // answer.
      return {
        ...state,
        ...data,
        ...readServerTime(data.serverTime),
        loading: false,
        authenticated: true,
        syncOpsComplete: !hasPendingSyncOps(data.syncOps),
      };
    }
    case ActionType.SESSION_REJECTED:
      return { ...state, loading: false, syncOpsComplete: false, error: action.error };
    // The session workers send this after the reloaded profiles are stored, so whoever waits for
    // the flag finds the new permissions.
    case ActionType.PROFILES_FULFILLED:
      return { ...state, syncOpsComplete: true };
    case SessionActionType.UpdateLoginId: {
      // Windows know their customer by it.
      const before = state.profiles?.[0]?.loginId;
      const loginId = action.loginId as string;
      return {
        ...state,
        profiles: state.profiles?.map((profile) => (profile.loginId === before ? { ...profile, loginId } : profile)),
      };
    }
    case SessionActionType.SetIpAddress:
      return { ...state, ipAddress: (action.ipAddress as string | undefined) ?? '' };
    default:
      return state;
  }
}
