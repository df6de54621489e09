/*
 * Lets a form assign a recipient to an existing group or to a new one named on the spot. Both
 * answers live in the surrounding form's values, so the component has to be rendered inside a form
 * that uses these field names. A reserved id marks the choice of a new group and brings up the
 * name field.
 */
import { useSelector } from 'react-redux';
import type { RecipientGroup } from '@/api/money-movement';
import { useFormState } from '@/ui-kit/forms/formState';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { NEW_GROUP_ID } from '../../model/recipient';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { addRecipientL10n } from '../../texts/recipientFormTexts';

export interface GroupValues {
  groupId?: RecipientGroup['id'];
  newGroupName?: string;
}

const texts = addRecipientL10n.forms;

/** One of the customer's groups, or the name of a new one. The new group is made when the recipient is saved. */
export function RecipientGroupField({ required }: { required?: boolean }) {
  const groups = useSelector(RecipientsSelectors.getRecipientGroups);
  const { values, setFieldValue } = useFormState<GroupValues>();
  // Without groups in the store there is nothing to choose from, so the field is left out. An
  // empty array still offers the new group.
  if (!groups) return null;

  // Typing " family " when "Family" exists selects that group on leaving the field. The id is then
  // no longer the reserved one, so the name field goes away, and its text is cleared so that it
  // does not linger in the values.
  const chooseExisting = () => {
    const name = values.newGroupName?.trim().toLowerCase();
    const existing = groups.find((group) => group.name.toLowerCase() === name);
    if (!existing) return;
    void setFieldValue('groupId', existing.id);
    void setFieldValue('newGroupName', '');
  };
  return (
    <>
      <SelectField<RecipientGroup>
        name="groupId"
        label={texts.group}
        options={[...groups, { id: NEW_GROUP_ID, name: texts.newGroupSelection }]}
        optionLabel="name"
        fieldValue="id"
        required={required}
      />
      {values.groupId === NEW_GROUP_ID && (
        <TextField name="newGroupName" label={texts.newGroup} maxLength={128} required onBlur={chooseExisting} />
      )}
    </>
  );
}
