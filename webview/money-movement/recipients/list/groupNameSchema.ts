import type { RecipientGroup } from '@/api/money-movement';
import { schema } from '@/ui-kit/validation';
import { NEW_GROUP_ID } from '../../model/recipient';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';

const { required, range, unique } = recipientGroupsL10n.edit.validateName;

/** An empty name is not too short but missing, where one is asked for. */
const nameOfGroup = () =>
  schema.string().trim().matches(/^.{2,128}$/, { message: range, excludeEmptyString: true }).textFieldPattern();

/** The name of a group that is made together with something else; asked for once a new group was chosen. */
export const newGroupNameSchema = nameOfGroup().when('groupId', ([groupId], name) =>
  groupId === NEW_GROUP_ID ? name.required(required) : name,
);

/** The rule for a group's name; the edited group may keep its own. */
export function getRecipientGroupNameSchema(groups: readonly RecipientGroup[] = [], edited?: RecipientGroup) {
  const taken = groups.map(({ name }) => name).filter((name) => name !== edited?.name);
  const isFree = (name?: string | null) => !taken.some((other) => other.trim().toLowerCase() === name?.toLowerCase());
  return nameOfGroup()
    .required(required)
    .test('unique', unique, (name) => !name || isFree(name));
}
