/*
 * Lets the customer change the login name after entering the current password. CredentialForm gets
 * the schema and save, which sends the values, puts the new name into the session and closes the
 * form. When the outcome is unknown, the profiles are read again instead.
 */
import type { LoginIdChange } from '@/api/profile';
import { useAction } from '@/core/actions';
import { mayHaveActed } from '@/core/rest';
import { fetchProfiles, updateLoginId } from '@/core/session';
import { UsernameComplexityField } from '@/login/public';
import { TextField } from '@/ui-kit/forms/TextField';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { profileApi } from '../profileApi';
import { CredentialForm } from './CredentialForm';
import { usernameChangeSchema } from './credentialSchemas';
import { CurrentUsername } from './CurrentUsername';
import { securityTexts } from './securityTexts';

const { username: texts } = securityTexts;

/**
 * Outside the component, so each render passes the same object.
 */
const initialValues: LoginIdChange = { password: '', newLoginId: '', confirmNewLoginId: '' };

export function UsernameForm({ onClose }: { onClose: () => void }) {
  const changeLoginId = useAction(updateLoginId);
  const reloadProfiles = useAction(fetchProfiles);
  const isShown = useIsShown();

  const save = async (values: LoginIdChange) => {
    try {
      // Has to come first: the session takes the new name only after the server has accepted it.
      await profileApi.changeLoginId(values);
      notifySuccess({ message: texts.updateSuccessMessage() });
      // Runs even if the form has been left meanwhile, as the name has changed all the same.
      changeLoginId(values.newLoginId);
      // The customer may have left during the request; onClose is then not called again.
      if (isShown()) onClose();
    } catch (failure) {
      notifyError({ message: mayHaveActed(failure) ? texts.lostAnswer() : failure, failure });
      // The server may hold the old name or the new one, so the profiles decide. After any other
      // failure the session keeps its name and nothing is read.
      if (mayHaveActed(failure)) reloadProfiles();
    }
  };
  return (
    <CredentialForm
      title={texts.drawer.formTitle()}
      above={<CurrentUsername />}
      warning={texts.drawer.warning()}
      passwordPlaceholder={texts.drawer.currentPasswordPlaceholder()}
      initialValues={initialValues}
      validationSchema={usernameChangeSchema}
      onSubmit={save}
    >
      <UsernameComplexityField
        name="newLoginId"
        label={texts.updateModal.newUsernameLabel()}
        placeholder={texts.drawer.newUsernamePlaceholder()}
        required
        autoComplete="off"
        autoCapitalize="none"
        spellCheck={false}
      />
      <TextField
        name="confirmNewLoginId"
        label={texts.updateModal.confirmUsernameLabel()}
        placeholder={texts.drawer.confirmUsernamePlaceholder()}
        required
        autoComplete="off"
        autoCapitalize="none"
        spellCheck={false}
      />
    </CredentialForm>
  );
}
