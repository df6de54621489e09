/*
 * Asks for the current password and, twice, for a new one, and sends all three to the profile API.
 * `CredentialForm` provides the layout and the current password field; this form adds the new
 * fields, the schema and the saving. Success is notified and closes the form, while a failure
 * leaves it open.
 */
import type { PasswordChange } from '@/api/profile';
import { mayHaveActed } from '@/core/rest';
import { PasswordComplexityField } from '@/login/public';
import { TextField } from '@/ui-kit/forms/TextField';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { profileApi } from '../profileApi';
import { CredentialForm } from './CredentialForm';
import { passwordChangeSchema } from './credentialSchemas';
import { securityTexts } from './securityTexts';

const { password: texts } = securityTexts;

const initialValues: PasswordChange = { password: '', newPassword: '', confirmNewPassword: '' };

export function PasswordForm({ onClose }: { onClose: () => void }) {
  // Asked again after the request, because the form may have been left while it ran.
  const isShown = useIsShown();
  const save = async (values: PasswordChange) => {
    try {
      await profileApi.changePassword(values);
      notifySuccess({ message: texts.updateSuccessMessage() });
      // A late `onClose` from a form that is gone could shut a drawer that was opened anew.
      if (isShown()) onClose();
    } catch (failure) {
      // After some failures the password may have been changed all the same; the customer then
      // reads `lostAnswer` instead of the failure.
      notifyError({ message: mayHaveActed(failure) ? texts.lostAnswer() : failure, failure });
    }
  };
  return (
    <CredentialForm
      title={texts.formTitle()}
      warning={texts.warning()}
      passwordPlaceholder={texts.currentPasswordPlaceholder()}
      initialValues={initialValues}
      validationSchema={passwordChangeSchema}
      onSubmit={save}
    >
      <PasswordComplexityField
        name="newPassword"
        label={texts.updateModal.newPasswordLabel()}
        placeholder={texts.newPasswordPlaceholder()}
        required
        autoComplete="new-password"
      />
      <TextField
        name="confirmNewPassword"
        type="password"
        label={texts.updateModal.confirmPasswordLabel()}
        placeholder={texts.confirmPasswordPlaceholder()}
        required
        autoComplete="new-password"
      />
    </CredentialForm>
  );
}
