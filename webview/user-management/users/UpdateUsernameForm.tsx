/*
 * Collects the password and a new username, typed twice, and closes itself once the caller reports
 * that the change is finished. FormContainer checks the values against the schema and hands them
 * to submit, which waits for the caller's answer. What the answer means for the user, such as an
 * error message, is left to the caller.
 */
import { translateTextTable } from '@/core/l10n';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';

/** The words are those that customers know from changing their own, but for what is different here. */
const texts = translateTextTable({
  passwordLabel: 'user-management.userManagement.details.securitySection.username.updateModal.passwordLabel',
  passwordRequired: 'user-management.userManagement.details.securitySection.username.updateModal.passwordRequired',
  newLabel: 'settings.security.username.new.label',
  newRequired: 'settings.security.username.new.required',
  confirmLabel: 'settings.security.username.confirm.label',
  confirmRequired: 'settings.security.username.confirm.required',
  validateConfirm: 'settings.security.username.confirm.different',
  warning: 'user-management.userManagement.details.securitySection.username.updateModal.warning',
  cancel: 'user-management.userManagement.widgets.addCopyUserModal.cancelButtonText',
  save: 'settings.security.btn.save',
});

/**
 * The fields are named like the inputs and the schema entries; all three must be renamed together,
 * or a value loses its rule or its input.
 */
export interface UsernameChange {
  password: string;
  newLoginId: string;
  confirmNewLoginId: string;
}

/**
 * A function, so the messages are read when the form renders and not when the module loads. The
 * pattern applies to the new name alone, as the repetition has to equal it anyway.
 */
const usernameChangeSchema = () =>
  schema.object({
    password: schema.string().required(texts.passwordRequired),
    newLoginId: schema.string().required(texts.newRequired).usernamePattern(),
    confirmNewLoginId: schema.string().required(texts.confirmRequired).equalTo('newLoginId', texts.validateConfirm),
  });

export interface UpdateUsernameFormProps {
  /** True when there is nothing left to do here. */
  onSubmit(values: UsernameChange): Promise<boolean>;
  /**
   * Also called after a successful change, so it must do no more than close and must not undo
   * anything.
   */
  onCancel(): void;
}

export default function UpdateUsernameForm({ onSubmit, onCancel }: UpdateUsernameFormProps) {
  // Lets submit find out, after its wait, whether the form is still on the screen.
  const isShown = useIsShown();
  const submit = async (values: UsernameChange) => {
    // The order matters: isShown is asked after the answer has come, since the form may have been
    // closed meanwhile and onCancel would then run a second time. With false the form stays open
    // and keeps what was typed.
    if ((await onSubmit(values)) && isShown()) onCancel();
  };
  return (
    <FormContainer<UsernameChange>
      initialValues={{ password: '', newLoginId: '', confirmNewLoginId: '' }}
      validationSchema={usernameChangeSchema()}
      onSubmit={submit}
    >
      <Form className="update-username-form">
        <TypedGuard />
        <TextField type="password" name="password" className="current-password-field" label={texts.passwordLabel} autoComplete="current-password" required />
        <TextField
          name="newLoginId"
          className="new-username-field"
          label={texts.newLabel}
          autoComplete="off"
          autoCapitalize="none"
          spellCheck={false}
          required
        />
        <TextField
          name="confirmNewLoginId"
          className="confirm-new-username-field"
          label={texts.confirmLabel}
          autoComplete="off"
          autoCapitalize="none"
          spellCheck={false}
          required
        />
        <Text as="p" className="update-username-warning">
          {texts.warning}
        </Text>
        <ModalFormActions confirmText={texts.save} cancelText={texts.cancel} onCancel={onCancel} />
      </Form>
    </FormContainer>
  );
}
