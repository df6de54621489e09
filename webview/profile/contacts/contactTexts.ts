/*
 * Supplies the texts for the contacts part of the profile, under the common key prefix
 * settings.profile.contacts. Most entries are functions, so the translation is looked up when a
 * caller asks for it and not when the module loads.
 */
import type { ProfileDetails } from '@/api/profile';
import { l10nKeyExists, translate } from '@/core/l10n';

/**
 * Returns a function: text('sms')() looks up settings.profile.contacts.sms at the moment of the
 * second call.
 */
const text = (key: string) => () => translate(`settings.profile.contacts.${key}`);

type Kind = ProfileDetails['profileType'];

export const contactTexts = {
  header: (profileType: Kind) => translate(`settings.profile.contacts.${profileType.toLowerCase()}.header`),
  // This text is optional. A profile type without such a key gives an empty string, and translate
  // is not called for it.
  additionalText: (profileType: Kind) => {
    const key = `settings.profile.contacts.${profileType.toLowerCase()}.text`;
    return l10nKeyExists(key) ? translate(key) : '';
  },
  button: text('btn.edit'),
  mfaEnrolled: text('mfa-enrolled'),
  outOfBand: text('out-of-band'),
  sms: text('sms'),
  phoneType: text('phone-type'),
  delete: text('btn.delete'),
  addEmailBtn: text('btn.add-email'),
  addPhoneBtn: text('btn.add-phone'),
  smsDisclaimer: text('sms.disclaimer'),
  smsDisableDisclaimer: text('sms.disable-disclaimer'),
  drawerHeader: 'settings.profile.contacts.drawer.header',
  successMessage: text('success'),
  validation: {
    incorrectEmail: text('email.incorrect'),
    emailRequired: text('email.required'),
    alternateRequired: text('email.alternate-required'),
    phoneRange: text('phone.range'),
    phoneRequired: text('phone.required'),
  },
};
