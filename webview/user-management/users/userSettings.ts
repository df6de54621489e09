/*
 * Reads the bank's switches for managing users and derives from them which security actions a
 * given user can be offered. The settings are functions, so a switch is looked up at each call and
 * not once when the module loads.
 */
import { isEnabled } from '@/core/settings';
import type { SubUserRecord } from './subUser';
import { SubUserAction } from './userRequests';

/** What the bank lets a company do about its users. */
export const userManagementSettings = {
  canChangeInformation: () => isEnabled('settings.usermanagement.information.change.enabled'),
  hasFullyEntitledUsers: () => isEnabled('settings.usermanagement.fully.entitled.enabled'),
  hasFullyEntitledAccounts: () => isEnabled('settings.usermanagement.account.fully.entitled.enabled'),
  isWorkPhoneRequired: () => isEnabled('consumerAuthentication.secondary.management.workPhoneRequired', true),
  isAddressRequired: () => isEnabled('consumerAuthentication.secondary.management.physicalAddressRequired', true),
  canLock: () => isEnabled('settings.usermanagement.lock.unlock.enabled'),
  // A user who is not enrolled has nothing to reset, so the switch is not even looked up then.
  canResetMfa: (isEnrolled: boolean) => isEnrolled && isEnabled('settings.usermanagement.mfa.reset.enabled'),
  canResetPassword: () => isEnabled('settings.usermanagement.password.reset.enabled'),
  canUpdateUsername: () => isEnabled('settings.usermanagement.username.update.enabled'),
  canCopyUsers: () => isEnabled('settings.usermanagement.copy.user.enabled'),
};

/**
 * The order here is the order of the result. With the four switches on, a locked user without MFA
 * gets Unlock, ResetPassword and UpdateUsername. Lock and Unlock share one switch and exclude each
 * other.
 */
export function getAllowedSecurityActions({ locked, mfaEnrolled = false }: Pick<SubUserRecord, 'locked' | 'mfaEnrolled'>): SubUserAction[] {
  const settings = userManagementSettings;
  return [
    ...(settings.canLock() ? [locked ? SubUserAction.Unlock : SubUserAction.Lock] : []),
    ...(settings.canResetMfa(mfaEnrolled) ? [SubUserAction.ResetMfa] : []),
    ...(settings.canResetPassword() ? [SubUserAction.ResetPassword] : []),
    ...(settings.canUpdateUsername() ? [SubUserAction.UpdateUsername] : []),
  ];
}
