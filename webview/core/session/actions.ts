import type { AxiosResponse } from 'axios';
import { ActionType } from '@/core/actions/ActionType';
import type { SettingsMap } from '@/core/settings';
import type { ServerProfile, SessionData } from './types';

export const SessionActionType = {
  FetchProfiles: 'FETCH_PROFILES',
  SetProfiles: 'profiles/set',
  ProfileUpdated: 'profile/updated',
  UpdateLoginId: 'UPDATE_LOGIN_ID',
  UpdateNames: 'profile/updateNames',
  UpdateDisplayName: 'profile/updateDisplayName',
  SetIpAddress: 'session/setIpAddress',
  UpdateProfileAvatar: 'UpdateProfileAvatar',
  SwitchingProfile: 'profile/switching',
} as const;

export interface ProfileNames {
  firstName?: string;
  middleName?: string;
  lastName?: string;
}

/** Reads who is signed in, and as what. */
export const readSession = () => ({ type: ActionType.GET_SESSION });

export const sessionBootstrapped = (
  response: AxiosResponse<SessionData>,
  systemSettings: SettingsMap,
  outOfBandEnabled: boolean,
) => ({ type: ActionType.SESSION_BOOTSTRAPPED, response, systemSettings, outOfBandEnabled });

export const sessionRejected = (error: unknown) => ({ type: ActionType.SESSION_REJECTED, error });

/** `silent` marks a switch that the native app asked for and therefore knows of. */
export const selectProfile = (id: number, silent = false) => ({ type: ActionType.SELECT_PROFILE, id, silent });

/** From the choice of a profile until the bank has answered: nobody can tell for whom it would act meanwhile. */
export const switchingProfile = (isSwitching: boolean) => ({ type: SessionActionType.SwitchingProfile, isSwitching });

export const selectingProfile = (id: number) => ({ type: ActionType.SELECTING_PROFILE, id });

export const profileUpdatingFromResource = (profile: ServerProfile & { id: number }, systemSettings: SettingsMap) => ({
  type: ActionType.PROFILE_UPDATING_FROM_RESOURCE,
  profile,
  systemSettings,
});

/** Reads the user's profiles again, after something about them was changed on the server. */
export const fetchProfiles = () => ({ type: SessionActionType.FetchProfiles });

export const setProfiles = (profiles: ServerProfile[], systemSettings: SettingsMap) => ({
  type: SessionActionType.SetProfiles,
  profiles,
  systemSettings,
});

/** `silent` marks a change that another window has made and told. */
export const updateLoginId = (loginId: string, silent = false) => ({
  type: SessionActionType.UpdateLoginId,
  loginId,
  silent,
});

export const updateNames = (names: ProfileNames) => ({ type: SessionActionType.UpdateNames, names });

export const updateDisplayName = (displayName: string) => ({ type: SessionActionType.UpdateDisplayName, displayName });

export const setIpAddress = (ipAddress: string | undefined) => ({ type: SessionActionType.SetIpAddress, ipAddress });

export const updateProfileAvatarId = (profileAvatarId: string | number) => ({
  type: SessionActionType.UpdateProfileAvatar,
  profileAvatarId,
});
