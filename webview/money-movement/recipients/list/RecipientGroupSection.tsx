import { useState } from 'react';
import { List } from '@/ui-kit/layout/List';
import { CollapsibleGroup } from '@/ui-kit/lists/CollapsibleGroup';
import { useDrawnSoFar } from '@/ui-kit/lists/useDrawnSoFar';
import type { RecipientsOfGroup } from '../../model/recipient';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';
import { RecipientGroupEditForm } from './RecipientGroupEditForm';
import { RecipientGroupMenu } from './RecipientGroupMenu';
import { RecipientListItem, type RecipientEntryProps } from './RecipientListItem';

interface RecipientGroupSectionProps extends RecipientEntryProps {
  group: RecipientsOfGroup;
  editable?: boolean;
  isEditing: boolean;
  onEditToggle(isEditing: boolean): void;
}

export function RecipientGroupSection(props: RecipientGroupSectionProps) {
  const { group, editable, isEditing, onEditToggle, ...entry } = props;
  const isHidden = Boolean(group.hidden);
  const [{ isOpen, wasHidden }, setOpening] = useState({ isOpen: !isHidden, wasHidden: isHidden });
  // Hiding a group closes it, showing it opens it.
  if (wasHidden !== isHidden) setOpening({ isOpen: !isHidden, wasHidden: isHidden });

  const [wasEdited, setEdited] = useState(false);
  const drawn = useDrawnSoFar(group.recipients);

  if (isEditing) {
    return (
      <RecipientGroupEditForm
        group={group}
        recipientContentType={entry.recipientContentType}
        onClose={() => onEditToggle(false)}
      />
    );
  }
  const { name, isDefault } = group;
  return (
    <CollapsibleGroup
      title={isHidden ? `${name} - (${recipientGroupsL10n.hidden})` : name}
      isOpen={isOpen}
      onToggle={() => setOpening({ isOpen: !isOpen, wasHidden: isHidden })}
      toggleLabel={isOpen ? recipientGroupsL10n.collapse(name) : recipientGroupsL10n.expand(name)}
      actions={
        editable &&
        !isDefault && (
          <RecipientGroupMenu
            group={group}
            recipientContentType={entry.recipientContentType}
            // After the edit the keyboard stands where it began.
            autoFocus={wasEdited}
            onEdit={() => {
              setEdited(true);
              onEditToggle(true);
            }}
          />
        )
      }
      className="recipient-group"
    >
      <List>
        {drawn.map((recipient) => (
          <RecipientListItem key={recipient.id} {...entry} recipient={recipient} />
        ))}
      </List>
    </CollapsibleGroup>
  );
}
