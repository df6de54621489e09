/*
 * Loads the accounts, hidden ones included, and lists them in groups of which one at most is open.
 * A second, independent request finds out whether a device uses snapshots, which decides whether
 * the snapshot controls are offered further down. It runs again when snapshot changes are
 * signalled.
 */
import { useState } from 'react';
import { type Account, AccountSource } from '@/api/accounts';
import { AccountGroupKind, type AccountGroupRecord, getAccountsIncludingHidden, groupAccounts } from '@/accounts/public';
import { isEnabled } from '@/core/settings';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError } from '@/ui-kit/notifications';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { fetchDevices } from '../devices/fetchDevices';
import { useSnapshotChanges } from '../devices/snapshotChanges';
import { preferencesL10n } from '../preferencesL10n';
import { AccountPreferencesGroup } from './AccountPreferencesGroup';

const { accounts: texts } = preferencesL10n;

type Group = AccountGroupRecord<Account> & { className: string };

/** Favourites are a group of their own, or a hidden one could not be found. */
function groupsOf(accounts: Account[]): Group[] {
  // Offline accounts are left out before grouping, so they appear in none of the groups.
  const managed = accounts.filter(({ source }) => source !== AccountSource.Offline);
  const groups = (className: string, kind?: AccountGroupKind) =>
    groupAccounts(managed, kind).map((group) => ({ ...group, className }));
  return [
    ...groups('internal-account'),
    ...groups('internal-account', AccountGroupKind.Internal),
    ...groups('other-account', AccountGroupKind.Other),
  ].filter((group) => group.accounts.length > 0);
}

/**
 * With the setting off, the devices aren't requested at all.
 */
async function isSnapshotInUse(): Promise<boolean> {
  if (!isEnabled('bankingLogin.snapshot.enabled')) return false;
  const { devices } = await fetchDevices();
  // One device with a link for disabling the snapshot is enough.
  return devices.some(({ links }) => links.disableSnapshot);
}

/** For each account where it shows, the hidden ones among them. */
export default function AccountPreferencesTab() {
  const [accounts, { isLoading, error }, reload] = useAsync(getAccountsIncludingHidden, {
    onError: (failure) => notifyError({ message: failure }),
  });
  // If this request fails without an earlier answer, hasSnapshot stays undefined and the snapshot
  // controls are left out; the accounts still show.
  const [hasSnapshot, { isLoading: areDevicesLoading }, readSnapshot] = useAsync(isSnapshotInUse);
  useSnapshotChanges(readSnapshot);
  // The first one, until the customer chooses.
  const [openGroup, setOpenGroup] = useState<string | null>();

  // The devices hold up the page only before their first answer. During a later reading the list
  // stays in place, as the placeholder would unmount the groups and lose the account open in them.
  if (isLoading || (areDevicesLoading && hasSnapshot === undefined)) return <ListPlaceholder alone />;
  if (error) return <LoadFailure inCard text={texts.unavailable()} error={error} onRetry={reload} />;
  const groups = groupsOf(accounts ?? []);
  if (!groups.length) return <Card className="no-account-preferences-message">{texts.empty()}</Card>;
  // openGroup has three states: undefined opens the first group, null keeps all closed, and a key
  // opens that group. Closing has to set null, because undefined would open the first group again.
  return groups.map((group, index) => {
    // The class name is part of the key to keep internal and other groups apart when they share a
    // groupKey.
    const key = `${group.className} ${group.groupKey}`;
    return (
      <AccountPreferencesGroup
        key={key}
        group={group}
        className={group.className}
        showSnapshotControls={Boolean(hasSnapshot)}
        expanded={openGroup === undefined ? index === 0 : openGroup === key}
        onChange={(isOpen) => setOpenGroup(isOpen ? key : null)}
      />
    );
  });
}
