/*
 * Shows the current customer's profiles and saves changes to names, display name, addresses and
 * contacts. Changes go through changeProfile, which finds the profile by the index in the path and
 * hands it to the matching function. These functions write to the customer's record directly, so
 * the next list shows the change. The links from describe carry the same index, which ties what
 * the page may edit to the route that does it.
 */
import type { ProfileAddress, ProfileDetails } from '../../webview/api/profile';
import { defineArea, refuse, type Handler, type World } from '../area';
import { customers, type ContactDestination, type CustomerProfile } from '../customers';
import { currentCustomer } from '../session';

/** What the customer sees and changes of each profile, kept in the customer's own record. */

const addressesOf = ({ physicalAddress, mailingAddress }: CustomerProfile): ProfileAddress[] => [
  ...(physicalAddress ? [{ ...physicalAddress, id: 1, type: 'PHYSICAL' } as const] : []),
  ...(mailingAddress ? [{ ...mailingAddress, id: 2, type: 'MAILING' } as const] : []),
];

/**
 * Searches all customers, not just the current one, so whoever has a profile for that company is
 * named.
 */
const usersOf = (company: string | undefined) =>
  customers.flatMap(({ profiles }) =>
    profiles.filter(({ businessName }) => businessName === company).map(({ firstName, lastName }) => `${firstName} ${lastName}`),
  );

/**
 * A profile that is not CONSUMER gets contactPersons and a single link, for the display name; the
 * links for names, addresses and contacts come with personal profiles alone.
 */
function describe(profile: CustomerProfile, index: number): ProfileDetails {
  const { profileType, type, firstName, middleName, lastName, businessName, attributes } = profile;
  const link = (part: string, method = 'POST') => ({ href: `/v3/users/current/profiles/${index}/${part}`, type: method });
  const isPerson = profileType === 'CONSUMER';
  return {
    profileType,
    type,
    firstName,
    middleName,
    lastName,
    businessName,
    displayName: attributes.displayName ?? businessName,
    addresses: addressesOf(profile),
    contacts: [...profile.emailAddresses, ...profile.phoneNumbers] as ProfileDetails['contacts'],
    ...(!isPerson && { contactPersons: usersOf(businessName) }),
    links: {
      editDisplayName: link('display-name'),
      ...(isPerson && {
        editName: link('names'),
        editAddresses: link('addresses'),
        editContacts: link('contacts'),
        validDestinationTypes: link('destination-types', 'GET'),
      }),
    },
  };
}

/**
 * An index that is no number becomes NaN, which finds no profile and gives the 404. A missing body
 * becomes an empty object, so the functions can take it apart.
 */
const changeProfile =
  (change: (profile: CustomerProfile, body: any, world: World) => unknown): Handler =>
  ({ world, params, body }) => {
    const profile = currentCustomer(world).profiles[Number(params.index)];
    return profile ? change(profile, body ?? {}, world) : refuse(404, 'There is no such profile.');
  };

function saveAddresses(profile: CustomerProfile, { addresses = [] }: { addresses?: ProfileAddress[] }) {
  const find = (wanted: string) => {
    const found = addresses.find(({ type }) => type === wanted);
    if (!found) return undefined;
    // Reading through addressesOf sets id and type again, so they are not stored.
    const { id: _id, type: _type, ...address } = found;
    return address as Record<string, string>;
  };
  const physical = find('PHYSICAL');
  if (!physical) return refuse(400, 'Please enter the address where you live.');
  profile.physicalAddress = physical;
  // With no MAILING address sent, the stored one is cleared.
  profile.mailingAddress = find('MAILING');
  return { addresses: addressesOf(profile) };
}

/** Codes go on to what was confirmed, and not to what took its place. */
function keepContacts(before: ContactDestination[], given: ContactDestination[], nextId: () => string) {
  return given.map((contact): ContactDestination => {
    const known = before.find(({ id }) => id === contact.id);
    // A value 5550100 confirmed under its id stays confirmed when sent back unchanged; sent as
    // 5550101 it has to be confirmed anew. The verified flag in the request has no effect.
    const verified = Boolean(known?.verified) && known?.value === contact.value;
    return { ...contact, id: known?.id ?? nextId(), label: contact.subType, verified };
  });
}

function saveContacts(profile: CustomerProfile, body: Pick<CustomerProfile, 'emailAddresses' | 'phoneNumbers'>) {
  const { emailAddresses, phoneNumbers } = body;
  if (!emailAddresses.some(({ primary, value }) => primary && value)) return refuse(400, 'We need an email address to reach you.');
  // Read before either list is replaced and shared by both, so new ids do not clash: with 11 the
  // highest, a new email gets 12 and then a new phone 13.
  let highest = Math.max(...[...profile.emailAddresses, ...profile.phoneNumbers].map(({ id }) => Number(id)));
  const nextId = () => String(++highest);
  // A stored contact that is not sent back is dropped.
  profile.emailAddresses = keepContacts(profile.emailAddresses, emailAddresses, nextId);
  profile.phoneNumbers = keepContacts(profile.phoneNumbers, phoneNumbers, nextId);
  return { emailAddresses: profile.emailAddresses, phoneNumbers: profile.phoneNumbers };
}

const count = (internalName: string, maxCount: number) => ({ internalName, maxCount });

export default defineArea({
  routes: {
    'GET /v3/users/current/profiles': ({ world }) => currentCustomer(world).profiles.map(describe),
    'POST /v3/users/current/profiles/:index/names': changeProfile((profile, { firstName, middleName, lastName }) => {
      if (!firstName || !lastName) return refuse(400, 'Please enter your first and last name.');
      Object.assign(profile, { firstName, middleName, lastName });
      return { firstName, middleName, lastName };
    }),
    'POST /v3/users/current/profiles/:index/display-name': changeProfile(({ attributes }, { displayName }) => {
      // Without a value here, describe falls back to businessName.
      attributes.displayName = displayName;
      return { displayName };
    }),
    'POST /v3/users/current/profiles/:index/addresses': changeProfile(saveAddresses),
    'POST /v3/users/current/profiles/:index/contacts': changeProfile(saveContacts),
    'GET /v3/users/current/profiles/:index/destination-types': () => ({
      emailTypes: [count('PRIMARY', 1), count('ALTERNATE', 1), count('ADDITIONAL', 2)],
      phoneTypes: [count('MOBILE', 2), count('HOME', 1), count('WORK', 1), count('ADDITIONAL', 1)],
    }),
  },
});
