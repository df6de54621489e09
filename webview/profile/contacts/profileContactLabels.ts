/*
 * Turns the type and subtype of a contact into a translated name. The two tables hold translation
 * keys, not texts, so the language is settled at each call. Full labels are found by type and then
 * subtype, the shorter path for phone options by subtype alone.
 */
import { ContactType, EmailSubType, PhoneSubType } from '@/api/profile';
import { translate } from '@/core/l10n';

/**
 * The undefined in the value type makes the compiler insist on the optional chaining in label;
 * without that, an unknown contact type would throw at the second lookup.
 */
const labels: Record<string, Record<string, string> | undefined> = {
  [ContactType.Email]: {
    [EmailSubType.Primary]: 'settings.profile.email.primary',
    [EmailSubType.Alternate]: 'settings.profile.email.alternate',
    [EmailSubType.Additional]: 'settings.profile.email.additional',
  },
  [ContactType.Phone]: {
    [PhoneSubType.Home]: 'settings.profile.phone.home',
    [PhoneSubType.Work]: 'settings.profile.phone.work',
    [PhoneSubType.Mobile]: 'settings.profile.phone.mobile',
    [PhoneSubType.Additional]: 'settings.profile.phone.additional',
  },
};

const options: Record<string, string> = {
  [PhoneSubType.Home]: 'settings.profile.phone.option.home',
  [PhoneSubType.Work]: 'settings.profile.phone.option.work',
  [PhoneSubType.Mobile]: 'settings.profile.phone.option.mobile',
  [PhoneSubType.Additional]: 'settings.profile.phone.option.additional',
};

/**
 * A failed lookup arrives here as undefined and ends as an empty string, without a call to
 * translate.
 */
const textOf = (key: string | undefined) => (key ? translate(key) : '');

/** The names of the kinds of contact; empty for a kind that there isn't. */
export const profileContactLabels = {
  label: (contactType: string, subType: string): string => textOf(labels[contactType]?.[subType]),
  phoneOption: (subType: string): string => textOf(options[subType]),
};
