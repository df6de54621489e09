import { OverdraftCoverageType, OverdraftOptInStatus } from '@/api/overdraft';
import { httpClient } from '@/core/rest';
import { isEnabled } from '@/core/settings';
import type { AccountId } from './accountRequests';

/** What the bank asks about one kind of overdraft; the texts are its own. */
export interface OverdraftPreference {
  overdraftType: OverdraftCoverageType;
  status: OverdraftOptInStatus;
  title: string;
  optInL10n: string;
  optOutL10n: string;
}

export type OverdraftValues = { code: string } & Partial<Record<OverdraftCoverageType, OverdraftOptInStatus>>;

export const OverdraftErrorCode = {
  EnrollCodeFetchError: 'ENROLL_CODE_FETCH_ERROR',
  EnrollCodeValidationError: 'ENROLL_CODE_VALIDATION_ERROR',
} as const;
export type OverdraftErrorCode = (typeof OverdraftErrorCode)[keyof typeof OverdraftErrorCode];

interface OverdraftAnswer {
  success?: boolean;
  statusText?: string;
}

/** Whether the customer has to copy a code from the terms, which proves that the file opens. */
export const isOverdraftCodeRequired = () => isEnabled('overdraft.protection.pdf.verification.enabled');

export const overdraftTermsUrl = '/accounts/overdraftprotection/disclosure';

const preferencesUrl = (accountId: AccountId) => `/v3/accounts/${encodeURIComponent(accountId)}/overdraft-preferences`;

export async function loadOverdraftPreferences(accountId: AccountId): Promise<OverdraftPreference[]> {
  const { data } = await httpClient.get<{ preferences?: OverdraftPreference[] }>(preferencesUrl(accountId));
  // An answer couldn't be sent without its kind.
  return data.preferences?.filter(({ overdraftType }) => overdraftType) ?? [];
}

/** The question on cards comes first, also where the bank doesn't ask it. */
export const toOverdraftValues = (preferences: readonly OverdraftPreference[]): OverdraftValues => ({
  code: '',
  [OverdraftCoverageType.AtmDebitCardTransactions]: OverdraftOptInStatus.NoSelection,
  ...Object.fromEntries(preferences.map(({ overdraftType, status }) => [overdraftType, status])),
});

const validateOverdraftEnrollCode = async (enrollCode: string) =>
  (await httpClient.post<boolean>('/v3/accounts/overdraftprotection/enrollcode/validate', { enrollCode })).data;

/** Rejects with an `OverdraftErrorCode` when the code didn't pass; nothing is saved then. */
export async function saveOverdraftPreferences(
  accountId: AccountId,
  { code, ...choices }: OverdraftValues,
): Promise<OverdraftAnswer> {
  if (isOverdraftCodeRequired()) {
    const isRight = await validateOverdraftEnrollCode(code).catch(() => {
      throw OverdraftErrorCode.EnrollCodeFetchError;
    });
    if (!isRight) throw OverdraftErrorCode.EnrollCodeValidationError;
  }
  const preferences = Object.entries(choices).map(([overdraftType, status]) => ({ overdraftType, status }));
  return (await httpClient.post<OverdraftAnswer>(preferencesUrl(accountId), { userAccountId: accountId, preferences })).data;
}
