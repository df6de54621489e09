/*
 * Filters payees, in their given order, by a term found anywhere in name or nickname.
 */
import type { Recipient } from '@/api/money-movement';
import { searchable } from '@/ui-kit/search/searchable';

/** By name or nickname, whatever the capitals. */
export function findRecipients(recipients: readonly Recipient[], searchTerm: string): readonly Recipient[] {
  // Trimmed, so " SMITH " finds Smith.
  const wanted = searchable(searchTerm.trim());
  return recipients.filter(({ name, nickname }) => [name, nickname].some((one) => searchable(one).includes(wanted)));
}
