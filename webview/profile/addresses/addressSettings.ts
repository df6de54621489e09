/*
 * Reads the switches for addresses anew on each call; changing the mailing address also needs
 * mailing addresses to be allowed at all.
 */
import { getCompanyAttribute, isEnabled } from '@/core/settings';

export function addressSettings() {
  const hasMailing = isEnabled('settings.profile.allow.mailingAddress');
  return {
    canChangePhysical: isEnabled('settings.profile.allow.physicalAddress.change'),
    hasMailing,
    canChangeMailing: hasMailing && isEnabled('settings.profile.allow.mailingAddress.change'),
    addressLines: Number(getCompanyAttribute('settings.profile.address.lines.allowed', 2)),
  };
}
