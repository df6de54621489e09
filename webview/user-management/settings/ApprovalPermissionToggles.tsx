/*
 * Lists approval types by group, either as switches for granting a user the right to approve them
 * or as plain text showing what the user holds. The company's settings decide which types can
 * appear, and the user's permissions decide which are on. It keeps no state: a switch reports
 * through onToggleChange, and the caller has to pass changed permissions back for it to move.
 */
import { ApprovalTypeName, type ApprovalSetting } from '@/api/user-management';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { userManagementL10n } from '../userTexts';
import { groupSettings } from './approvalSettings';

interface ApprovalPermissionTogglesProps {
  title: string;
  /** The types that the user may approve. */
  userApprovalPermissions?: readonly ApprovalTypeName[];
  /** What needs an approval at this company. */
  activeApprovalSettings?: readonly ApprovalSetting[];
  /** Offers the right to approve changes to users, too. */
  withUserChanges?: boolean;
  /** Shows what is held, in place of switches. */
  readonly?: boolean;
  /**
   * Without this handler the entries are shown as text even when readonly is false, but they are
   * still filtered as for editing.
   */
  onToggleChange?(type: ApprovalTypeName, isOn: boolean): void;
  className?: string;
}

/**
 * One shared default for both lists, so that an omitted prop is the same array on each render. An
 * array of never fits either element type.
 */
const none: never[] = [];
const row = styleClass({ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' });

export function ApprovalPermissionToggles({
  title,
  userApprovalPermissions = none,
  activeApprovalSettings = none,
  withUserChanges = false,
  readonly = false,
  onToggleChange,
  className = '',
}: ApprovalPermissionTogglesProps) {
  // Reading and editing filter differently. Suppose the company has two settings, UM and one
  // other, and the user holds UM alone: readonly shows UM and ignores withUserChanges, while
  // editing without withUserChanges offers just the other one, switched off. A permission held for
  // a type missing from the company's settings does not appear in either mode.
  const offered = activeApprovalSettings
    .filter(({ approvalTypeName }) =>
      readonly ? userApprovalPermissions.includes(approvalTypeName) : withUserChanges || approvalTypeName !== ApprovalTypeName.UM,
    );
  // Leaves out the heading as well, so no title stands above an empty section.
  if (!offered.length) return null;
  return (
    <section className={`user-can-approve ${className}`}>
      <Heading tag="h3" size="h3">
        {title}
      </Heading>
      <div className="user-approval-permissions">
        {groupSettings(offered).map(([type, settings]) => (
          <div key={type} className="approval-group mt-2">
            <Text display="block" size="sm" weight="bold">
              {userManagementL10n.widgets.userApprovals.approvalSettingsGroup(type)}
            </Text>
            {settings.map(({ approvalTypeName, displayText }) =>
              readonly || !onToggleChange ? (
                <SecondaryText key={approvalTypeName} display="block" className="readonly-approval-permission">
                  {displayText}
                </SecondaryText>
              ) : (
                <div key={approvalTypeName} className={`user-approval-permission ${row}`}>
                  <Text id={`${approvalTypeName}_permission`}>{displayText}</Text>
                  <Toggle
                    id={approvalTypeName}
                    name={approvalTypeName}
                    aria-labelledby={`${approvalTypeName}_permission`}
                    checked={userApprovalPermissions.includes(approvalTypeName)}
                    onChange={(event) => onToggleChange(approvalTypeName, event.target.checked)}
                  />
                </div>
              ),
            )}
          </div>
        ))}
      </div>
    </section>
  );
}
