import { Plus } from 'lucide-react';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RecipientGroup } from '@/api/money-movement';
import { writeFailureMessage } from '@/core/rest';
import { Button } from '@/ui-kit/buttons/Button';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { scrollToSelector } from '@/ui-kit/format';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import type { FormActionHelpers } from '@/ui-kit/forms/formState';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { TextField } from '@/ui-kit/forms/TextField';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { notifyError } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { findById, NEW_GROUP_ID } from '../../model/recipient';
import { resolveRecipientGroup } from '../../services/recipientGroups';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { recipientGroupsL10n as texts } from '../../texts/recipientGroupTexts';
import { getRecipientGroupNameSchema } from '../list/groupNameSchema';

interface RecipientGroupPickerProps {
  groupId?: RecipientGroup['id'];
  done: (choice: { group?: RecipientGroup }) => void;
}

/** Stands in place of the form for a moment. */
export function RecipientGroupPicker({ groupId = '', done }: RecipientGroupPickerProps) {
  const groups = useSelector(RecipientsSelectors.getRecipientGroups) ?? [];
  const [selected, select] = useState(String(groupId));
  useEffect(() => scrollToSelector('.recipient-group-picker'), []);

  const addGroup = async ({ name }: { name: string }, { resetForm }: FormActionHelpers<{ name: string }>) => {
    try {
      const { group } = await resolveRecipientGroup({ groupId: NEW_GROUP_ID, newGroupName: name, groups });
      if (group) select(String(group.id));
      resetForm();
    } catch (error) {
      notifyError({ message: writeFailureMessage(error, recipientFieldTexts.yourGroups) });
    }
  };

  return (
    <AutoFocusElement className="recipient-group-picker">
      <RadioGroup
        name="group"
        aria-label={texts.group}
        items={[
          { value: '', label: texts.unassigned },
          ...groups.filter(({ hidden }) => !hidden).map(({ id, name }) => ({ value: String(id), label: name })),
        ]}
        selected={selected}
        onChange={select}
      />
      <FormContainer initialValues={{ name: '' }} validationSchema={schema.object({ name: getRecipientGroupNameSchema(groups) })} onSubmit={addGroup}>
        <Form className="d-flex align-items-start my-4">
          <TextField name="name" placeholder={texts.add.newGroup} maxLength={128} className="flex-grow-1 mr-2" />
          <SubmitButton outlined aria-label={texts.add.newGroupBtn}>
            <Plus size="1.25rem" aria-hidden />
          </SubmitButton>
        </Form>
      </FormContainer>
      <Button block color="callToAction" onClick={() => done({ group: findById(groups, selected) })}>
        {texts.add.save}
      </Button>
    </AutoFocusElement>
  );
}
