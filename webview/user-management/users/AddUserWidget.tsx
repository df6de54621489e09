/*
 * Offers a tile that starts the wizard for a new user, either directly or after asking whom to
 * copy. The press handler picks the way, and the answer of AddCopyUserForm ends in the same start
 * function as a direct press.
 */
import { UserPlus } from 'lucide-react';
import { useState } from 'react';
import { hasPermission } from '@/core/settings';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { Modal } from '@/ui-kit/widgets/Modal';
import { userManagementL10n } from '../userTexts';
import { openUserWizard, type UserWizardProps } from '../wizard/openUserWizard';
import type { CopySource } from './AddCopyUserForm';
import { userManagementSettings } from './userSettings';

const AddCopyUserForm = lazyPage(() => import('./AddCopyUserForm'));

interface AddUserWidgetProps extends Pick<UserWizardProps, 'onComplete'> {
  /** Whom one may copy. */
  users?: readonly CopySource[];
  /** Copies this user without asking. */
  copyFromUserId?: string;
}

/**
 * One shared array as the default keeps the same reference across renders, which a literal in the
 * parameter list would not.
 */
const noUsers: CopySource[] = [];

export function AddUserWidget({ onComplete, users = noUsers, copyFromUserId }: AddUserWidgetProps) {
  const [isAsking, setAsking] = useState(false);
  // Has to stay below useState, as hooks may not be skipped between renders.
  if (!hasPermission('settings.usermanagement.create')) return null;
  // The setting must allow copying and there must be someone to copy: a given id is enough, even
  // with an empty list.
  const canCopy = userManagementSettings.canCopyUsers() && (users.length > 0 || Boolean(copyFromUserId));
  const start = (copied?: string) => openUserWizard({ onComplete, copyFromUserId: copied });
  const press = () => {
    // The question is for an open choice. With a fixed id the wizard starts at once, and without
    // copying it starts with undefined.
    if (canCopy && !copyFromUserId) setAsking(true);
    else start(canCopy ? copyFromUserId : undefined);
  };
  return (
    <>
      <ActionTile
        className="add-user-widget"
        icon={<UserPlus size="1em" aria-hidden />}
        title={userManagementL10n.widgets.userTools.addUser(canCopy, copyFromUserId)}
        onClick={press}
      />
      <Modal
        className="add-copy-user-modal"
        isOpen={isAsking}
        title={userManagementL10n.widgets.addCopyUserModal.title}
        onClose={() => setAsking(false)}
      >
        <AddCopyUserForm users={users} onSubmit={start} onClose={() => setAsking(false)} />
      </Modal>
    </>
  );
}
