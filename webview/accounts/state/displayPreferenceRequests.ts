/*
 * Reads and saves the display preferences of the user's accounts. A save resolves to the
 * preferences in the answer, not to those passed in.
 */
import { AccountsApi, type DisplayPreferences } from '@/api/accounts';
import { createApiClient } from '@/core/rest';

const accountsApi = createApiClient(AccountsApi);

export const loadDisplayPreferences = async (): Promise<DisplayPreferences> =>
  (await accountsApi.getUserAccountDisplayPreferences()).data;

export const saveDisplayPreferences = async (preferences: DisplayPreferences): Promise<DisplayPreferences> =>
  (await accountsApi.updateUserAccountDisplayPreferences(preferences)).data;
