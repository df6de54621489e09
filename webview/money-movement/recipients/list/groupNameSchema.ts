import type { RecipientGroup } from '@/api/money-movement';
import { schema } from '@/ui-kit/validation';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';

/** The rule for a group's name; the edited group may keep its own. */
export function getRecipientGroupNameSchema(groups: readonly RecipientGroup[] = [], edited?: RecipientGroup) {
  const { required, range, unique } = recipientGroupsL10n.edit.validateName;
  const taken = groups.map(({ name }) => name).filter((name) => name !== edited?.name);
  const isFree = (name?: string | null) => !taken.some((other) => other.trim().toLowerCase() === name?.toLowerCase());
  return schema
    .string()
    .trim()
    .required(required)
    .min(2, range)
    .max(128, range)
    .textFieldPattern()
    .test('unique', unique, (name) => !name || isFree(name));
}
