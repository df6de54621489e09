/*
 * Holds the rules behind the contact form: how contacts are split and ordered, what may still be
 * added, what a change of kind brings with it and what is sent. The section and the form both
 * start from toLists, and a save ends in keepOthersContacts. Edits in between produce new
 * ContactLists, which are returned to the caller or passed to the given setValues.
 */
import {
  ContactType,
  EmailSubType,
  PhoneSubType,
  type ContactLists,
  type DestinationType,
  type ProfileContact,
} from '@/api/profile';
import { removeAtIndex } from '@/core/l10n';
import { readPhoneNumber } from '@/ui-kit/format';
import { keepOthersChanges } from '@/ui-kit/forms/keepOthersChanges';
import { profileContactLabels } from './profileContactLabels';

const emailOrder: string[] = [EmailSubType.Primary, EmailSubType.Alternate, EmailSubType.Additional];
/**
 * Also the order in which kinds are offered and chosen: with mobile full and home free, a new
 * phone starts as home.
 */
const phoneOrder: string[] = [PhoneSubType.Mobile, PhoneSubType.Home, PhoneSubType.Work, PhoneSubType.Additional];

/**
 * Sorts a copy and is stable, so two additional contacts keep their order. A kind missing from the
 * order has index -1 and comes first.
 */
const sortBy = (order: string[], contacts: ProfileContact[]) =>
  contacts.toSorted((a, b) => order.indexOf(a.subType) - order.indexOf(b.subType));

const ofSubType = (contacts: ProfileContact[], wanted: string) => contacts.filter(({ subType }) => subType === wanted);

type SetValues = (values: ContactLists) => unknown;

/**
 * The other phones stay the same objects, and an index outside the list changes none.
 */
const replacePhone = (values: ContactLists, index: number, changes: Partial<ProfileContact>): ContactLists => ({
  ...values,
  phoneNumbers: values.phoneNumbers.map((phone, position) => (position === index ? { ...phone, ...changes } : phone)),
});

/**
 * Has no id on purpose of the checks elsewhere: a missing id is what marks an entry as not yet
 * saved.
 */
export const newContact = (type: ContactType, subType: string): ProfileContact => ({
  type,
  subType,
  value: '',
  primary: false,
  outOfBand: false,
  defaultDest: false,
});

/**
 * Phones are compared by what readPhoneNumber makes of them, not by the text as typed; e-mail
 * addresses have to match exactly, capitals included.
 */
const comparable = ({ type, value }: ProfileContact) => (type === ContactType.Phone ? readPhoneNumber(value) : value);

const isSameContact = (one: ProfileContact, other: ProfileContact) =>
  one.subType === other.subType && comparable(one) === comparable(other);

/** After a lost answer, what was added here may have arrived already. */
const withoutTwins = (contacts: ProfileContact[]) => {
  const known = contacts.filter(({ id }) => id !== undefined);
  // Whatever has an id stays, even beside its like. An entry without one is dropped if a saved
  // contact has the same kind and value; two unsaved ones that are alike both stay.
  return contacts.filter((contact) => known.includes(contact) || !known.some((other) => isSameContact(other, contact)));
};

