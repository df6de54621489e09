import { useState } from 'react';
import type { Recipient } from '@/api/money-movement';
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
  /** Those of all groups that the list shows by now. */
  drawn: ReadonlySet<Recipient>;
  /** Whoever was found is shown, in a hidden group, too. */
  isSearching: boolean;
  editable?: boolean;
  isEditing: boolean;
  onEditToggle(isEditing: boolean): void;
}

/** A long group that was closed opens little by little. */
const Rows = ({ recipients, ...entry }: RecipientEntryProps & { recipients: Recipient[] }) =>
  useDrawnSoFar(recipients).map((recipient) => <RecipientListItem key={recipient.id} {...entry} recipient={recipient} />);

export function RecipientGroupSection(props: RecipientGroupSectionProps) {
  const { group, drawn, isSearching, editable, isEditing, onEditToggle, ...entry } = props;
  const isHidden = Boolean(group.hidden);
  const start = { isOpen: !isHidden || isSearching, isHidden, isSearching };
  const [opening, setOpening] = useState(start);
  // Hiding a group closes it, showing it opens it.
  if (opening.isHidden !== isHidden || opening.isSearching !== isSearching) setOpening(start);
  const { isOpen } = opening;

  const [wasEdited, setEdited] = useState(false);

  if (isEditing) {
    return (
      <RecipientGroupEditForm
        group={group}
        recipientContentType={entry.recipientContentType}
        onClose={() => onEditToggle(false)}
      />
    );
  }
  const { name, recipients, isDefault } = group;
  return (
    <CollapsibleGroup
      title={isHidden ? `${name} - (${recipientGroupsL10n.hidden})` : name}
      isOpen={isOpen}
      onToggle={() => setOpening({ ...start, isOpen: !isOpen })}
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
        <Rows {...entry} recipients={recipients.filter((recipient) => drawn.has(recipient))} />
      </List>
    </CollapsibleGroup>
  );
}
