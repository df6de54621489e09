/*
 * Gives a group its menu for editing, hiding and deleting. Editing is handed to the parent, hiding
 * is saved directly, and deleting first asks in a dialog. Failures of both requests go through the
 * same notification, and the group shown changes only through its prop.
 */
import { Ellipsis } from 'lucide-react';
import { useState } from 'react';
import type { RecipientGroup } from '@/api/money-movement';
import { DropdownMenuButton, type MenuItem } from '@/ui-kit/forms/DropdownMenuButton';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import type { AddRecipientType } from '../../model/enumerations';
import { recipientGroupsL10n as texts } from '../../texts/recipientGroupTexts';
import { notifySaveFailure } from '../notifySaveFailure';
import { changeGroup, deleteGroup } from './groupChanges';

interface RecipientGroupMenuProps {
  group: RecipientGroup;
  recipientContentType: AddRecipientType;
  autoFocus?: boolean;
  onEdit(): void;
}

/**
 * One shared array, so the menu gets the same empty list on each render while saving.
 */
const noItems: MenuItem<string>[] = [];

export function RecipientGroupMenu({ group, recipientContentType, autoFocus, onEdit }: RecipientGroupMenuProps) {
  // Covers hiding and showing only; the deletion is handed to the dialog as a promise.
  const [isSaving, run] = useSingleRun();
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const showFailure = (error: unknown) => notifySaveFailure(error, recipientContentType);

  // The keys have to match the item ids below, because a click looks up its action by id without a
  // fallback.
  const actions: Record<string, () => void> = {
    edit: onEdit,
    // Sends the whole group with the flag reversed; a group without the flag counts as shown and
    // becomes hidden.
    hide: () => run(() => changeGroup({ ...group, hidden: !group.hidden }).catch(showFailure)),
    delete: () => setAsking(true),
  };
  const items = [
    { id: 'edit', text: texts.edit.editBtnLabel },
    { id: 'hide', text: group.hidden ? texts.edit.unhide : texts.edit.hide },
    { id: 'delete', text: texts.edit.delete },
  ];
  // For a deletion the failure is caught before the dialog is told to close, so it closes after
  // success and failure alike. A failed deletion has to be started again from the menu.
  return (
    <>
      {/* While a change is saved, the button keeps the focus but opens nothing. */}
      <DropdownMenuButton<string>
        text
        removeArrow
        autoFocus={autoFocus}
        className="recipient-group-menu"
        aria-label={texts.editButton}
        aria-disabled={isSaving}
        items={isSaving ? noItems : items}
        onItemClick={(id) => actions[id]!()}
      >
        <Ellipsis aria-hidden />
      </DropdownMenuButton>
      <ConfirmModal
        isOpen={isAsking}
        title={texts.delete.title}
        text={texts.delete.text}
        confirmText={texts.delete.submit}
        cancelText={texts.delete.cancel}
        onConfirm={() => deleteGroup(group.id).catch(showFailure).then(close)}
        onClose={close}
      />
    </>
  );
}
