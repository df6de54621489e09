/*
 * Shows an account's name as the page's heading and, with canEdit, lets the customer replace it by
 * a nickname. While the form is open, the heading stays in the page for screen readers only.
 * InlineEditForm does the saving and closes the form through onClose.
 */
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { TextField } from '@/ui-kit/forms/TextField';
import { cx } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { accountFormTexts } from '../../accountTexts';
import { ACCOUNT_NAME_MAX_LENGTH, nicknameSchema } from './accountSchemas';
import { EditButton } from './EditButton';
import { InlineEditForm } from './InlineEditForm';

/**
 * Also the props of AccountBalanceEditor, so a change here reaches both.
 */
export interface AccountEditorProps {
  account: Account;
  /**
   * Leave to edit as the parent sees it; an editor may narrow it further.
   */
  canEdit: boolean;
  updateAccount(account: Account): void;
  className?: string;
}

const classNames = {
  form: 'edit-account-name-form',
  cancel: 'edit-account-cancel-btn',
  save: 'edit-account-save-btn',
};

export function AccountNicknameEditor({ account, canEdit, updateAccount, className }: AccountEditorProps) {
  // Undefined means never opened, false means closed again; only the latter returns the focus to
  // the edit button.
  const [isEditing, setEditing] = useState<boolean>();
  const title = account.nickname || account.name;
  const label = accountFormTexts.nameLabel();
  return (
    <div className={cx('edit-account-name', className)}>
      {isEditing && canEdit ? (
        <InlineEditForm
          account={account}
          initialValues={{ nickname: title }}
          validationSchema={nicknameSchema}
          toChanges={({ nickname: typed }) => {
            // Trimmed before comparing: with the nickname "Car", typing " Car " counts as no
            // change.
            const nickname = typed.trim();
            // An empty name is never sent: undefined closes the form and the old name stays.
            return nickname && nickname !== account.nickname ? { nickname } : undefined;
          }}
          updateAccount={updateAccount}
          onClose={() => setEditing(false)}
          names={classNames}
        >
          <h1 className="visually-hidden">{title}</h1>
          <Text tag="div" size="lg" weight="bold">
            <TextField name="nickname" autoFocus placeholder={label} aria-label={label} maxLength={ACCOUNT_NAME_MAX_LENGTH} />
          </Text>
        </InlineEditForm>
      ) : (
        <>
          <Text tag="h1" size="lg" weight="bold">
            {title}
          </Text>
          {canEdit && <EditButton className="edit-account-name-btn" autoFocus={isEditing === false} onClick={() => setEditing(true)} />}
        </>
      )}
    </div>
  );
}
