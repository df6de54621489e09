/*
 * Draws one named group of accounts as a section that can be folded, with a card for each account
 * still in use and a line counting the removed ones. The open state lives here, so each group
 * folds by itself and starts open.
 */
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { List } from '@/ui-kit/layout/List';
import { CollapsibleGroup } from '@/ui-kit/lists/CollapsibleGroup';
import { cx, makeStyles } from '@/ui-kit/style';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { accountsListTexts } from '../../accountTexts';
import { AccountCard } from './AccountCard';
import type { AccountGroupRecord } from './accountGroups';

interface AccountGroupProps extends AccountGroupRecord<Account> {
  /**
   * When false, no toggle handler is passed on and the group stays open; the favourites use this.
   */
  isCollapsable?: boolean;
}

const useStyles = makeStyles(({ palette, pxToRem, spacing }) => ({
  hidden: {
    margin: 0,
    padding: spacing(2, 0, 0),
    color: palette.grey.dark,
    fontSize: pxToRem(14),
  },
}));

/** "Savings &amp; CDs" is savings-cds: the name by which styles and extensions know the group. */
const toClassName = (markup: string) =>
  markup
    .replace(/<[^>]*>|&#?\w+;/g, ' ')
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu)
    ?.join('-');

export function AccountGroup({ groupName, accounts, isCollapsable = true }: AccountGroupProps) {
  const classes = useStyles();
  const [expanded, setExpanded] = useState(true);
  // Only a group without accounts disappears. One whose accounts are all removed still shows its
  // title and the count.
  if (accounts.length === 0) return null;

  // Of three accounts with two removed, one card is drawn and the line below counts 2.
  const shown = accounts.filter(({ removedFromAccounts }) => !removedFromAccounts);
  const hiddenCount = accounts.length - shown.length;
  return (
    <CollapsibleGroup
      title={<HtmlL10n className="title" l10n={groupName} />}
      isOpen={expanded}
      onToggle={isCollapsable ? () => setExpanded(!expanded) : undefined}
      className={cx('account-group', toClassName(groupName))}
    >
      <List>
        {shown.map((account) => (
          <AccountCard key={account.id} account={account} />
        ))}
      </List>
      {hiddenCount > 0 && (
        <p className={cx('hidden-accounts-message', classes.hidden)}>{accountsListTexts.numOfAccounts(hiddenCount)}</p>
      )}
    </CollapsibleGroup>
  );
}
