import { OverdraftApi, OverdraftCoverageType, OverdraftOptInStatus, type OverdraftAnswer, type OverdraftPreference } from '@/api/overdraft';
import { createApiClient } from '@/core/rest';
import { isEnabled } from '@/core/settings';
import type { AccountId } from './accountRequests';

const api = createApiClient(OverdraftApi);

export type OverdraftValues = { code: string } & Partial<Record<OverdraftCoverageType, OverdraftOptInStatus>>;

export const OverdraftErrorCode = {
  EnrollCodeFetchError: 'ENROLL_CODE_FETCH_ERROR',
  EnrollCodeValidationError: 'ENROLL_CODE_VALIDATION_ERROR',
} as const;
export type OverdraftErrorCode = (typeof OverdraftErrorCode)[keyof typeof OverdraftErrorCode];

/** Whether the customer has to copy a code from the terms, which proves that the file opens. */
export const isOverdraftCodeRequired = () => isEnabled('overdraft.protection.pdf.verification.enabled');

export async function loadOverdraftPreferences(accountId: AccountId): Promise<OverdraftPreference[]> {
  const { data } = await api.getPreferences(accountId);
  // An answer couldn't be sent without its kind.
  return data.preferences?.filter(({ overdraftType }) => overdraftType) ?? [];
}

/** The question on cards comes first, also where the bank doesn't ask it. */
export const toOverdraftValues = (preferences: readonly OverdraftPreference[]): OverdraftValues => ({
  code: '',
  [OverdraftCoverageType.AtmDebitCardTransactions]: OverdraftOptInStatus.NoSelection,
  ...Object.fromEntries(preferences.map(({ overdraftType, status }) => [overdraftType, status])),
});

/** Rejects with an `OverdraftErrorCode` when the code didn't pass; nothing is saved then. */
export async function saveOverdraftPreferences(
  accountId: AccountId,
  { code, ...choices }: OverdraftValues,
): Promise<OverdraftAnswer> {
  if (isOverdraftCodeRequired()) {
    const { data: isRight } = await api.validateEnrollCode({ enrollCode: code }).catch(() => {
      throw OverdraftErrorCode.EnrollCodeFetchError;
    });
    if (!isRight) throw OverdraftErrorCode.EnrollCodeValidationError;
  }
  const preferences = Object.entries(choices).map(([overdraftType, status]) => ({ overdraftType, status }));
  return (await api.savePreferences(accountId, { userAccountId: accountId, preferences })).data;
}
