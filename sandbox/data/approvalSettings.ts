/*
 * Tells which kinds of business need a second person, by holding each kind against the company's
 * `approvalNeeded`. Without a company, none does.
 */
import type { ApprovalSetting } from '../../webview/api/user-management';
import type { World } from '../area';
import { currentCompany, profilePart } from '../session';

const kinds: [type: string, text: string][] = [
  ['BILL_PAY', 'Bill payments'],
  ['ACH', 'Bank transfers'],
  ['FEDWIRE', 'Wires'],
  ['INTERNAL', 'Transfers between your accounts'],
  ['USER_MANAGEMENT', 'Changes to users'],
];

/** What has to wait for a second person at the company in use. */
export const approvalSettingsOf = (world: World): ApprovalSetting[] =>
  profilePart(world, 'approval-settings', () =>
    kinds.map(([approvalTypeName, displayText]) => ({
      approvalTypeName,
      displayText,
      required: currentCompany(world)?.approvalNeeded.includes(approvalTypeName) ?? false,
      ...(approvalTypeName === 'USER_MANAGEMENT' && { approvalGroupType: 'OTHER' }),
    })),
  );

/**
 * Asks the settings and not the company's list, so a changed `required` counts. A type that isn't
 * among the kinds needs no approval.
 */
export const needsApproval = (world: World, type: string): boolean =>
  approvalSettingsOf(world).some(({ approvalTypeName, required }) => required && approvalTypeName === type);
