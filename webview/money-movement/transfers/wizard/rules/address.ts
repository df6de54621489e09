import type { PostalAddress } from '@/api/money-movement';

const PARTS = ['line1', 'line2', 'city', 'state', 'postalCode'] as const;

/** All parts of an address form, empty where there is nothing. The id belongs to the stored record. */
export function fillAddress({ id: _id, ...address }: PostalAddress & { id?: unknown } = {}): PostalAddress {
  return { ...Object.fromEntries(PARTS.map((part) => [part, ''])), ...address };
}

/** Whether both lead to the same door. */
export const isSameAddress = (one: PostalAddress | undefined, other: PostalAddress | undefined): boolean =>
  PARTS.every((part) => (one?.[part] || '') === (other?.[part] || ''));
