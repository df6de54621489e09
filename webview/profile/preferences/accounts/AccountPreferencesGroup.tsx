/*
 * Shows one group of accounts as an accordion with a row for each account. Whether the group is
 * open is decided by the parent, while the open account is kept here as a single id, so opening
 * one row closes another.
 */
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import type { AccountGroupRecord } from '@/accounts/public';
import { Accordion } from '@/ui-kit/layout/Accordion';
import { cx } from '@/ui-kit/style';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { AccountPreferenceSummary } from './AccountPreferenceSummary';

interface Props {
  group: AccountGroupRecord<Account>;
  showSnapshotControls: boolean;
  expanded: boolean;
  onChange: (isOpen: boolean) => void;
  className?: string;
}

/**
 * Makes a class name of the group's name: "Loans & Credit" becomes "loans-credit". A symbol at the
 * end leaves a hyphen, as in "savings-old-" for "Savings (old)".
 */
const kebabCase = (name: string) => name.trim().toLowerCase().replace(/[^a-z0-9]+/g, '-');

export function AccountPreferencesGroup({ group, showSnapshotControls, expanded, onChange, className }: Props) {
  const [openAccount, setOpenAccount] = useState<number>();
  return (
    <Accordion
      className={cx('account-preferences-group', kebabCase(group.groupName), className)}
      title={<SafeHtml html={group.groupName} />}
      spacing={2}
      unmountOnClose
      expanded={expanded}
      onChange={(_event, isOpen) => {
        // Forgets the open account whenever the group opens or closes, so it reopens with all rows
        // closed.
        setOpenAccount(undefined);
        onChange(isOpen);
      }}
    >
      <div className="account-list">
        {group.accounts.map((account) => (
          <AccountPreferenceSummary
            key={account.id}
            account={account}
            showSnapshotControls={showSnapshotControls}
            expanded={openAccount === account.id}
            setExpanded={setOpenAccount}
          />
        ))}
      </div>
    </Accordion>
  );
}
