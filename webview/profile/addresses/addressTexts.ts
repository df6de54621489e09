/*
 * Gathers the texts around a customer's addresses. They are looked up when a function is called,
 * not when the module loads; drawerHeader alone is a bare key. Texts a bank may leave out come
 * back empty, so a caller can test them before rendering.
 */
import type { ProfileDetails } from '@/api/profile';
import { l10nKeyExists, translate } from '@/core/l10n';

/**
 * Takes only the end of the key: text('mailing') gives a function that looks up
 * settings.profile.address.mailing on each call.
 */
const text = (key: string) => () => translate(`settings.profile.address.${key}`);

/** Empty where the bank has nothing to say. */
const optional = (key: string) => (l10nKeyExists(key) ? translate(key) : '');

/**
 * Keys are in lower case, so the type is lowered before it becomes part of one.
 */
const kindOf = ({ profileType }: Pick<ProfileDetails, 'profileType'>) => profileType.toLowerCase();

export const addressTexts = {
  header: (profile: Pick<ProfileDetails, 'profileType'>) => translate(`settings.profile.address.${kindOf(profile)}.header`),
  button: text('btn.edit'),
  // Both types choose the text: for a type of PRIMARY the key ends in primary.text.
  additionalText: (profile: Pick<ProfileDetails, 'profileType' | 'type'>) =>
    optional(`settings.profile.address.${kindOf(profile)}.${profile.type.toLowerCase()}.text`),
  foreignAddressText: () => optional('settings.profile.address.foreign'),
  physical: text('physical'),
  mailing: text('mailing'),
  sameAs: text('same-as'),
  drawerHeader: 'settings.profile.address.drawer.header',
  labels: () => ({
    line1: translate('settings.profile.address.line1'),
    line2: translate('settings.profile.address.line2'),
    line3: translate('settings.profile.address.line3'),
    line4: translate('settings.profile.address.line4'),
    city: translate('settings.profile.address.city'),
    state: translate('settings.profile.address.state'),
    postalCode: translate('settings.profile.address.postal-code'),
    countryCode: translate('settings.profile.address.country-code'),
  }),
  na: text('none'),
  validation: () => ({
    line1Required: translate('settings.profile.address.line1.required'),
    cityRequired: translate('settings.profile.address.city.required'),
    stateRequired: translate('settings.profile.address.state.required'),
    postalCodeRequired: translate('settings.profile.address.postal-code.required'),
    postalCodeRange: translate('settings.profile.address.postal-code.range'),
  }),
  successMessage: text('success'),
};