/** What follows from what in the form of a customer's contacts. */
export const contactFormHelper = {
  // A contact that is neither an e-mail address nor a phone ends up in neither list.
  toLists: (contacts: ProfileContact[] = []): ContactLists => ({
    emailAddresses: sortBy(emailOrder, contacts.filter(({ type }) => type === ContactType.Email)),
    phoneNumbers: sortBy(phoneOrder, contacts.filter(({ type }) => type === ContactType.Phone)),
  }),

  /** What is sent: the changes made in the form, over the contacts as they are now. */
  keepOthersContacts(shown: ContactLists, edited: ContactLists, latest: ContactLists): ContactLists {
    // Merging comes first, because only the merged lists hold the contacts as they are now next to
    // those added here.
    const { emailAddresses, phoneNumbers } = keepOthersChanges(shown, edited, latest);
    return { emailAddresses: withoutTwins(emailAddresses), phoneNumbers: withoutTwins(phoneNumbers) };
  },

  /** The kinds still free, and an entry's own. Only a profile's first user has additional numbers. */
  getAvailablePhoneTypes(phones: ProfileContact[], phoneTypes: DestinationType[], isPrimary: boolean, ownSubType?: string) {
    // Counts the numbers in the form, saved or not. A kind absent from phoneTypes is never free,
    // and one without a maxCount has no limit; with a maxCount of 2, one work number leaves room
    // for a second.
    const isFree = (subType: string) => {
      const type = phoneTypes.find(({ internalName }) => internalName === subType);
      return Boolean(type) && ofSubType(phones, subType).length < (type!.maxCount ?? Infinity);
    };
    // The entry's own kind skips the other tests, since the entry itself may be what uses up the
    // limit.
    return phoneOrder
      .filter((subType) => subType === ownSubType || ((isPrimary || subType !== PhoneSubType.Additional) && isFree(subType)))
      .map((value) => ({ value, label: profileContactLabels.phoneOption(value) }));
  },

  isMobile: (subType?: string) => subType === PhoneSubType.Mobile,
  hasMobileSubType: (phones: ProfileContact[]) => ofSubType(phones, PhoneSubType.Mobile).length > 0,
  // Matches by id among the phones still listed, so neither a deleted number nor a new one counts.
  // A saved mobile that had text messages and is now without them does.
  smsHasBeenDisabled: (before: ProfileContact[], now: ProfileContact[]) =>
    now.some(({ id, sms }) => !sms && id !== undefined && before.some((phone) => phone.id === id && phone.sms)),

  /** No other kind of phone gets text messages or confirmations. */
  changeFromMobile: (values: ContactLists, index: number, subType: string) =>
    replacePhone(values, index, { subType, sms: false, outOfBand: false }),
  // With a choice, sms keeps its value and the customer uses the switch; without one there is no
  // switch, so it is turned on here.
  changeToMobile: (values: ContactLists, index: number, subType: string, hasNoSmsChoice: boolean) =>
    replacePhone(values, index, { subType, ...(hasNoSmsChoice && { sms: true }) }),

  addAdditionalPhoneToForm(
    values: ContactLists,
    setValues: SetValues,
    entry: ProfileContact,
    phoneTypes: DestinationType[],
    isPrimary: boolean,
    canChangeSms: boolean,
  ) {
    const { phoneNumbers } = values;
    const [free] = contactFormHelper.getAvailablePhoneTypes(phoneNumbers, phoneTypes, isPrimary);
    // The entry's own kind is used only if no kind is free.
    const subType = free?.value ?? entry.subType;
    // Follows the rule of changeToMobile: text messages are turned on for a mobile number when the
    // customer cannot choose. Otherwise sms is left out, not set to false.
    const sms = !canChangeSms && contactFormHelper.isMobile(subType);
    setValues({ ...values, phoneNumbers: [...phoneNumbers, { ...entry, subType, ...(sms && { sms }) }] });
  },

  // Only alternate addresses are looked at: a form with just a primary one gets Alternate next,
  // and a single alternate is enough to move on to Additional.
  findNextEmailType: (emails: ProfileContact[]) =>
    ofSubType(emails, EmailSubType.Alternate).length ? EmailSubType.Additional : EmailSubType.Alternate,
  addEmailToForm: (values: ContactLists, setValues: SetValues, entry: ProfileContact) =>
    void setValues({ ...values, emailAddresses: [...values.emailAddresses, entry] }),

  // The index refers to the values passed in, so both must come from the same render.
  deleteEmail: (values: ContactLists, index: number): ContactLists => ({
    ...values,
    emailAddresses: removeAtIndex(values.emailAddresses, index),
  }),
  deletePhone: (values: ContactLists, index: number): ContactLists => ({
    ...values,
    phoneNumbers: removeAtIndex(values.phoneNumbers, index),
  }),
};
