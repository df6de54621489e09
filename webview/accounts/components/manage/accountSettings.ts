import { AccountKind, AccountSource, type Account } from '@/api/accounts';
import { hasPermission } from '@/core/settings';
import { accountDetailsTexts } from '../../accountTexts';

export interface AccountSetting {
  /** The flag of the account that the switch changes. */
  action: 'hidden' | 'excluded';
  texts: {
    text(): string;
    saveErrorText(): string;
    /** For a change that clears the flag. */
    confirmTitle: string;
    confirmText: string;
    /** For a change that sets it. */
    undoTitle: string;
    undoText: string;
  };
}

/** The switches that the account and the customer's rights allow. */
export function accountSettings({ type, capabilities, source }: Account): AccountSetting[] {
  const { hidden, excluded } = accountDetailsTexts.actions;
  const { asset, liability, ...common } = excluded;
  const settings: AccountSetting[] = [];
  // An account kept by hand could never be shown again.
  if (capabilities?.allowHide && source !== AccountSource.Offline) settings.push({ action: 'hidden', texts: hidden });
  if (hasPermission(['financial.wellness.read', 'accounts.update'])) {
    settings.push({ action: 'excluded', texts: { ...common, ...(type === AccountKind.Asset ? asset : liability) } });
  }
  return settings;
}
