import type { UnknownAction } from 'redux';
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
  if (action.type !== SessionActionType.UpdateProfileAvatar) return state;
  // A new address makes every image that shows the avatar load it again.
  return { ...state, profileAvatarUrl: `${avatarUrl}?u=${action.profileAvatarId as string | number}` };
}

export const getProfileAvatarUrl = (state: RootState): string =>
  (state.personalization as PersonalizationState | undefined)?.profileAvatarUrl ?? avatarUrl;
