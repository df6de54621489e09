import { AccountSource } from '@/api/accounts';
import { accountsListTexts } from '../../accountTexts';

/** The group of the accounts that the customer wants to see first; the server knows it by this name. */
export const FAVORITES_GROUP = 'FAVORITES';

export const AccountGroupKind = {
  /** The bank's own accounts. */
  Internal: 'INTERNAL',
  Other: 'OTHER',
} as const;
export type AccountGroupKind = (typeof AccountGroupKind)[keyof typeof AccountGroupKind];

export interface GroupedRecord {
  id: number;
  group?: string;
  source?: string;
}

export interface AccountGroupRecord<Entry> {
  /** May hold markup. */
  groupName: string;
  groupKey: string;
  accounts: Entry[];
}

export const isInternalAccount = ({ source }: GroupedRecord): boolean => source === AccountSource.Internal;

export const isFavorite = ({ group }: GroupedRecord): boolean => group === FAVORITES_GROUP;

/** In text order; records without a group come last. */
function compareGroups(a: GroupedRecord, b: GroupedRecord): number {
  if (a.group && b.group) return a.group.localeCompare(b.group);
  return Number(!a.group) - Number(!b.group);
}

/** The groups of one kind; without a kind the one group of the favourites, which may be empty. */
export function groupAccounts<Entry extends GroupedRecord>(
  accounts: Entry[] = [],
  kind?: AccountGroupKind,
  isInternal: (account: Entry) => boolean = isInternalAccount,
): AccountGroupRecord<Entry>[] {
  if (!kind) {
    const groupName = accountsListTexts.accountGroup(FAVORITES_GROUP);
    return [{ groupName, groupKey: FAVORITES_GROUP, accounts: accounts.filter(isFavorite) }];
  }
  const nameOf = kind === AccountGroupKind.Internal ? accountsListTexts.accountGroup : accountsListTexts.otherAccountGroup;
  const groups = new Map<string, Entry[]>();
  for (const account of accounts.toSorted(compareGroups)) {
    if (isFavorite(account) || isInternal(account) !== (kind === AccountGroupKind.Internal)) continue;
    const groupKey = account.group ?? '';
    groups.set(groupKey, [...(groups.get(groupKey) ?? []), account]);
  }
  return [...groups].map(([groupKey, members]) => ({ groupName: nameOf(groupKey), groupKey, accounts: members }));
}
