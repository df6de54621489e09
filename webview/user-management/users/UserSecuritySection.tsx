/*
 * Shows a button for each allowed action on the user from the detail context and sends the chosen
 * one to the server. A new username goes through the modal and rename; the other actions go
 * through runOnce and act, and the buttons are disabled while isRunning is set. Both paths hand a
 * failure to tellFailure, which tells a refusal from a request that may have taken effect although
 * its answer was lost. The result of a password reset is held in this component's state alone,
 * until another reset replaces or clears it.
 */
import { useState } from 'react';
import { PasswordResetMode } from '@/api/user-management';
import { mayHaveActed } from '@/core/rest';
import { sideRoom } from '@/core/theme';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { destroyNotifications, notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { userManagementL10n } from '../userTexts';
import { InlineUserInfo } from './InlineUserInfo';
import type { UsernameChange } from './UpdateUsernameForm';
import { UpdateUsernameModal } from './UpdateUsernameModal';
import { useUserDetails } from './UserDetailContext';
import { resetSubUserPassword, runSubUserAction, SubUserAction, updateSubUserLoginId } from './userRequests';

const texts = userManagementL10n.details.securitySection;

// The words of the buttons line up with the text above them.
const row = styleClass({ display: 'flex', flexWrap: 'wrap', alignItems: 'center', margin: `0 calc(-1 * ${sideRoom})` });

/** Helps a user to get in again, or keeps one out. */
export function UserSecuritySection({ allowedActions }: { allowedActions: readonly SubUserAction[] }) {
  const { user, refetchUser } = useUserDetails();
  // Mode and text are set together, so that the sentence above the code fits the kind of reset
  // that produced it.
  const [secret, setSecret] = useState<{ mode: PasswordResetMode; text: string }>();
  const [isRenaming, setRenaming] = useState(false);
  const [isRunning, runOnce] = useSingleRun();
  // The requests below are addressed by this id, so the section is for users who already have one.
  const id = user.id!;

  /** After a lost answer the page shows what the bank has done; nobody is told that it refused. */
  const tellFailure = async (failure: unknown) => {
    if (!mayHaveActed(failure)) {
      notifyError({ message: failure, onModalDialog: true });
      return;
    }
    // The outcome is unknown here, so the user is fetched again without a record to hand over.
    notifyWarning({ message: userManagementL10n.mayHaveActed });
    await refetchUser();
  };

  const act = async (action: SubUserAction) => {
    // What came of the try before is no longer true.
    destroyNotifications(['error', 'warning']);
    try {
      if (action === SubUserAction.ResetPassword) {
        const { resetType = PasswordResetMode.ByHost, token, password } = await resetSubUserPassword(id);
        const text = token || password;
        // An answer with neither token nor password also clears the text of an earlier reset,
        // which would otherwise still be shown as valid.
        setSecret(text ? { mode: resetType, text } : undefined);
        // A reset ends without a notification or a refetch, since the status block below reports
        // it.
        return;
      }
      const changed = await runSubUserAction(id, action);
      notifySuccess({ message: texts.actionSuccess(action) });
      await refetchUser(changed);
    } catch (failure) {
      // After a refusal the password before still holds.
      if (action === SubUserAction.ResetPassword && mayHaveActed(failure)) setSecret(undefined);
      await tellFailure(failure);
    }
  };

  // Resolves to false after a refusal alone; a success and a request that may have acted both give
  // the modal true.
  const rename = async (values: UsernameChange) => {
    try {
      await updateSubUserLoginId(id, values);
    } catch (failure) {
      // Not awaited, so the modal gets its result without waiting for the refetch.
      void tellFailure(failure);
      return mayHaveActed(failure);
    }
    notifySuccess({ message: texts.username.updateModal.updateSuccess });
    // The request's result is not used, so the record handed over is the present one with the new
    // login id put in.
    void refetchUser({ ...user, loginId: values.newLoginId });
    return true;
  };

  return (
    <>
      <Text as="p" className="user-security-section-info">
        {texts.info}
      </Text>
      {secret && (
        <div role="status">
          <InlineUserInfo className="my-3">
            <Text display="block">{texts.resetPasswordSuccess(secret.mode)}</Text>
            {/* Character by character: no text that is looked up or read as markup. */}
            <Text as="code" size="h3">
              {secret.text}
            </Text>
          </InlineUserInfo>
        </div>
      )}
      <div className={`user-security-actions ${row}`}>
        {allowedActions.map((action) => (
          <TextButton
            key={action}
            color="callToAction"
            className={`${action}-btn`}
            disabled={isRunning}
            onClick={() => (action === SubUserAction.UpdateUsername ? setRenaming(true) : runOnce(() => act(action)))}
          >
            {texts.actionBtnLabel(action)}
          </TextButton>
        ))}
        {isRunning && <CircularProgress />}
      </div>
      <UpdateUsernameModal
        title={texts.username.updateModal.title}
        isOpen={isRenaming}
        onSubmit={rename}
        onCancel={() => setRenaming(false)}
      />
    </>
  );
}
