import { translate } from '@/core/l10n';
import { TextField } from '@/ui-kit/forms/TextField';
import { PasswordComplexityField } from './PasswordComplexityField';

export function NewPasswordFields({ asksCurrent }: { asksCurrent: boolean }) {
  const common = { type: 'password', maxLength: 256, required: true };
  return (
    <div className="row">
      <div className="col-12 col-md-6">
        {asksCurrent && (
          <TextField
            {...common}
            name="currentPassword"
            label={translate('login.create-password.current.label')}
            placeholder={translate('login.create-password.current.placeholder')}
            autoComplete="current-password"
            autoFocus
          />
        )}
        <PasswordComplexityField
          {...common}
          name="newPassword"
          label={translate('login.create-password.label')}
          placeholder={translate('login.create-password.placeholder')}
          autoComplete="new-password"
          autoFocus={!asksCurrent}
        />
        <TextField
          {...common}
          name="confirmNewPassword"
          label={translate('login.create-password.confirm.label')}
          placeholder={translate('login.create-password.confirm.placeholder')}
          autoComplete="new-password"
        />
      </div>
    </div>
  );
}
