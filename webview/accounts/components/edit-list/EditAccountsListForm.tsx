/*
 * Lets the customer star, hide and show accounts, and writes the result back on saving. The loaded
 * preferences stay untouched as the starting point, while the changes build up in a separate copy
 * that replaces them on screen. Each control hands a pure list function to one shared setter.
 * Saving reads the preferences again, merges, writes, and then either closes the drawer or, if the
 * form is no longer shown, has the accounts read again.
 */
import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import type { DisplayPreference } from '@/api/accounts';
import { useAction } from '@/core/actions';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { keepOthersChanges } from '@/ui-kit/forms/keepOthersChanges';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { accountCommonTexts, editAccountsListTexts } from '../../accountTexts';
import { accountsActions } from '../../state/accountsActions';
import { loadDisplayPreferences, saveDisplayPreferences } from '../../state/displayPreferenceRequests';
import { accountsSelectors } from '../../state/selectors';
import { AccountGroupKind, groupAccounts, isInternalAccount } from '../list/accountGroups';
import { AccountsListSkeleton } from '../list/AccountsListSkeleton';
import { AccountsUnavailable } from '../list/AccountsUnavailable';
import { setFavorite, showAll, toggleHidden, type DisplayList } from './displayList';
import { EditableAccountGroup } from './EditableAccountGroup';
import { useEditListStyles } from './useEditListStyles';

type Id = DisplayPreference['id'];

export function EditAccountsListForm({ onClose }: { onClose: () => void }) {
  const classes = useEditListStyles();
  const accounts = useSelector(accountsSelectors.getAccounts);
  const [loaded, { error }, reload] = useAsync(loadDisplayPreferences);
  // Undefined until the first change, which is how saving knows whether there is anything to send.
  const [edited, setEdited] = useState<DisplayList>();
  const [isSaving, setSaving] = useState(false);
  const isShown = useIsShown();
  const rereadAccounts = useAction(accountsActions.rereadAccounts);
  // Memoised because the change handlers depend on it: a new object on each render would make new
  // handlers and so redraw each row.
  const start = useMemo((): DisplayList | undefined => loaded && { items: loaded.displayPreferences }, [loaded]);
  const list = edited ?? start;
  // They stay the same functions, so that a change draws its own row and no other.
  const change = useCallback(
    (toNext: (held: DisplayList) => DisplayList) => setEdited((held = start) => held && toNext(held)),
    [start],
  );
  // The change is applied to the list held at that moment, so two quick ones build on each other.
  // The first starts from the loaded list; before that has arrived, a change does nothing.
  const star = useCallback((id: Id, isOn: boolean) => change((held) => setFavorite(held, id, isOn)), [change]);
  const toggle = useCallback((id: Id) => change((held) => toggleHidden(held, id)), [change]);

  const save = async () => {
    // Without a change nothing is sent and no success is announced; the drawer just closes.
    if (edited && start) {
      setSaving(true);
      try {
        // Read again right before writing, so that the merge has three lists to compare: as first
        // loaded, as edited here, and as it stands now. Merging with the first one alone would
        // miss what was changed elsewhere in the meantime.
        const latest = await loadDisplayPreferences();
        await saveDisplayPreferences({
          displayPreferences: keepOthersChanges(start.items, edited.items, latest.displayPreferences),
        });
      } catch (failure) {
        notifyError({ message: failure });
        // The changes are still held, so unlocking the form allows another try. The return keeps
        // the drawer open and skips the success message.
        setSaving(false);
        return;
      }
      notifySuccess({ message: accountCommonTexts.updateSuccess() });
    }
    // Whoever has closed the drawer meanwhile may have opened it anew.
    if (isShown()) onClose();
    else rereadAccounts();
  };

  // The preferences don't say where an account is kept; the list of accounts does.
  const internalIds = useMemo(() => new Set(accounts?.filter(isInternalAccount).map(({ id }) => String(id))), [accounts]);
  // Ids are compared as strings, so 7 and '7' count as the same account. Until the accounts are
  // there the set is empty and no account counts as internal.
  const isInternal = ({ id }: DisplayPreference) => internalIds.has(String(id));
  const items = list?.items ?? [];
  // The rendering takes index 0 for the favourites and gives that group no hide toggle, so the
  // call without a kind has to stay first. For the rest, the key starts with 'true' or 'false' for
  // internal or not, which keeps a group key found in both kinds from occurring twice.
  const groups = [
    ...groupAccounts(items),
    ...groupAccounts(items, AccountGroupKind.Internal, isInternal),
    ...groupAccounts(items, AccountGroupKind.Other, isInternal),
  ];
  // Without a list the body shows the error with a retry, or else the skeleton, and saving is
  // disabled. Once there is a list it is shown even if an error is set.
  return (
    <div className={classes.form}>
      <DrawerHeader title={editAccountsListTexts.title} subTitle={editAccountsListTexts.subtitle} className={classes.header} />
      {/* What was changed during the save would be lost with it. */}
      <div className={classes.body} inert={isSaving}>
        {!list && (error ? <AccountsUnavailable error={error} onRetry={() => void reload()} /> : <AccountsListSkeleton />)}
        {list && (
          <>
            <label className={classes.showAll}>
              {editAccountsListTexts.toggleText()}
              <Toggle
                id="showAllAccounts"
                checked={list.hiddenBefore !== undefined}
                onChange={({ target }) => change((held) => showAll(held, target.checked))}
              />
            </label>
            {groups.map((group, index) => (
              <EditableAccountGroup
                key={`${index === 0 ? 'favorites' : isInternal(group.accounts[0]!)}-${group.groupKey}`}
                group={group}
                handleFavorite={star}
                handleToggle={index === 0 ? undefined : toggle}
              />
            ))}
          </>
        )}
      </div>
      <footer className={classes.footer}>
        <OutlinedButton color="callToAction" block disabled={isSaving} onClick={onClose}>
          {editAccountsListTexts.discardBtn()}
        </OutlinedButton>
        <AsyncButton color="callToAction" block isLoading={isSaving} disabled={!list} onClick={save}>
          {editAccountsListTexts.saveBtn()}
        </AsyncButton>
      </footer>
    </div>
  );
}
