/*
 * Keeps the profiles the user can act as, and which of them is active. Bootstrapping builds them
 * from the server's records; later actions rebuild, rename or select among them. The active
 * profile is stored both as an id and as an object, so reducers that replace the list go through
 * withActiveProfile to bring the two together again. The primary profile is held separately
 * because it may be missing from the offered list.
 */
import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions/ActionType';
import { ProfileType, type SettingsMap } from '@/core/settings';
import { SessionActionType, type ProfileNames } from './actions';
import { buildProfile } from './buildProfile';
import { offersAllProfiles } from './offeredProfile';
import type { Profile, ServerProfile, SessionData } from './types';

export interface UserState {
  loading: boolean;
  /** True while a representative of the bank acts as the user. */
  shadowAssist: boolean;
  /** The profiles offered to the user; the ids may have gaps. */
  profiles: Profile[];
  activeProfile?: Profile;
  /**
   * Stays set even when no offered profile has this id; activeProfile is undefined then.
   */
  activeProfileId?: number;
  activeProfileType?: ProfileType;
  /** The user's own consumer profile, offered or not. */
  primaryProfile?: Profile;
  validProfileTypes?: ProfileType[];
  startupKey?: string | number;
  /** The bank has been asked for another profile, here or in another window, and hasn't answered yet. */
  isSwitching?: boolean;
  /**
   * Grows by one with each selected profile, also when the same one is selected again.
   */
  switches?: number;
  error?: unknown;
}

const initialState: UserState = { loading: true, shadowAssist: false, profiles: [] };

/**
 * Looks up by id and not by position, since filtering leaves gaps in the ids.
 */
const findProfile = (profiles: Profile[], id: number | undefined) => profiles.find((profile) => profile.id === id);

function sortProfiles(
  records: ServerProfile[],
  validProfileTypes: ProfileType[] = [],
  isShadowAssist: boolean,
  settings: SettingsMap,
) {
  // All records are built before any is filtered out, so each id remains the position in the
  // server's list, which selectedProfileIndex refers to. With a consumer at 0 and businesses at 1
  // and 2, a list of businesses only keeps the ids 1 and 2.
  const all = records.map((record, index) => buildProfile(record, index, isShadowAssist, settings));
  return {
    profiles: offersAllProfiles(validProfileTypes) ? all : all.filter(({ profileType }) => profileType === ProfileType.Business),
    primaryProfile: all.find(({ profileType }) => profileType === ProfileType.Consumer),
  };
}

/**
 * Starts from nothing: no member of the former state survives, so a running switch and the count
 * of switches are dropped as well.
 */
function bootstrap(session: SessionData, settings: SettingsMap): UserState {
  const { selectedProfileIndex, activeProfileType, validProfileTypes, startupKey } = session;
  const shadowAssist = Boolean(session.shadowAssistUser);
  const sorted = sortProfiles(session.profiles, validProfileTypes, shadowAssist, settings);
  return {
    ...sorted,
    loading: false,
    shadowAssist,
    activeProfile: findProfile(sorted.profiles, selectedProfileIndex),
    activeProfileId: selectedProfileIndex,
    activeProfileType,
    validProfileTypes,
    startupKey,
  };
}

/** The state with the active profile taken anew from the offered ones. */
function withActiveProfile(state: UserState, id = state.activeProfileId): UserState {
  const activeProfile = findProfile(state.profiles, id);
  return { ...state, activeProfile, activeProfileId: id, activeProfileType: activeProfile?.profileType };
}

/**
 * The record's own id is passed on as its position, so the rebuilt profile takes the place of the
 * old one. An id that is not on offer leaves the list's entries as they are, but can still renew
 * the primary profile.
 */
function replaceProfile(state: UserState, record: ServerProfile & { id: number }, settings: SettingsMap): UserState {
  const rebuilt = buildProfile(record, record.id, state.shadowAssist, settings);
  return withActiveProfile({
    ...state,
    profiles: state.profiles.map((profile) => (profile.id === rebuilt.id ? rebuilt : profile)),
    primaryProfile: state.primaryProfile?.id === rebuilt.id ? rebuilt : state.primaryProfile,
  });
}

/**
 * Profiles are matched by the active profile's former login id, read before it is replaced, so
 * those that share it change together.
 */
function replaceLoginId(state: UserState, loginId: string): UserState {
  const { activeProfile, primaryProfile } = state;
  return {
    ...state,
    profiles: state.profiles.map((profile) =>
      profile.loginId === activeProfile?.loginId ? { ...profile, loginId } : profile,
    ),
    activeProfile: activeProfile && { ...activeProfile, loginId },
    primaryProfile: primaryProfile && { ...primaryProfile, loginId },
  };
}

/**
 * The change is a function of the current profile, so that it can build on existing values.
 * Without a primary profile the same state object is returned, and nothing counts as changed.
 */
function changePrimaryProfile(state: UserState, change: (profile: Profile) => Partial<Profile>): UserState {
  const { primaryProfile } = state;
  return primaryProfile ? { ...state, primaryProfile: { ...primaryProfile, ...change(primaryProfile) } } : state;
}

export function userReducer(state: UserState = initialState, action: UnknownAction): UserState {
  // Only the actions that build profiles need the settings.
  const settings = action.systemSettings as SettingsMap;
  switch (action.type) {
    case ActionType.SESSION_BOOTSTRAPPED:
      return bootstrap((action.response as { data: SessionData }).data, settings);
    case ActionType.SESSION_REJECTED:
      return { ...state, loading: false, error: action.error };
    // Sent once the bank has accepted the switch, or when a silent request reports one; selecting
    // ends the waiting in the same step.
    case ActionType.SELECTING_PROFILE:
      return withActiveProfile({ ...state, isSwitching: false, switches: (state.switches ?? 0) + 1 }, action.id as number);
    case ActionType.PROFILE_UPDATING_FROM_RESOURCE:
      return replaceProfile(state, action.profile as ServerProfile & { id: number }, settings);
    // Offers are filtered by the profile types known since the bootstrap, and the active id is
    // kept and looked up in the new list.
    case SessionActionType.SetProfiles: {
      const records = action.profiles as ServerProfile[];
      return withActiveProfile({
        ...state,
        ...sortProfiles(records, state.validProfileTypes, state.shadowAssist, settings),
      });
    }
    case SessionActionType.SwitchingProfile:
      return { ...state, isSwitching: action.isSwitching as boolean };
    case SessionActionType.UpdateLoginId:
      return replaceLoginId(state, action.loginId as string);
    case SessionActionType.UpdateNames: {
      const { firstName, middleName, lastName } = action.names as ProfileNames;
      return changePrimaryProfile(state, () => ({ firstName, middleName, lastName }));
    }
    // Merged into the existing attributes, so the others are kept.
    case SessionActionType.UpdateDisplayName:
      return changePrimaryProfile(state, ({ userAttributes }) => ({
        userAttributes: { ...userAttributes, displayName: action.displayName as string },
      }));
    default:
      return state;
  }
}
