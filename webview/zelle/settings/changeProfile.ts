import type { AxiosRequestConfig } from 'axios';
import type { ZelleProfile } from '@/api/zelle';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { writeFailureMessage } from '@/core/rest';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { keepProfile } from '../services/profileServices';
import { zelleApi } from '../services/zelleApi';
import { settingsTexts } from '../texts/settingsTexts';
import { say } from '../texts/zelleText';

type Change = (profile: ZelleProfile) => Partial<ZelleProfile>;

/** Changes the profile as it is now: a contact that was added on another device meanwhile stays. */
async function changeProfile(change: Change, options?: AxiosRequestConfig): Promise<ZelleProfile> {
  const { data: profile } = await zelleApi.getZelleUserProfile();
  return keepProfile(zelleApi.updateZelleUserProfile({ ...profile, ...change(profile) }, options));
}

export const tellFailedSave = (failure: unknown): void =>
  notifyError({ message: writeFailureMessage(failure, say(settingsTexts.place)), defaultText: say(settingsTexts.failed) });

/** Saves a change and tells how it went; true when it was saved. */
export function useProfileChange() {
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);
  const save = async (change: Change, done: string): Promise<boolean> => {
    try {
      const saved = await send((options) => changeProfile(change, options));
      if (saved) notifySuccess({ message: done });
      return Boolean(saved);
    } catch (failure) {
      tellFailedSave(failure);
      return false;
    }
  };
  return { save, codeModal };
}
