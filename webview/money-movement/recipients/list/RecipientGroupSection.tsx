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
  /** Whoever was found is shown, in a closed group, too. */
  searchTerm: string;
  editable?: boolean;
  isEditing: boolean;
  onEditToggle(isEditing: boolean): void;
}

/** A long group that was closed opens little by little. */
const Rows = ({ recipients, ...entry }: RecipientEntryProps & { recipients: Recipient[] }) =>
  useDrawnSoFar(recipients).map((recipient) => <RecipientListItem key={recipient.id} {...entry} recipient={recipient} />);

export function RecipientGroupSection(props: RecipientGroupSectionProps) {
  const { group, drawn, searchTerm, editable, isEditing, onEditToggle, ...entry } = props;
  const isHidden = Boolean(group.hidden);
  const [opening, setOpening] = useState({ isHidden, isOpen: !isHidden, searchTerm, isSearched: searchTerm !== '' });
  // Hiding a group closes it, showing it opens it.
  if (opening.isHidden !== isHidden) setOpening({ ...opening, isHidden, isOpen: !isHidden });
  // After a search it is again as the customer has left it.
  else if (opening.searchTerm !== searchTerm) setOpening({ ...opening, searchTerm, isSearched: searchTerm !== '' });
  const isOpen = opening.isOpen || opening.isSearched;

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
  if (recipients.length === 0) return null;
  return (
    <CollapsibleGroup
      title={isHidden ? `${name} - (${recipientGroupsL10n.hidden})` : name}
      isOpen={isOpen}
      onToggle={() => setOpening({ ...opening, isOpen: !isOpen, isSearched: false })}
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
