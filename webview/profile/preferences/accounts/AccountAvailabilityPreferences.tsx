/*
 * Renders the toggles that decide whether an account shows in banking and in planning. A flag that
 * is not a boolean, such as null or undefined, gets no toggle, while false gets one that is off.
 * The write itself is left to the handler passed in; this section picks the questions to ask and,
 * for banking, tells the native app afterwards.
 */
import { AccountKind, type AccountPreferences } from '@/api/accounts';
import { isMobileApp } from '@/core/bridge';
import { eventService } from '@/core/events';
import { Text } from '@/ui-kit/text/Text';
import { preferencesL10n } from '../preferencesL10n';
import { AccountPreferenceToggle, type TogglePreference } from './AccountPreferenceToggle';

const { availability: texts } = preferencesL10n.accounts;

export interface PreferenceSectionProps {
  accountPreferences: AccountPreferences;
  /**
   * Locks both toggles together, so that a second change can't start while one is being written.
   */
  disableToggles: boolean;
  onTogglePreference: TogglePreference;
}

/**
 * Calls the text functions at render time and returns them under the prop names the toggle
 * expects. All four must be there, or the toggle would change without asking.
 */
const readQuestion = (question: typeof texts.showBanking) => ({
  titleConfirm: question.titleConfirm(),
  textConfirm: question.textConfirm(),
  titleUndo: question.titleUndo(),
  textUndo: question.textUndo(),
});

export function AccountAvailabilityPreferences({
  accountPreferences: { showBanking, showPlanning },
  accountType,
  disableToggles,
  onTogglePreference,
}: PreferenceSectionProps & { accountType?: AccountKind }) {
  // Wraps the handler for this one flag. The event waits until the handler has finished, so the
  // app isn't told while the write is still under way.
  const toggleBanking: TogglePreference = async (name, isOn) => {
    await onTogglePreference(name, isOn);
    // The native app shows accounts too.
    if (isMobileApp()) eventService.dispatchEvent('preferencesAccount:toggled');
  };
  // Anything but an asset gets the liability wording, an account without a type included.
  const planning = accountType === AccountKind.Asset ? texts.showPlanningAsset : texts.showPlanningLiability;
  return (
    <div className="account-availability-preferences">
      <Text tag="h4" weight="bold" className="availability-title">
        {texts.header()}
      </Text>
      {typeof showBanking === 'boolean' && (
        <AccountPreferenceToggle
          name="showBanking"
          label={texts.showBankingLabel()}
          checked={showBanking}
          disabled={disableToggles}
          onChange={toggleBanking}
          {...readQuestion(texts.showBanking)}
        />
      )}
      {typeof showPlanning === 'boolean' && (
        <AccountPreferenceToggle
          name="showPlanning"
          label={texts.showPlanningLabel()}
          checked={showPlanning}
          disabled={disableToggles}
          onChange={onTogglePreference}
          {...readQuestion(planning)}
        />
      )}
    </div>
  );
}
