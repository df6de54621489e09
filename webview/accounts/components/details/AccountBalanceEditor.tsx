/*
 * Shows an account's balance and, where it may be changed, swaps it for a form in the same place.
 * The form hands its value to toChanges, and InlineEditForm saves the result through updateAccount
 * and closes the form again.
 */
import { useState } from 'react';
import { AccountSource } from '@/api/accounts';
import { formatCurrency } from '@/ui-kit/format';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { accountFormTexts } from '../../accountTexts';
import type { AccountEditorProps } from './AccountNicknameEditor';
import { balanceSchema } from './accountSchemas';
import { EditButton } from './EditButton';
import { InlineEditForm } from './InlineEditForm';

const classNames = {
  form: 'edit-account-balance-form',
  cancel: 'account-edit-cancel-btn',
  save: 'account-edit-save-btn',
};

// What the customer has come for. Large text never breaks it in two.
const balanceClass = styleClass({ fontSize: 'min(2.125rem, 12vw)', lineHeight: 1.2 });

/** Only the balance of an account entered by hand is the customer's to change. */
export function AccountBalanceEditor({ account, canEdit, updateAccount, className }: AccountEditorProps) {
  // Has three states: undefined until the form is first opened, true while it is open, false once
  // it has closed. Only false gives the edit button the focus, so loading the page doesn't move it
  // there.
  const [isEditing, setEditing] = useState<boolean>();
  // Checked for the form as well as for the button, so an open form goes away if the right to edit
  // does.
  const isEditable = canEdit && account.source === AccountSource.Offline;
  const label = accountFormTexts.offline.balanceLabel();
  // With a balance of 120, typing 0 saves { balance: 0 }, since only null and undefined count as
  // empty. An empty field or 120 again gives undefined, and the form closes without a request.
  return (
    <div className={cx('edit-account-balance', className)}>
      {isEditing && isEditable ? (
        <InlineEditForm
          account={account}
          initialValues={{ balance: account.balance }}
          validationSchema={balanceSchema}
          toChanges={({ balance }) => (balance == null || balance === account.balance ? undefined : { balance })}
          updateAccount={updateAccount}
          onClose={() => setEditing(false)}
          names={classNames}
        >
          <Text tag="div" weight="bold" className={balanceClass}>
            <MoneyField name="balance" signed autoFocus placeholder={label} aria-label={label} maxLength={15} />
          </Text>
        </InlineEditForm>
      ) : (
        <>
          <Text weight="bold" className={balanceClass}>
            {formatCurrency(account.balance)}
          </Text>
          {isEditable && <EditButton className="edit-account-balance-btn" autoFocus={isEditing === false} onClick={() => setEditing(true)} />}
        </>
      )}
    </div>
  );
}
