/*
 * Offers the user's other profiles in a menu and asks for confirmation before the switch. A choice
 * in the menu only stores an id; that id opens the dialog, and its confirmation hands the id to
 * `switchProfile`.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { profileSwitchTexts } from '@/core/l10n';
import { getActiveProfile, getProfiles } from '@/core/session';
import { DropdownMenuButton } from '@/ui-kit/forms/DropdownMenuButton';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { switchProfile } from './switchProfile';

/** Lets a user with several profiles go on as another one. */
export function ProfileSwitcher() {
  const profiles = useSelector(getProfiles) ?? [];
  const active = useSelector(getActiveProfile);
  // Also the open state of the dialog: undefined means closed, so the two can't disagree.
  const [chosenId, setChosenId] = useState<number>();
  // Stands after the hooks, since React needs the same hooks in every render.
  if (profiles.length < 2) return null;

  const close = () => setChosenId(undefined);
  // Closing first loses nothing: `chosenId` is this render's constant and keeps its number after
  // the state is reset.
  const confirm = () => {
    close();
    if (chosenId !== undefined) switchProfile(chosenId);
  };
  return (
    <div className="switch-profile">
      <DropdownMenuButton
        color="callToAction"
        title={profileSwitchTexts.menuButton()}
        items={profiles.filter(({ id }) => id !== active?.id).map(({ id, name }) => ({ id: Number(id), text: name }))}
        onItemClick={setChosenId}
      >
        {active?.name}
      </DropdownMenuButton>
      <ConfirmModal
        isOpen={chosenId !== undefined}
        onClose={close}
        comesFirst
        title={profileSwitchTexts.confirmationTitle()}
        text={profileSwitchTexts.confirmationText()}
        confirmText={profileSwitchTexts.confirm()}
        onConfirm={confirm}
        cancelText={profileSwitchTexts.cancel()}
      />
    </div>
  );
}
