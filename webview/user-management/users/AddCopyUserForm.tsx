/*
 * Asks whether to start a new user from scratch or from an existing one, and passes on the id of
 * the chosen user or undefined. The radio choice steers the rest: it switches the user field on or
 * off, decides whether the schema demands a user, and decides whether the id is handed over.
 */
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { userManagementL10n } from '../userTexts';

/**
 * The constant and the type share a name, so the values and the type come with one import. The
 * values also end the keys of the option labels.
 */
export const AddUserMode = { NewUser: 'new', ExistingUser: 'existing' } as const;
export type AddUserMode = (typeof AddUserMode)[keyof typeof AddUserMode];

export interface CopySource {
  id: string;
  name: string;
}

interface AddCopyUserFormProps {
  users: readonly CopySource[];
  /**
   * Undefined means a user without a template; it is not a cancellation, for which onClose alone
   * is called.
   */
  onSubmit(copyFromUserId?: string): void;
  onClose(): void;
}

const texts = userManagementL10n.widgets.addCopyUserModal;

/**
 * The user is demanded in "existing" mode alone. Otherwise the empty initial value would block the
 * form for a new user, whose user field is disabled.
 */
const rules = schema.object({
  copyUserId: schema
    .string()
    .nullable()
    .when('newOrExisting', ([mode], base) => (mode === AddUserMode.ExistingUser ? base.required(texts.validation.userRequired) : base)),
});

/** Asks whether the new user begins with the rights of another one. */
export default function AddCopyUserForm({ users, onSubmit, onClose }: AddCopyUserFormProps) {
  return (
    <FormContainer<{ newOrExisting: AddUserMode; copyUserId: string }>
      initialValues={{ newOrExisting: AddUserMode.ExistingUser, copyUserId: '' }}
      validationSchema={rules}
      onSubmit={({ newOrExisting, copyUserId }) => {
        // Closing comes first: in AddUserWidget this resets isAsking before the wizard is opened.
        onClose();
        // An id picked earlier can remain in the values after a switch to the new user, so the
        // mode is checked again: "new" with id "42" gives undefined.
        onSubmit(newOrExisting === AddUserMode.ExistingUser && copyUserId ? copyUserId : undefined);
      }}
    >
      {({ values }) => (
        <Form className="add-copy-user-form">
          <RadioGroupField
            name="newOrExisting"
            label={texts.options.label}
            items={[
              { id: 'newUser', value: AddUserMode.NewUser, label: texts.options.optionLabel(AddUserMode.NewUser) },
              { id: 'existingUser', value: AddUserMode.ExistingUser, label: texts.options.optionLabel(AddUserMode.ExistingUser) },
            ]}
          />
          <Text as="p" className="mb-3">
            {texts.helperText.line1}
          </Text>
          <ComboboxField
            name="copyUserId"
            className="user-select"
            label={texts.selectUser}
            placeholder={texts.options.placeholder}
            options={users}
            fieldValue="id"
            optionLabel="name"
            required
            disabled={values.newOrExisting === AddUserMode.NewUser}
          />
          <Text as="p">{texts.helperText.line2}</Text>
          <ModalFormActions
            confirmText={texts.continueButtonText}
            cancelText={texts.cancelButtonText}
            onCancel={onClose}
          />
        </Form>
      )}
    </FormContainer>
  );
}
