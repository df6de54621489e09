/*
 * Loads the preferences of one account and shows them in up to two sections, availability and
 * snapshot. Both sections get the same toggle handler, which writes a single flag, keeps the
 * answer as the current state and has the account list fetched again. While a write runs, all
 * toggles are disabled.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Account, AccountPreferences } from '@/api/accounts';
import { accountsActions, getAccountPreferences, updateAccountPreferences } from '@/accounts/public';
import { mayHaveActed } from '@/core/rest';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { preferencesL10n } from '../preferencesL10n';
import { AccountAvailabilityPreferences } from './AccountAvailabilityPreferences';
import { AccountSnapshotPreferences } from './AccountSnapshotPreferences';
import type { TogglePreference } from './AccountPreferenceToggle';

const { accounts: texts } = preferencesL10n;

function AccountPreferenceDetailLoader() {
  // The same bars are drawn above and below the divider. The keys need to be unique only within
  // one array, so using it twice is fine.
  const bars = [<ContentLoader key={1} height={15} width="60%" />, <ContentLoader key={2} height={15} />, <ContentLoader key={3} height={15} />];
  return (
    <div className="account-preference-detail-loader">
      {bars}
      <Divider />
      {bars}
    </div>
  );
}

/**
 * null and undefined mean that the flag isn't offered, whereas false is offered and switched off.
 * A plain truth test would hide each toggle that is off.
 */
const isOffered = (flag: boolean | null | undefined) => typeof flag === 'boolean';

interface Props {
  account: Account;
  showSnapshotControls: boolean;
}

export function AccountPreferenceDetails({ account: { id, type }, showSnapshotControls }: Props) {
  const dispatch = useDispatch();
  const [loaded, { error }, reload] = useAsync(() => getAccountPreferences(id), [id]);
  // The answer to the last write, which takes precedence over what was loaded. It isn't tied to
  // the id, so an instance has to stay with one account; the list sees to that by keying its rows
  // by account id.
  const [saved, setSaved] = useState<AccountPreferences>();
  const [isUpdating, setIsUpdating] = useState(false);
  const preferences = saved ?? loaded;

  const toggle: TogglePreference = async (name, isOn) => {
    setIsUpdating(true);
    try {
      // This flag alone: the others may have been changed on another device.
      setSaved(await updateAccountPreferences(id, { [name]: isOn }));
      notifySuccess({ message: texts.preferenceUpdateSuccess() });
      // The change can affect which accounts show elsewhere, so the shared list is read again.
      dispatch(accountsActions.getAccounts());
    } catch (failure) {
      notifyFailedWrite(failure, { title: texts.preferenceUpdateError(), place: texts.place() });
      // The write may have reached the bank although it failed, so neither the old nor the new
      // value is certain. Dropping the saved answer matters: it would otherwise go on hiding the
      // reloaded one.
      if (mayHaveActed(failure)) {
        setSaved(undefined);
        void reload();
      }
    } finally {
      // Runs after success and failure alike, or one failed write would leave the toggles locked.
      setIsUpdating(false);
    }
  };

  const content = () => {
    // The error is tested first, so a failed reload replaces the toggles even if earlier
    // preferences are still held.
    if (error) return <LoadFailure error={error} onRetry={reload} />;
    if (!preferences) return <AccountPreferenceDetailLoader />;
    const hasAvailability = isOffered(preferences.showBanking) || isOffered(preferences.showPlanning);
    // The snapshot flags count only when the caller allows these controls. An account with nothing
    // but snapshot flags therefore gets the message below when they are not allowed.
    const hasSnapshot =
      showSnapshotControls && (isOffered(preferences.showAccountSnapshot) || isOffered(preferences.showTransactionsSnapshot));
    if (!hasAvailability && !hasSnapshot) {
      return (
        <div role="alert" className="no-account-preferences p-2 text-center">
          {texts.noAccountPreferences()}
        </div>
      );
    }
    const shared = { accountPreferences: preferences, disableToggles: isUpdating, onTogglePreference: toggle };
    return (
      <>
        {hasAvailability && <AccountAvailabilityPreferences {...shared} accountType={type} />}
        {hasAvailability && hasSnapshot && <Divider my={3} className="preference-section-divider" />}
        {hasSnapshot && <AccountSnapshotPreferences {...shared} />}
      </>
    );
  };
  return <Card className="account-preference-details">{content()}</Card>;
}
