import { userManagementL10n } from '../userTexts';

const texts = userManagementL10n.list;

/** Whether the user can sign in, and how far the rights go. */
export const UserState = ({ locked, fullyEntitled }: { locked?: boolean; fullyEntitled?: boolean }) => (
  <>
    {locked && (
      <>
        <span className="user-locked">{texts.lockedLabel}</span>
        {' | '}
      </>
    )}
    {fullyEntitled ? (
      <span className="user-fully-entitled">{texts.fullyEntitledLabel}</span>
    ) : (
      <span className="user-custom-entitled">{texts.customEntitledLabel}</span>
    )}
  </>
);
