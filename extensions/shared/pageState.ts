import { getState } from '@/core/global';

interface ActiveProfile {
  loginId?: string;
  userAttributes?: Record<string, string | undefined>;
}

export const getActiveProfile = (): ActiveProfile | undefined =>
  (getState().user as { activeProfile?: ActiveProfile } | undefined)?.activeProfile;
