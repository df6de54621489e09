import { AddressType, type ProfileAddress, type ProfileDetails } from '@/api/profile';

/** What the customer enters; the country stays as it is. */
const FIELDS = ['line1', 'line2', 'line3', 'line4', 'city', 'state', 'postalCode'] as const;
const REQUIRED = ['line1', 'city', 'state', 'postalCode'] as const;

export interface AddressFormValues {
  physicalAddress: ProfileAddress;
  mailingAddress: ProfileAddress;
}

export const findAddress = ({ addresses }: Pick<ProfileDetails, 'addresses'>, wanted: AddressType) =>
  addresses?.find(({ type }) => type === wanted);

export const isForeign = (address?: ProfileAddress): boolean => Boolean(address) && (address?.countryCode || 'US') !== 'US';

/** For a form: every field has a text. */
export const toFormAddress = (address: ProfileAddress | undefined, type: AddressType): ProfileAddress => ({
  ...address,
  ...Object.fromEntries(FIELDS.map((field) => [field, address?.[field] ?? ''])),
  countryCode: address?.countryCode || 'US',
  type,
});

/** The same place, whatever the two are for; an absent address is an empty one. */
export function isSamePlace(one?: ProfileAddress, other?: ProfileAddress): boolean {
  const [a, b] = [toFormAddress(one, AddressType.Physical), toFormAddress(other, AddressType.Physical)];
  return [...FIELDS, 'countryCode' as const].every((field) => a[field] === b[field]);
}

export const isPartlyFilled = (address: ProfileAddress): boolean =>
  FIELDS.some((field) => address[field]) && !REQUIRED.every((field) => address[field]);

interface ListOptions {
  isSameAsPhysical: boolean;
  /** Without it the mailing address is neither shown nor sent. */
  hasMailing: boolean;
}

/** The whole list as the bank keeps it. */
export function buildAddresses(
  { physicalAddress, mailingAddress }: AddressFormValues,
  { isSameAsPhysical, hasMailing }: ListOptions,
): ProfileAddress[] {
  const { id } = mailingAddress;
  const { id: _physicalId, ...samePlace } = physicalAddress;
  const mailing = { ...(isSameAsPhysical ? samePlace : mailingAddress), ...(id !== undefined && { id }), type: AddressType.Mailing };
  return [physicalAddress, ...(hasMailing ? [mailing] : [])].filter(({ line1 }) => line1);
}

/**
 * The list to send: an address that was changed here, and the others as they are now. Each counts as a whole, since half
 * of one and half of another is nobody's.
 */
export function keepOthersAddresses(
  shown: ProfileAddress[],
  edited: ProfileAddress[],
  latest: ProfileAddress[],
  hasMailing: boolean,
): ProfileAddress[] {
  const types = hasMailing ? [AddressType.Physical, AddressType.Mailing] : [AddressType.Physical];
  return types.flatMap((wanted) => {
    const [before, now, elsewhere] = [shown, edited, latest].map((addresses) => findAddress({ addresses }, wanted));
    return (isSamePlace(before, now) ? elsewhere : now) ?? [];
  });
}
