import { createContext } from 'react';
import type { ProfileNames } from '@/core/session';

interface ProfileNameOperations {
  setName: (names: ProfileNames) => void;
  setDigitalBankingDisplayName: (displayName: string) => void;
  /** For who doesn't know whether a name was saved. */
  reloadProfile: () => void;
}

/** Makes a saved name known to the page and to the rest of the application. */
export const ProfileNameContext = createContext<ProfileNameOperations>({
  setName: () => {},
  setDigitalBankingDisplayName: () => {},
  reloadProfile: () => {},
});
