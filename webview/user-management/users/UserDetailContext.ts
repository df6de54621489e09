import { createContext, useContext } from 'react';
import type { SubUser } from './userRequests';

export interface UserDetails {
  user: SubUser;
  /** With a record that the bank just answered, that one is shown; without, it is read again. */
  refetchUser(user?: SubUser): Promise<unknown>;
  /** The page shows a change that waits for approval, in place of the user. */
  isPendingApprovalsView: boolean;
}

export const UserDetailContext = createContext<UserDetails | undefined>(undefined);

export const useUserDetails = (): UserDetails => useContext(UserDetailContext)!;
