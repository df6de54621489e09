/*
 * Reads the feature switches for editing contacts into one object of named flags, so that callers
 * need not know the setting keys.
 */
import { isEnabled } from '@/core/settings';
import { isOutOfBandEnabled } from '@/money-movement/public';

/**
 * A function, not a constant: each call reads the switches again, while a result that a caller
 * keeps stays as it was.
 */
export const contactSettings = () => ({
  showsCodeMark: isEnabled('security.OTPService.enabled'),
  isOOBEnabled: isOutOfBandEnabled(),
  canAddAlternateEmail: isEnabled('settings.profile.allow.alternateEmailAddress.change'),
  canAddAdditionalEmail: isEnabled('settings.profile.allow.additionalEmailAddress.change'),
  canChangePhones: isEnabled('settings.profile.allow.phoneNumber.change'),
  needsOnePhone: isEnabled('settings.profile.one.phoneNumber.required'),
  isSMSChangeEnabled: isEnabled('settings.profile.allow.phoneNumber.sms.change'),
  needsWorkPhone: isEnabled('consumerAuthentication.secondary.management.workPhoneRequired'),
});
