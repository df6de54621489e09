/*
 * Renders one e-mail address of the form, with a delete button and an out-of-band switch where
 * they apply. The contact passed in supplies the label and flags, while the fields find their
 * values in the form by name. Deleting replaces the form's values as a whole.
 */
import type { ContactLists, ProfileContact } from '@/api/profile';
import { useFormState } from '@/ui-kit/forms/formState';
import { TextField } from '@/ui-kit/forms/TextField';
import { ToggleField } from '@/ui-kit/forms/ToggleField';
import { profileL10n } from '../profileL10n';
import { ContactEntryFrame } from './ContactEntryFrame';
import { contactFormHelper } from './contactFormHelper';
import { contactSettings } from './contactSettings';

const { contacts: texts } = profileL10n;

interface Props {
  emailContactItem: ProfileContact;
  /** The entry's place in the form's values. */
  inputName: string;
  /**
   * Has to be the same position as the one in inputName, since deleting goes by it.
   */
  index: number;
  allowAutoFocus: boolean;
}

export function EmailEntry({ emailContactItem, inputName, index, allowAutoFocus }: Props) {
  const { values, setValues } = useFormState<ContactLists>();
  // An entry without an id was added in this form; only such a one may take the focus.
  const { id, type, subType, primary, readOnly } = emailContactItem;
  const label = texts.label(type, subType);
  const remove = () => void setValues(contactFormHelper.deleteEmail(values, index));
  // A primary or read-only address cannot be deleted. A read-only one is not required either, as
  // the customer could not fill it in.
  return (
    <ContactEntryFrame
      label={label}
      onDelete={primary || readOnly ? undefined : remove}
      field={
        <TextField
          name={`${inputName}.value`}
          label={label}
          type="email"
          autoComplete="off"
          autoFocus={allowAutoFocus && id === undefined}
          required={primary && !readOnly}
          disabled={readOnly}
        />
      }
    >
      {contactSettings().isOOBEnabled && (
        <ToggleField
          name={`${inputName}.outOfBand`}
          id={`toggleOutOfBand-${subType}-${index}`}
          label={texts.outOfBand()}
          disabled={readOnly}
        />
      )}
    </ContactEntryFrame>
  );
}
