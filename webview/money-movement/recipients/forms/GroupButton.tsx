import { Plus, Users } from 'lucide-react';
import type { RecipientGroup } from '@/api/money-movement';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useFormState } from '@/ui-kit/forms/formState';
import { Text } from '@/ui-kit/text/Text';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { recipientGroupsL10n as texts } from '../../texts/recipientGroupTexts';
import type { ProviderFormProps } from './providerFormProps';

interface GroupButtonProps extends Pick<ProviderFormProps, 'chooseGroup'> {
  name: string;
}

export function GroupButton({ name, chooseGroup }: GroupButtonProps) {
  const { values, setFieldValue } = useFormState<Record<string, any>>();
  const group = values[name] as RecipientGroup | undefined;
  const open = () => chooseGroup(group, (chosen) => void setFieldValue(name, chosen));
  if (!group) {
    return (
      <TextButton className="add-to-group-btn px-0 mb-3" onClick={open}>
        <Plus size="1.25rem" aria-hidden /> {texts.addRecipientToGroup}
      </TextButton>
    );
  }
  return (
    <div className="mb-3">
      <Text tag="p" mb={0}>
        {addRecipientL10n.forms.group}
      </Text>
      <TextButton className="change-group-btn px-0" aria-label={texts.groupAriaLabel(group.name)} onClick={open}>
        <Users size="1.25rem" aria-hidden /> {group.name}
      </TextButton>
    </div>
  );
}
