import { getState } from '../host-contract';

interface ActiveProfile {
  loginId?: string;
  userAttributes?: Record<string, string | undefined>;
}

export const getActiveProfile = (): ActiveProfile | undefined =>
  (getState().user as { activeProfile?: ActiveProfile } | undefined)?.activeProfile;

export interface ShownAccount {
  id: number;
  sourceProductId?: string;
  removedFromAccounts?: boolean;
}

interface AccountsState {
  accounts?: ShownAccount[];
  /** The account in view, and what the bank tells about it. */
  details?: ShownAccount;
  attributes?: { name: string; value: string }[];
}

export const getAccountsState = (): AccountsState => (getState().accounts as AccountsState | undefined) ?? {};

/** The bank's product ids name a kind by how they begin. */
export const isOfKind = ({ sourceProductId = '' }: ShownAccount, prefixes: readonly string[]): boolean =>
  prefixes.some((prefix) => sourceProductId.startsWith(prefix));
