import type { RecipientGroup } from '@/api/money-movement';
import { NEW_GROUP_ID } from '../../model/recipient';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';
import { newGroupNameRule } from '../forms/rules';

const { required, unique } = recipientGroupsL10n.edit.validateName;

const nameOfGroup = () => newGroupNameRule().textFieldPattern();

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
