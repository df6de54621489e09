/*
 * Draws one group of the editable list: a heading and a row for each account that can be starred
 * or hidden. The rows keep no state; they show what the account says, report a change by id
 * through the handlers, and get the outcome back as a new account object. Since rows are memoised,
 * this works only if the handlers stay the same functions and unchanged accounts stay the same
 * objects between renders.
 */
import { Star } from 'lucide-react';
import { memo } from 'react';
import type { DisplayPreference } from '@/api/accounts';
import { SwitchBase } from '@/ui-kit/forms/SwitchBase';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { List } from '@/ui-kit/layout/List';
import { cx } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { editAccountsListTexts } from '../../accountTexts';
import { isFavorite, type AccountGroupRecord } from '../list/accountGroups';
import { useEditListStyles } from './useEditListStyles';

interface ChangeHandlers {
  /**
   * Is given the new state of the star, whereas the toggle's handler gets just the id and has to
   * reverse the present state itself.
   */
  handleFavorite: (id: DisplayPreference['id'], isFavorite: boolean) => void;
  /** Absent where accounts cannot be hidden. */
  handleToggle?: (id: DisplayPreference['id']) => void;
}

/** Drawn anew for its own change only: a company may have hundreds. */
const EditableAccountRow = memo(function EditableAccountRow({
  account,
  handleFavorite,
  handleToggle,
}: ChangeHandlers & { account: DisplayPreference }) {
  const classes = useEditListStyles();
  const { id, name, nickname, maskedAccountNumber, removedFromAccounts } = account;
  // An empty nickname also falls back to the name. The star's spoken label uses the same text, so
  // it matches what is on screen.
  const shownName = nickname || name;
  // The element ids come from the account's id because the toggle is labelled by two of them: for
  // account 7 'hideAccountLabel7 accountName7', its own words followed by the account's name. The
  // toggle is on for a shown account, the reverse of removedFromAccounts.
  return (
    <li className={classes.account}>
      {account.allowFavoritesGroup && (
        <span className={cx('favorite-checkbox', classes.favorite)}>
          <SwitchBase
            type="checkbox"
            id={`addToFavorites${id}`}
            className="add-to-favorites"
            checked={isFavorite(account)}
            inputProps={{ 'aria-label': editAccountsListTexts.addToFavorites(shownName) }}
            icon={<Star size="1.5rem" aria-hidden />}
            checkedIcon={<Star size="1.5rem" fill="currentColor" aria-hidden />}
            onChange={(_event, checked) => handleFavorite(id, checked)}
          />
        </span>
      )}
      <span className={classes.description}>
        <span id={`accountName${id}`} className={cx('account-name', classes.name)}>
          {shownName}
        </span>
        <span className={cx('account-number', classes.number)}>{maskedAccountNumber}</span>
      </span>
      {account.allowRemoveFromAccounts && handleToggle && (
        <label id={`hideAccountLabel${id}`} className={cx('hide-account-toggle-label', classes.toggle)}>
          {editAccountsListTexts.showToggle()}
          <Toggle
            id={`hideAccountToggle${id}`}
            className="hide-account-toggle"
            aria-labelledby={`hideAccountLabel${id} accountName${id}`}
            checked={!removedFromAccounts}
            onChange={() => handleToggle(id)}
          />
        </label>
      )}
    </li>
  );
});

interface EditableAccountGroupProps extends ChangeHandlers {
  group: AccountGroupRecord<DisplayPreference>;
}

export function EditableAccountGroup({ group, handleFavorite, handleToggle }: EditableAccountGroupProps) {
  const classes = useEditListStyles();
  // An account that allows neither choice would be a row with nothing to change.
  const accounts = group.accounts.filter(
    ({ allowFavoritesGroup, allowRemoveFromAccounts }) => allowFavoritesGroup || allowRemoveFromAccounts,
  );
  // Checked after the filter, as a group may have accounts and still none to edit; its heading
  // would otherwise stand above an empty list.
  if (accounts.length === 0) return null;
  return (
    <section className={classes.group}>
      <Heading tag="h2" size="h3" className={cx('group-name', classes.groupName)}>
        <HtmlL10n l10n={group.groupName} />
      </Heading>
      <List>
        {accounts.map((account) => (
          <EditableAccountRow key={account.id} {...{ account, handleFavorite, handleToggle }} />
        ))}
      </List>
    </section>
  );
}
