import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';
import { AccountsApi, type Account } from '@/api/accounts';
import { createApiClient } from '@/core/rest';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { notifyError } from '@/ui-kit/notifications';

const accountsApi = createApiClient(AccountsApi);

const readAccounts = async (): Promise<Account[]> =>
  (await accountsApi.getUserAccounts({ includePreferences: true })).data.accounts ?? [];

interface FinancialWellnessAccountsRecord {
  /** With what counts in `userAccountPreferencesApiDto`; empty until they are there, and after a failure. */
  accounts: Account[];
  isLoading: boolean;
  hasFailed: boolean;
  error?: unknown;
  /** Another value with every reload: screens that show what follows from the accounts load again with it. */
  shouldRefetchAccounts: boolean;
  triggerAccountsRefetch: () => void;
}

const FinancialWellnessAccountsContext = createContext<FinancialWellnessAccountsRecord | undefined>(undefined);

export function useFinancialWellnessAccounts(): FinancialWellnessAccountsRecord {
  const record = useContext(FinancialWellnessAccountsContext);
  if (!record) throw new Error('There is no FinancialWellnessAccountsProvider around this.');
  return record;
}

export function FinancialWellnessAccountsProvider({ children }: { children?: ReactNode }) {
  const [shouldRefetchAccounts, setShouldRefetch] = useState(false);
  const triggerAccountsRefetch = useCallback(() => setShouldRefetch((flag) => !flag), []);
  const [answer, { isLoading, error }] = useMoneyAsync(readAccounts, {
    watchers: [shouldRefetchAccounts],
    onError: (failure) => notifyError({ message: failure }),
  });
  const hasFailed = error !== undefined;
  const record = useMemo(
    // What was known before may no longer hold.
    () => ({ accounts: (!hasFailed && answer) || [], isLoading, hasFailed, error, shouldRefetchAccounts, triggerAccountsRefetch }),
    [answer, hasFailed, error, isLoading, shouldRefetchAccounts, triggerAccountsRefetch],
  );
  return <FinancialWellnessAccountsContext value={record}>{children}</FinancialWellnessAccountsContext>;
}
