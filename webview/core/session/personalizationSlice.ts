/*
 * Keeps the address of the current avatar in the store. The path is fixed and only its query
 * changes: with the avatar's id after a new picture, with the profile's id after a switch. The
 * selector falls back to the bare path when this part of the state is absent.
 */
import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions/ActionType';
import type { RootState } from '@/core/global';
import { SessionActionType } from './actions';

export interface PersonalizationState {
  profileAvatarUrl: string;
}

const avatarUrl = '/veltorest/v4/personalization/avatars/current';

export function personalizationReducer(
  state: PersonalizationState = { profileAvatarUrl: avatarUrl },
  action: UnknownAction,
): PersonalizationState {
  // A new address makes every image that shows the avatar load it again.
  switch (action.type) {
    case SessionActionType.UpdateProfileAvatar:
      return { ...state, profileAvatarUrl: `${avatarUrl}?u=${action.profileAvatarId as string | number}` };
    case ActionType.SELECTING_PROFILE:
      // Profile 2 gives "?profile=2", which also replaces an earlier "?u=".
      return { ...state, profileAvatarUrl: `${avatarUrl}?profile=${action.id as number}` };
    default:
      return state;
  }
}

export const getProfileAvatarUrl = (state: RootState): string =>
  (state.personalization as PersonalizationState | undefined)?.profileAvatarUrl ?? avatarUrl;
