/*
 * Draws one labelled switch for an account flag and, given all question texts, asks before it
 * changes. The switch shows the checked value from outside, so it moves only when the parent
 * passes a new one. A change either goes straight to the handler or opens the dialog, whose
 * confirmation calls the same handler.
 */
import { useState } from 'react';
import type { AccountPreferences } from '@/api/accounts';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { styleClass } from '@/ui-kit/style';
import { preferencesL10n } from '../preferencesL10n';

const { availability: texts } = preferencesL10n.accounts;

export type TogglePreference = (name: keyof AccountPreferences, isOn: boolean) => Promise<void>;

export interface AccountPreferenceToggleProps {
  /**
   * Also serves as the id of the input, without the account in it. Ids stay unique only while one
   * account's toggles are on the page.
   */
  name: keyof AccountPreferences;
  label: string;
  checked: boolean;
  onChange: TogglePreference;
  disabled?: boolean;
  /** With all four texts a change asks first. */
  textConfirm?: string;
  textUndo?: string;
  titleConfirm?: string;
  titleUndo?: string;
}

const row = styleClass({ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' });

export function AccountPreferenceToggle(props: AccountPreferenceToggleProps) {
  const { name, label, checked, onChange, disabled, textConfirm, textUndo, titleConfirm, titleUndo } = props;
  const [isAsking, setIsAsking] = useState(false);
  // With a single text missing or empty, the switch changes at once and the dialog isn't rendered.
  const asksFirst = Boolean(textConfirm && textUndo && titleConfirm && titleUndo);
  // For showBanking this gives showBanking_account_preference, which ties the label to the switch.
  const labelId = `${name}_account_preference`;
  return (
    <div className={`account-preference-toggle ${row}`}>
      <label id={labelId} htmlFor={name} className="account-preference-label">
        {label}
      </label>
      <Toggle
        id={name}
        name={name}
        className="account-preference-toggle-btn"
        aria-labelledby={labelId}
        checked={checked}
        disabled={disabled}
        onChange={({ target }) => (asksFirst ? setIsAsking(true) : void onChange(name, target.checked))}
      />
      {asksFirst && (
        <ConfirmModal
          isOpen={isAsking}
          onClose={() => setIsAsking(false)}
          title={checked ? titleUndo : titleConfirm}
          text={checked ? textUndo : textConfirm}
          cancelText={texts.modalCancelText()}
          confirmText={texts.modalConfirmText()}
          onConfirm={() => {
            setIsAsking(false);
            // The new value comes from checked, since the event that opened the dialog is gone. A
            // flag that is on shows the undo texts and is sent as false. Cancelling sends nothing.
            void onChange(name, !checked);
          }}
        />
      )}
    </div>
  );
}
