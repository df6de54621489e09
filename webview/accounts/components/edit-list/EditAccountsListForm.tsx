import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { DisplayPreference } from '@/api/accounts';
import { useAction } from '@/core/actions';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { sameId } from '@/ui-kit/forms/sameId';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError } from '@/ui-kit/notifications';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { editAccountsListTexts } from '../../accountTexts';
import { accountsActions } from '../../state/accountsActions';
import { loadDisplayPreferences, saveDisplayPreferences } from '../../state/displayPreferenceRequests';
import { accountsSelectors } from '../../state/selectors';
import { AccountGroupKind, groupAccounts, isInternalAccount } from '../list/accountGroups';
import { AccountsListSkeleton } from '../list/AccountsListSkeleton';
import { AccountsUnavailable } from '../list/AccountsUnavailable';
import { setFavorite, showAll, toggleHidden, type DisplayList } from './displayList';
import { EditableAccountGroup } from './EditableAccountGroup';
import { useEditListStyles } from './useEditListStyles';

export function EditAccountsListForm({ onClose }: { onClose: () => void }) {
  const classes = useEditListStyles();
  const accounts = useSelector(accountsSelectors.getAccounts);
  const [loaded, { error }, reload] = useAsync(loadDisplayPreferences);
  const [edited, setEdited] = useState<DisplayList>();
  const [isSaving, setSaving] = useState(false);
  const isShown = useIsShown();
  const fetchAccounts = useAction(accountsActions.getAccounts);
  const list = edited ?? (loaded && { items: loaded.displayPreferences });

  const save = async () => {
    if (edited) {
      setSaving(true);
      try {
        await saveDisplayPreferences({ displayPreferences: edited.items });
      } catch (failure) {
        notifyError({ message: failure });
        setSaving(false);
        return;
      }
    }
    // Whoever has closed the drawer meanwhile may have opened it anew.
    if (isShown()) onClose();
    else fetchAccounts();
  };

  // The preferences don't say where an account is kept; the list of accounts does.
  const isInternal = ({ id }: DisplayPreference) => {
    const account = accounts?.find((one) => sameId(one.id, id));
    return account !== undefined && isInternalAccount(account);
  };
  const items = list?.items ?? [];
  const groups = [
    ...groupAccounts(items),
    ...groupAccounts(items, AccountGroupKind.Internal, isInternal),
    ...groupAccounts(items, AccountGroupKind.Other, isInternal),
  ];
  return (
    <div className={classes.form}>
      <DrawerHeader title={editAccountsListTexts.title} subTitle={editAccountsListTexts.subtitle} className={classes.header} />
      {/* What was changed during the save would be lost with it. */}
      <div className={classes.body} inert={isSaving}>
        {!list && (error ? <AccountsUnavailable onRetry={() => void reload()} /> : <AccountsListSkeleton />)}
        {list && (
          <>
            <label className={classes.showAll}>
              {editAccountsListTexts.toggleText()}
              <Toggle
                id="showAllAccounts"
                checked={list.hiddenBefore !== undefined}
                onChange={({ target }) => setEdited(showAll(list, target.checked))}
              />
            </label>
            {groups.map((group, index) => (
              <EditableAccountGroup
                key={`${index === 0 ? 'favorites' : isInternal(group.accounts[0]!)}-${group.groupKey}`}
                group={group}
                handleFavorite={(id, isFavorite) => setEdited(setFavorite(list, id, isFavorite))}
                handleToggle={index === 0 ? undefined : (id) => setEdited(toggleHidden(list, id))}
              />
            ))}
          </>
        )}
      </div>
      <footer className={classes.footer}>
        <OutlinedButton color="callToAction" block disabled={isSaving} onClick={onClose}>
          {editAccountsListTexts.discardBtn()}
        </OutlinedButton>
        <AsyncButton color="callToAction" block isLoading={isSaving} disabled={!list} onClick={() => void save()}>
          {editAccountsListTexts.saveBtn()}
        </AsyncButton>
      </footer>
    </div>
  );
}
