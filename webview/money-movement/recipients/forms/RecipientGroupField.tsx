import { useSelector } from 'react-redux';
import type { RecipientGroup } from '@/api/money-movement';
import { useFormState } from '@/ui-kit/forms/formState';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { NEW_GROUP_ID } from '../../model/recipient';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { FieldCell } from './FieldGrid';

const texts = addRecipientL10n.forms;

/** Puts the recipient into a group, or into a new one. Nothing while the groups aren't known. */
export function RecipientGroupField({ required = false }: { required?: boolean }) {
  const groups = useSelector(RecipientsSelectors.getRecipientGroups);
  const { values, setFieldValue } = useFormState<{ groupId?: number | string }>();
  if (!groups) return null;

  const takeExisting = (name: string) => {
    const same = groups.find((group) => group.name.trim().toLowerCase() === name.trim().toLowerCase());
    if (!same) return;
    void setFieldValue('groupId', same.id);
    void setFieldValue('newGroupName', '');
  };
  return (
    <>
      <FieldCell weight={2}>
        <SelectField<RecipientGroup>
          name="groupId"
          label={texts.group}
          options={[...groups, { id: NEW_GROUP_ID, name: texts.newGroupSelection }]}
          optionLabel="name"
          fieldValue="id"
          required={required}
          allowClear={!required}
        />
      </FieldCell>
      {values.groupId === NEW_GROUP_ID && (
        <FieldCell weight={2}>
          <TextField
            name="newGroupName"
            label={texts.newGroup}
            maxLength={128}
            onBlur={({ target }) => takeExisting(target.value)}
          />
        </FieldCell>
      )}
    </>
  );
}
