/*
 * Edits one group of recipients in place of its normal section. The name is an ordinary form value
 * that is sent on submit, whereas adding and removing members run as separate requests while the
 * form stays open. Groups and recipients come from the store, so the rows and the choices follow
 * its changes. Cancelling therefore drops only an unsaved name and does not undo changes of
 * membership.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { endpointOptionLabel } from '@/ui-kit/format';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Card } from '@/ui-kit/layout/Card';
import { List } from '@/ui-kit/layout/List';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import type { AddRecipientType } from '../../model/enumerations';
import { groupRecipients, type RecipientsOfGroup } from '../../model/recipient';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';
import { notifySaveFailure } from '../notifySaveFailure';
import { addToGroup, changeGroup } from './groupChanges';
import { getRecipientGroupNameSchema } from './groupNameSchema';
import { RecipientListItem } from './RecipientListItem';

interface RecipientGroupEditFormProps {
  group: RecipientsOfGroup;
  recipientContentType: AddRecipientType;
  onClose(): void;
}

const texts = recipientGroupsL10n.edit;

/** Payees that are in none of the customer's groups. */
const isFree = ({ id }: RecipientsOfGroup) => id === 'COMPANY' || id === 'PERSON';

/** Renames a group. Whoever is taken out of it or put into it is saved at once. */
export function RecipientGroupEditForm({ group, recipientContentType, onClose }: RecipientGroupEditFormProps) {
  // Used only for the name rules; the group being edited comes in as a prop.
  const groups = useSelector(RecipientsSelectors.getRecipientGroups);
  const recipients = useSelector(RecipientsSelectors.getRecipients);
  // Grouping everybody first and keeping the two free groups leaves those who can still be added,
  // flattened into id and label pairs for the select field. Until the recipients are loaded the
  // list is empty.
  const candidates = useMemo(
    () =>
      groupRecipients(recipients ?? [])
        .filter(isFree)
        .flatMap((free) => free.recipients)
        .map((recipient) => ({ id: recipient.id, label: endpointOptionLabel(recipient) })),
    [recipients],
  );
  // Built again when the groups or this group change, so that the name is checked against current
  // data.
  const rules = useMemo(() => schema.object({ name: getRecipientGroupNameSchema(groups, group) }), [groups, group]);
  // Undefined when nobody is free, which is why the initial value below falls back to an empty
  // string.
  const [first] = candidates;

  const save = async (values: { name: string }) => {
    // Surrounding blanks do not count as a change: " Family " for a group called "Family" sends no
    // request and just closes the form.
    const name = values.name.trim();
    try {
      // Closing waits for the request. If it fails, the next line is skipped and the form stays
      // open with the typed name.
      if (name !== group.name) await changeGroup({ ...group, name });
      onClose();
    } catch (error) {
      // The error ends here, so the submit handler itself does not reject.
      notifySaveFailure(error, recipientContentType);
    }
  };
  // Adding goes past the form's submit, so neither the name rules nor closing the form are
  // involved. The returned promise lets the button follow the request, and a failure is reported
  // without rejecting it.
  const add = (recipientId: string) =>
    addToGroup(recipientId, group).catch((error) => notifySaveFailure(error, recipientContentType));

  return (
    <FormContainer initialValues={{ name: group.name, newRecipient: first?.id ?? '' }} validationSchema={rules} onSubmit={save}>
      {({ values }) => {
        // Whoever was chosen is in the group now; then the next one stands there.
        const chosen = candidates.find(({ id }) => id === values.newRecipient) ?? first;
        // With A, B and C free and A selected, adding A takes it out of the candidates. The form
        // value still says A, the lookup fails and B is used for both the placeholder and the next
        // click. Once nobody is free, the select field and its button disappear.
        return (
          <Form className="recipient-group-form">
            <Card className="mb-3">
              <AutoFocusElement>
                <Text tag="h2" size="h3" weight="bold" mb={3}>
                  {texts.formHeading}
                </Text>
              </AutoFocusElement>
              <TextField name="name" label={texts.name} placeholder={texts.name} maxLength={128} required />
              {group.recipients.length > 0 && (
                <Text tag="p" weight="bold" mt={3} mb={2}>
                  {texts.removePayee}
                </Text>
              )}
              <List>
                {group.recipients.map((recipient) => (
                  <RecipientListItem
                    key={recipient.id}
                    recipient={recipient}
                    recipientContentType={recipientContentType}
                    isEditing
                  />
                ))}
              </List>
              {chosen && (
                <div className="d-flex align-items-end mt-3">
                  <SelectField
                    name="newRecipient"
                    label={texts.addPayee}
                    placeholder={chosen.label}
                    options={candidates}
                    optionLabel="label"
                    fieldValue="id"
                    className="flex-grow-1"
                  />
                  <AsyncButton text color="callToAction" className="add-to-group" onClick={() => add(chosen.id)}>
                    {texts.addToGroup}
                  </AsyncButton>
                </div>
              )}
              <FormActions submitLabel={texts.save} cancelLabel={texts.cancel} onCancel={onClose} />
            </Card>
          </Form>
        );
      }}
    </FormContainer>
  );
}
