import { CardStatus } from './enumerations';
import type { PermissionSource } from './types';

const hasAnyAccess = (profile: PermissionSource | undefined, area: string): boolean =>
  Boolean(profile?.servicePermissions?.[area]?.access?.length);

export const isBillPayProfile = (profile?: PermissionSource): boolean =>
  hasAnyAccess(profile, 'money-movement.payments');

/** Not enrolled in bill pay yet, but allowed to be. */
export const isBillPayCandidateProfile = (profile?: PermissionSource): boolean =>
  hasAnyAccess(profile, 'money-movement.payments.enroll');

export const isTransferNowProfile = (profile?: PermissionSource): boolean =>
  hasAnyAccess(profile, 'money-movement.transfer-now');

/** Whether the profile may see the money-map insights. */
export const isMxInsightsProfile = (profile?: PermissionSource): boolean =>
  // The attribute is a text of its own or the same text in JSON.
  profile?.userAttributes?.mxEnrollmentStatus?.replaceAll('"', '') === CardStatus.Active;
