import type { RootState } from '@/core/global';
import { isBillPayAvailable, type Profile } from '@/core/session';
import { hasPermission } from '@/core/settings';

export const EnrollmentType = { BillPay: 'bill-pay', TransferNow: 'transfer-now' } as const;
export type EnrollmentType = (typeof EnrollmentType)[keyof typeof EnrollmentType];

/** Whoever pays bills already is not asked to join. */
export const canEnrollInBillPay = (state: RootState): boolean =>
  hasPermission('money-movement.enroll.read', state) && !isBillPayAvailable(state);

export const canEnrollInTransferNow = (profile: Profile | undefined, state?: RootState): boolean =>
  Boolean(profile?.taxIdExists && profile.dateOfBirth) && hasPermission('money-movement.transfer-now.enroll.read', state);

/** The bank's partner needs to know who joins, and how to reach them. */
export const isProfileIncomplete = (profile?: Profile): boolean =>
  !profile ||
  profile.firstName === undefined ||
  profile.lastName === undefined ||
  !profile.physicalAddress ||
  !profile.phoneNumbers?.length ||
  !profile.emailAddresses?.length;

export const getPrimaryContactValue = (contacts?: readonly { value?: string; primary?: boolean }[] | null): string =>
  (contacts?.find(({ primary }) => primary) ?? contacts?.[0])?.value ?? '';

/** How to reach the customer, as both enrolments send it. */
export const getContact = (profile?: Profile) => ({
  email: getPrimaryContactValue(profile?.emailAddresses),
  phoneNumber: getPrimaryContactValue(profile?.phoneNumbers),
});
