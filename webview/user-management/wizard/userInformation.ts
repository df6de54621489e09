/*
 * Turns a user record into the values of the information form, judges what was typed, and writes
 * the values back into the record. All three share one shape of values, in which
 * showPhysicalAddress says whether the address counts. The schema and withInformation have to
 * agree on it: a hidden address is not checked by the one and is cleared from the record by the
 * other.
 */
import type { ProfileAddress } from '@/core/session';
import { readPhoneNumber } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { getAddressMessages } from '@/ui-kit/validation/addressShape';
import { DEFAULT_COUNTRY_CODE } from '../users/subUser';
import type { SubUser } from '../users/userRequests';
import { userInformationL10n } from './wizardTexts';

const { personalInformation: person, contactInformation: contact } = userInformationL10n;

export interface UserInformationValues {
  firstName: string;
  middleName: string;
  lastName: string;
  loginId: string;
  password: string;
  confirmPassword: string;
  email: string;
  workPhone: string;
  homePhone: string;
  mobilePhone: string;
  physicalAddress: ProfileAddress;
  showPhysicalAddress: boolean;
}

export const isForeign = ({ countryCode = DEFAULT_COUNTRY_CODE }: ProfileAddress): boolean => countryCode !== DEFAULT_COUNTRY_CODE;

const emptyAddress = { line1: '', line2: '', line3: '', line4: '', city: '', state: '', postalCode: '' };

export function userInformationValues(user: SubUser, isAddressRequired: boolean): UserInformationValues {
  const { firstName = '', middleName = '', lastName = '', loginId = '', physicalAddress = {} } = user;
  const { email, workPhone, homePhone, mobilePhone } = user;
  // The country is taken out because it gets a default: an address with nothing but a country does
  // not switch the address on below.
  const { countryCode, ...address } = physicalAddress;
  return {
    firstName,
    middleName,
    lastName,
    loginId,
    password: user.password ?? '',
    confirmPassword: user.confirmPassword ?? '',
    email,
    workPhone,
    homePhone,
    mobilePhone,
    physicalAddress: { ...emptyAddress, ...address, countryCode: countryCode || DEFAULT_COUNTRY_CODE },
    showPhysicalAddress: isAddressRequired || Object.values(address).some(Boolean),
  };
}

/** The record with what was typed. A password that was left empty stays as it is. */
export function withInformation(user: SubUser, values: UserInformationValues): SubUser {
  // Taken apart so that the switch does not end up in the record, and so that an empty password
  // and its confirmation leave no key that would overwrite anything.
  const { showPhysicalAddress, physicalAddress, password, confirmPassword, ...fields } = values;
  return {
    ...user,
    ...fields,
    physicalAddress: showPhysicalAddress ? physicalAddress : undefined,
    ...(password && { password, confirmPassword }),
  };
}

interface SchemaOptions {
  /** The user can't sign in yet, so the ways to do so are chosen here. */
  hasLogin: boolean;
  isNew: boolean;
  workPhoneRequired: boolean;
  /** Its postal code follows rules that we don't know. */
  isAbroad: boolean;
  /** User names that the bank has refused. */
  taken: ReadonlySet<string>;
  /** What the bank keeps of the user already: names and numbers of its own form are never in the way. */
  held?: Partial<UserInformationValues>;
}

export function userInformationSchema({ hasLogin, isNew, workPhoneRequired, isAbroad, taken, held = {} }: SchemaOptions) {
  // Empty values must not count as known: a held homePhone of '' would otherwise let an empty
  // workPhone pass even where it is required. The phone fields share this list, so a number held
  // for one of them passes in another.
  const known: unknown[] = Object.values(held).filter(Boolean);
  const text = () => schema.string().textFieldPattern({ ignoredValues: known });
  const phone = (requiredText?: string) => {
    const number = schema.string().nullable().transform(readPhoneNumber).phone(contact.phoneRange);
    const rule = requiredText === undefined ? number : number.required(requiredText);
    // Compares the value as it stands, before readPhoneNumber changes it. '+44 20 7946 0958'
    // passes unjudged when it is held, and meets the phone rule when it is not.
    return schema.lazy((value) => (known.includes(value) ? schema.string() : rule));
  };
  // Compared even when empty: unless isNew is set, two blanks pass, while a typed password with a
  // blank confirmation does not.
  const repeated = schema.string().equalTo('password', person.confirmPasswordMatch);
  const login = {
    loginId: schema
      .string()
      .required(person.usernameRequired)
      .usernamePattern()
      .test('user-availability', person.usernameExists, (value) => !taken.has(value)),
    password: schema.lazy((typed) =>
      isNew || typed ? schema.string().required(person.passwordRequired).passwordPattern() : schema.string(),
    ),
    confirmPassword: isNew ? repeated.required(person.confirmPasswordRequired) : repeated,
  };
  return schema.object({
    ...(hasLogin && login),
    firstName: text().required(person.firstNameRequired),
    middleName: text().nullable(),
    lastName: text().required(person.lastNameRequired),
    physicalAddress: schema.object().when('showPhysicalAddress', ([isShown], base) => {
      if (!isShown) return base;
      const { line1Required, cityRequired } = getAddressMessages();
      // Follows the flag given when the schema was built, not the country in the values, so a
      // change of country needs a new schema. A French address with postal code 44 passes with the
      // flag and fails without it.
      return isAbroad
        ? schema.object({ line1: text().required(line1Required), city: text().required(cityRequired) })
        : schema.object().address(undefined, { additionalLines: true, addressRequired: true });
    }),
    email: schema.string().email(contact.invalidEmail).required(contact.emailRequired),
    workPhone: phone(workPhoneRequired ? contact.workPhoneRequired : undefined),
    homePhone: phone(),
    mobilePhone: phone(),
  });
}
