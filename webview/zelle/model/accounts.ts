/*
 * Compares account ids by what follows their last colon, so a bare id finds its prefixed entry; an
 * empty or undefined id matches nothing.
 */
import type { ZelleAccount } from '@/api/zelle';

const numberOf = (id: string | number | undefined) => String(id ?? '').replace(/^.*:/, '');

/** "1002" in the customer's profile is "INTERNAL:1002" in lists. */
export const isSameAccount = (a: string | number | undefined, b: string | number | undefined): boolean =>
  numberOf(a) !== '' && numberOf(a) === numberOf(b);

export const findAccount = (accounts: readonly ZelleAccount[] | undefined, id: string | undefined) =>
  accounts?.find((account) => isSameAccount(account.id, id));
