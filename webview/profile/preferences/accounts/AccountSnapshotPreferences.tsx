/*
 * Draws a heading and up to two switches for the snapshot flags of an account. It keeps no state
 * of its own: the flags come in through accountPreferences, and onTogglePreference is handed to
 * both switches as it is, so the caller carries out the change.
 */
import { Text } from '@/ui-kit/text/Text';
import { preferencesL10n } from '../preferencesL10n';
import type { PreferenceSectionProps } from './AccountAvailabilityPreferences';
import { AccountPreferenceToggle } from './AccountPreferenceToggle';

const { snapshot: texts } = preferencesL10n.accounts;

/** What the phone shows of an account before its owner has signed in. */
export function AccountSnapshotPreferences({
  accountPreferences,
  disableToggles,
  onTogglePreference,
}: PreferenceSectionProps) {
  const flags = [
    { name: 'showAccountSnapshot', label: texts.showAccountSnapshotLabel() },
    { name: 'showTransactionsSnapshot', label: texts.showTransactionsSnapshotLabel() },
  ] as const;
  return (
    <div className="account-snapshot-preferences">
      <Text tag="h4" weight="bold" className="snapshot-title">
        {texts.header()}
      </Text>
      {flags.map(({ name, label }) => {
        // An absent flag gets no switch at all, while false still gets one that is off. A plain
        // truth test would hide the switches that are off.
        const isOn = accountPreferences[name];
        return (
          typeof isOn === 'boolean' && (
            <AccountPreferenceToggle
              key={name}
              name={name}
              label={label}
              checked={isOn}
              disabled={disableToggles}
              onChange={onTogglePreference}
            />
          )
        );
      })}
    </div>
  );
}
