/*
 * Turns the accounts into rows of delivery fields inside a ManageDocumentsForm. The form's values
 * are an array that runs parallel to the accounts, and each field finds its value there by
 * position. Children are drawn inside the form too, after the rows, where they can read its state.
 */
import type { ReactNode } from 'react';
import type { EdocAccountPreference } from '@/api/edocs';
import { accountLabel } from '@/ui-kit/format';
import { AccountName } from '../AccountName';
import type { DeliveryRow } from '../syncAccountDocumentPreferences';
import { DeliveryOptionField } from './DeliveryOptionField';
import { canChangeDelivery, canGoBackToPaper } from './deliveryOptions';
import { DeliveryRows } from './DeliveryRows';
import { ManageDocumentsForm, type ManageDocumentsFormProps } from './ManageDocumentsForm';

/**
 * The picked props pass straight through to ManageDocumentsForm. Its two flags are worked out
 * here, and one account that qualifies is enough to set either.
 */
interface AccountDeliveryPreferencesFormProps
  extends Pick<ManageDocumentsFormProps<DeliveryRow[]>, 'initialValues' | 'onSave' | 'setShowNavPrompt'> {
  type: 'STATEMENT' | 'NOTICE';
  accounts: readonly EdocAccountPreference[];
  children?: ReactNode;
}

/** One row for each account. */
export const AccountDeliveryPreferencesForm = ({ type, accounts, children, ...form }: AccountDeliveryPreferencesFormProps) => (
  <ManageDocumentsForm
    {...form}
    type={type}
    canUnenroll={accounts.some(canGoBackToPaper)}
    canPerformUpdates={accounts.some((account) => canChangeDelivery(type, account))}
  >
    <DeliveryRows
      rows={accounts.map((account, index) => {
        // The third account is bound to "2.preference", so accounts and initialValues must have
        // the same order and length. The row id is the account's own id, not the index.
        const { userAccountId, preference, availablePreferences } = account;
        const delivery = { preference, availablePreferences, type, accountId: userAccountId };
        return {
          id: userAccountId,
          label: <AccountName account={account} />,
          field: <DeliveryOptionField name={`${index}.preference`} label={accountLabel(account, false)} {...delivery} />,
        };
      })}
    />
    {children}
  </ManageDocumentsForm>
);
