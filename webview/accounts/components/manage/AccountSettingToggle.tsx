/*
 * Shows one flag of an account as a switch that changes only after the customer confirms. A click
 * opens the dialog; confirming moves the switch at once, sends the change and puts the switch back
 * if the write fails. The account passed in has the last word: when its flag differs from the one
 * last seen, the switch follows it.
 */
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { eventService } from '@/core/events';
import { translate } from '@/core/l10n';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { accountCommonTexts, accountFormTexts } from '../../accountTexts';
import { changeAccount } from '../../state/changeAccount';
import type { AccountSetting } from './accountSettings';

interface AccountSettingToggleProps extends AccountSetting {
  account: Account;
  updateAccount(account: Account): void;
}

const rowClass = styleClass({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '1rem',
  minHeight: '2.75rem',
});

/** The switch is on while the flag is off: on means visible, or counted. */
export function AccountSettingToggle({ account, updateAccount, action, texts }: AccountSettingToggleProps) {
  const told = !account[action];
  const [isOn, setOn] = useState(told);
  // A change may be answered late, or its answer get lost: what the account says then counts.
  const [known, setKnown] = useState(told);
  // Setting state while rendering makes React render again right away, before the old position is
  // shown. The condition ends this, since known equals told the second time.
  if (known !== told) {
    setKnown(told);
    setOn(told);
  }
  const [isAsking, setAsking] = useState(false);
  // The switch moves while the question is still in sight.
  const [wasOn, setWasOn] = useState(isOn);
  const labelId = `${action}-label`;

  const ask = () => {
    setWasOn(isOn);
    setAsking(true);
  };

  // In this closure isOn keeps its value from before the move, and since the flag is the opposite
  // of the switch, that old value is the new flag: a hidden switch that is on sends hidden as true
  // and goes off.
  const change = async () => {
    setOn(!isOn);
    try {
      await changeAccount(account, { [action]: isOn }, updateAccount);
      // Waits for the write, so listeners don't hear of a change that failed.
      if (action === 'hidden') eventService.dispatchEvent('account:hidden');
      notifySuccess({ message: accountCommonTexts.updateSuccess() });
    } catch (error) {
      setOn(isOn);
      notifyFailedWrite(error, { title: texts.saveErrorText(), place: accountFormTexts.offline.place() });
    }
    setAsking(false);
  };

  return (
    <div className={cx('account-settings-toggle', rowClass)}>
      <Text id={labelId}>{texts.text()}</Text>
      <Toggle id={action} checked={isOn} aria-labelledby={labelId} onChange={ask} />
      <ConfirmModal
        isOpen={isAsking}
        title={wasOn ? texts.undoTitle : texts.confirmTitle}
        text={wasOn ? texts.undoText : texts.confirmText}
        confirmText={accountCommonTexts.confirmBtn()}
        cancelText={translate('accounts.btn.decline', accountCommonTexts.cancelBtn())}
        onConfirm={change}
        onClose={() => setAsking(false)}
      />
    </div>
  );
}
