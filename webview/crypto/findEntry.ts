/*
 * Derives from a customer's eligibility where to go and which account path to use.
 */
import { CryptoEligibilityStatus, CryptoEnrollmentStatus, type CryptoEligibility } from '@/api/crypto';

/** Where the way into the area leads this customer. */
export function findEntry({ eligibilityStatus, enrollmentStatus }: CryptoEligibility): 'account' | 'join' | 'refusal' {
  // Checked first: whoever has joined reaches the account, even if no longer eligible.
  if (enrollmentStatus === CryptoEnrollmentStatus.Enrolled) return 'account';
  return eligibilityStatus === CryptoEligibilityStatus.Eligible ? 'join' : 'refusal';
}

/**
 * Without an account number the path is that of the account list.
 */
export const accountPath = ({ userAccountId }: CryptoEligibility): string =>
  userAccountId ? `/accounts/crypto/${userAccountId}` : '/accounts';
