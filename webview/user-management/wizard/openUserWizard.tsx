import { openDrawerThrottled } from '@/core/drawer';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import type { SubUser } from '../users/userRequests';

export interface UserWizardProps {
  /**
   * Called once it is saved, with what is to be shown now, if anything. Whoever has closed the wizard meanwhile is
   * to be led nowhere.
   */
  onComplete(user: SubUser | undefined, isClosed: boolean): void;
  /** The user to change; a new one without. */
  user?: SubUser;
  /** `user` is a change that waits for approval. */
  isPendingApprovalsView?: boolean;
  /** The new user begins with this one's rights. */
  copyFromUserId?: string;
}

const UserWizard = lazyPage(() => import('./UserWizard'));

/** Adds, copies or changes a user, step by step. */
export function openUserWizard({ onComplete, ...props }: UserWizardProps): void {
  openDrawerThrottled(function OpenedUserWizard({ done }) {
    const complete: typeof onComplete = (...result) => {
      done();
      onComplete(...result);
    };
    return <UserWizard {...props} onComplete={complete} />;
  });
}
