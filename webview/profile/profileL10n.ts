/*
 * Joins the texts of the profile in one object. Those for addresses, contacts and security are
 * defined beside their features and only hung in here; the rest are looked up under
 * `settings.profile.` when called. `profileTitle` and `drawerHeader` are bare keys, not functions,
 * so calling them like their neighbours would fail.
 */
import { translate } from '@/core/l10n';
import { addressTexts } from './addresses/addressTexts';
import { profileContactLabels } from './contacts/profileContactLabels';
import { contactTexts } from './contacts/contactTexts';
import { securityTexts } from './security/securityTexts';

const text = (key: string) => () => translate(`settings.profile.${key}`);

/**
 * In `contacts` the order of the spreads counts: where both sources define the same name,
 * `contactTexts` wins.
 */
export const profileL10n = {
  profileTitle: 'settings.profile.title',
  personalTitle: text('personal.title'),
  businessTitle: text('business.title'),
  securityTitle: text('security.title'),
  /** Where a change shows, for who is sent there to look. */
  place: text('place'),
  saveBtn: text('btn.save'),
  cancelBtn: text('btn.cancel'),
  profilePhotoUpdate: {
    subHeading: text('photo.sub-heading'),
    drawerHeader: 'settings.profile.photo.drawer.header',
    label: text('photo.label'),
    imgAltText: text('photo.alt'),
    // Needs the whole key, since `text` passes no parameters on.
    avatarLabel: (id: string | number) => translate('settings.profile.photo.avatar', { id }),
    errorMessage: text('photo.error'),
    successMessage: text('photo.success'),
  },
  nameUpdate: {
    button: text('name.btn.edit'),
    firstNameLabel: text('name.first'),
    middleNameLabel: text('name.middle'),
    lastNameLabel: text('name.last'),
    firstNameRequired: text('name.first.required'),
    lastNameRequired: text('name.last.required'),
    successMessage: text('name.success'),
  },
  digitalBankingDisplayName: {
    button: text('display-name.btn.edit'),
    label: text('display-name.label'),
    helperText: text('display-name.helper'),
    required: text('display-name.required'),
    successMessage: text('display-name.success'),
  },
  address: addressTexts,
  contacts: { ...profileContactLabels, ...contactTexts },
  contactPersons: {
    header: text('contact-persons.header'),
    additionalText: text('contact-persons.text'),
    // The position is shown as given; nothing is added here to an index that starts at zero.
    contactPersonLabel: (position: number) => translate('settings.profile.contact-persons.label', { position }),
    emptyContactPersons: text('contact-persons.none'),
  },
  security: securityTexts,
};
