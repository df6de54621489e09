/*
 * Loads the eligible accounts and the customer's profile side by side, hands both to the store's
 * actions, and shares only the failure flags and the reload functions through a context. Screens
 * read the values from the store and ask `useZelleResources` whether a load failed.
 */
import { createContext, use, type ReactNode } from 'react';
import { useAction } from '@/core/actions';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { paymentsApi, zelleApi } from '../services/zelleApi';
import { ZelleActions } from './zelleSlice';

/** How the loading of what the whole area needs stands. The values themselves are in the store. */
interface ZelleResources {
  isProfileUnavailable: boolean;
  areAccountsUnavailable: boolean;
  reloadProfile: () => Promise<unknown>;
  reloadAccounts: () => Promise<unknown>;
}

/**
 * Outside the provider nothing counts as failed, and a reload resolves at once without fetching.
 */
const nothing = async () => undefined;
const ResourcesContext = createContext<ZelleResources>({
  isProfileUnavailable: false,
  areAccountsUnavailable: false,
  reloadProfile: nothing,
  reloadAccounts: nothing,
});

export const useZelleResources = (): ZelleResources => use(ResourcesContext);

const sources = { role: 'SOURCE', transferMethod: 'P2P', type: 'ACCOUNT', status: 'ACTIVE' };

/** Loads the accounts that may pay and the customer's profile in the network, and leaves with the area. */
export function ZelleResourcesProvider({ children }: { children: ReactNode }) {
  const setEligibleAccounts = useAction(ZelleActions.setEligibleAccounts);
  const setZelleProfile = useAction(ZelleActions.setZelleProfile);

  const loadAccounts = async () => (await paymentsApi.getEligibleAccounts(sources)).data;
  const loadProfile = async () => (await zelleApi.getZelleUserProfile()).data;
  // The first item of each result is skipped, since readers take the value from the store.
  const [, accounts, reloadAccounts] = useMoneyAsync(loadAccounts, [], setEligibleAccounts);
  const [, profile, reloadProfile] = useAsync(loadProfile, [], setZelleProfile);

  // False only means that no error is there; it doesn't prove that the accounts have arrived. The
  // two loads fail independently of each other.
  const areAccountsUnavailable = accounts.error !== undefined;
  const isProfileUnavailable = profile.error !== undefined;
  return (
    <ResourcesContext value={{ areAccountsUnavailable, isProfileUnavailable, reloadAccounts, reloadProfile }}>
      {children}
    </ResourcesContext>
  );
}
