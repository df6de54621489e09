/*
 * Edits what belongs to the customer's own view of a recipient: nickname, preferred account,
 * employee id and group. The form starts from the recipient on the page, and on submit save reads
 * the record again, merges the edits into it and passes on the parts that differ. Which fields
 * appear depends on the recipient and the profile, but hidden ones keep their initial value and
 * therefore count as unchanged.
 */
import type { Recipient } from '@/api/money-movement';
import { EndpointType } from '@/api/money-movement-values';
import { getState } from '@/core/global';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { keepOthersChanges } from '@/ui-kit/forms/keepOthersChanges';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { schema } from '@/ui-kit/validation';
import type { AddRecipientType } from '../../model/enumerations';
import { isBusinessProfile, isRecipientGroupsEnabled } from '../../model/recipient';
import { resolveRecipientGroup } from '../../services/recipientGroups';
import { fetchRecipient } from '../../services/recipientServices';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { recipientL10n as texts } from '../../texts/recipientTexts';
import { FieldCell, FieldGrid } from '../forms/FieldGrid';
import { PreferredAccountField } from '../forms/PreferredAccountField';
import { RecipientGroupField } from '../forms/RecipientGroupField';
import { einSchema, nicknameRule, orHeld } from '../forms/rules';
import { newGroupNameSchema } from '../list/groupNameSchema';
import { notifySaveFailure } from '../notifySaveFailure';
import { changeRecipient } from './recipientChanges';
import { showPreferredAccount } from './recipientRules';

interface EditRecipientFormProps {
  recipient: Recipient;
  recipientContentType: AddRecipientType;
  onUpdate(): void;
}

/**
 * Absent values are held as empty strings, and ids may be numbers or strings; the comparisons in
 * getNewGroup and save allow for both.
 */
interface EditedValues {
  nickname: string;
  preferredAccountId: string | number;
  employeeId: string;
  groupId: number | string;
  newGroupName: string;
}

/**
 * The default group counts as no group, so it is the empty choice in the field.
 */
const ownGroupId = ({ group }: Recipient) => (group.isDefault ? '' : group.id);

/** The group when another one was chosen, null when the recipient is taken out of its own. */
async function getNewGroup(recipient: Recipient, { groupId, newGroupName }: EditedValues) {
  // Compared as strings, so that 7 from the record and '7' from the field are the same group.
  // Undefined means untouched and must stay distinct from the null below, which removes the
  // recipient from its group.
  if (String(groupId) === String(ownGroupId(recipient))) return undefined;
  if (groupId === '') return null;
  const groups = RecipientsSelectors.getRecipientGroups(getState());
  return (await resolveRecipientGroup({ groupId, newGroupName, groups })).group;
}

/**
 * Built from the initial values, not from those being typed, so each rule knows what the record
 * already held.
 */
const createRules = ({ nickname, employeeId }: EditedValues) =>
  schema.object({
    nickname: orHeld(nickname, nicknameRule()),
    employeeId: orHeld(employeeId, einSchema()),
    newGroupName: newGroupNameSchema,
  });

/**
 * The bank takes the whole record, with an account that the form doesn't show: only what was changed here is laid over
 * the record as it is now.
 */
async function save(shown: Recipient, values: EditedValues) {
  const { nickname, preferredAccountId, employeeId } = values;
  // A copy of what the customer saw with the edits laid on top; shown itself stays as it was,
  // because it is the base of the comparison below.
  const edited = { ...shown, nickname: nickname.trim(), provider: { ...shown.provider, employeeId } };
  // The order matters: the state first shown, the edited state, the state now. If the read fails,
  // the save ends here, before a group is resolved or anything is sent.
  const recipient = keepOthersChanges<Recipient>(shown, edited, await fetchRecipient(shown.id));
  // Provider and preferred account are added as separate changes only if they differ from what was
  // shown. The fallback to '' matters: a recipient without an employee id has undefined on record
  // and '' in the form, which would otherwise pass for a change. Account ids are compared as
  // strings, so 12 and '12' are equal.
  return changeRecipient({
    recipient: { ...recipient, preferredAccountId },
    group: await getNewGroup(shown, values),
    ...(employeeId !== (shown.provider.employeeId ?? '') && { provider: recipient.provider }),
    ...(String(preferredAccountId) !== String(shown.preferredAccountId ?? '') && { preferredAccountId }),
  });
}

export function EditRecipientForm({ recipient, recipientContentType, onUpdate }: EditRecipientFormProps) {
  const { id, type, nickname = '', preferredAccountId = '', provider } = recipient;
  const initialValues: EditedValues = {
    nickname,
    preferredAccountId,
    employeeId: provider.employeeId ?? '',
    groupId: ownGroupId(recipient),
    newGroupName: '',
  };
  return (
    <FormContainer<EditedValues>
      initialValues={initialValues}
      validationSchema={createRules(initialValues)}
      onSubmit={async (values) => {
        // The error ends here, so the entered values stay in the form for another try, and
        // onUpdate runs only after a completed save.
        try {
          await save(recipient, values);
          onUpdate();
        } catch (error) {
          notifySaveFailure(error, recipientContentType);
        }
      }}
    >
      <Form className="edit-recipient-form">
        <TypedGuard />
        <FieldGrid>
          <FieldCell>
            <TextField name="nickname" label={texts.nickname} placeholder={texts.nickname} maxLength={30} />
          </FieldCell>
          {showPreferredAccount(recipient) && (
            <FieldCell>
              <PreferredAccountField
                name="preferredAccountId"
                label={texts.preferredAccount}
                recipient={{ id, type, transferMethod: provider.transferMethod! }}
              />
            </FieldCell>
          )}
          {isBusinessProfile() && type === EndpointType.Person && (
            <FieldCell>
              <TextField name="employeeId" label={texts.employeeId} maxLength={15} />
            </FieldCell>
          )}
          {isRecipientGroupsEnabled() && <RecipientGroupField />}
        </FieldGrid>
        <SubmitButton block color="callToAction" className="mt-3">
          {texts.saveButton}
        </SubmitButton>
      </Form>
    </FormContainer>
  );
}
