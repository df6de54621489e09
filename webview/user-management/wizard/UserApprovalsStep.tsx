/*
 * Sets whether the user looks after other users and which kinds of changes the user may approve.
 * Both are kept as a local draft that the step button hands to the wizard together. The two depend
 * on each other: the right to approve changes to users, ApprovalTypeName.UM, is offered to admins
 * and to those who came with it without being one, and toggleAdmin takes it away from others.
 */
import { useState } from 'react';
import { ApprovalTypeName } from '@/api/user-management';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { ApprovalPermissionToggles } from '../settings/ApprovalPermissionToggles';
import { StepButton } from './StepButton';
import { useUserWizard } from './UserWizardContext';
import { userApprovalsL10n as texts } from './wizardTexts';

export function UserApprovalsStep() {
  const { user, activeApprovalSettings, isSaving, done } = useUserWizard();
  const [isAdmin, setAdmin] = useState(user.isAdmin);
  // A user without a list starts with an empty one, so the draft can be filtered and spread
  // without a check.
  const [permissions, setPermissions] = useState(user.approvalPermissions ?? []);
  // Only those who look after users are given the right to approve changes to them. Who has it all the same keeps it until
  // it is switched off.
  const hasItAnyway = !user.isAdmin && Boolean(user.approvalPermissions?.includes(ApprovalTypeName.UM));
  // For a user who came without both, switching admin on, then UM on, then admin off removes UM
  // again; its toggle would be hidden, and the right would be saved unseen. A non-admin who came
  // with UM keeps it through the same steps.
  const toggleAdmin = (isOn: boolean) => {
    setAdmin(isOn);
    if (!isOn && !hasItAnyway) setPermissions(permissions.filter((type) => type !== ApprovalTypeName.UM));
  };
  // The Set keeps a type from being listed twice when it is switched on again.
  const togglePermission = (type: ApprovalTypeName, isOn: boolean) =>
    setPermissions(isOn ? [...new Set([...permissions, type])] : permissions.filter((one) => one !== type));

  // The admin toggle is shown where the user's record says that the service for it is available;
  // elsewhere isAdmin goes out as it came in. The toggles are inert while saving.
  return (
    <>
      <Text as="p" className="mb-3">
        {texts.description}
      </Text>
      <div inert={isSaving}>
        {user.userEntitlementServiceAvailable && (
          <div className="d-flex align-items-center justify-content-between">
            <Text weight="bold" id="userIsAdminLabel">
              {texts.userAdminLabel}
            </Text>
            <Toggle
              id="userIsAdmin"
              name="userIsAdmin"
              aria-labelledby="userIsAdminLabel"
              checked={isAdmin}
              onChange={(event) => toggleAdmin(event.target.checked)}
            />
          </div>
        )}
        {user.userEntitlementServiceAvailable && activeApprovalSettings.length > 0 && <Divider my={3} />}
        <ApprovalPermissionToggles
          title={texts.userCanApproveLabel}
          withUserChanges={isAdmin || hasItAnyway}
          userApprovalPermissions={permissions}
          activeApprovalSettings={activeApprovalSettings}
          onToggleChange={togglePermission}
        />
      </div>
      <StepButton onClick={() => done({ ...user, isAdmin, approvalPermissions: permissions })} />
    </>
  );
}
