/*
 * Builds and moves the state of the wizard that adds, copies or edits a user.
 * buildUserWizardOptions turns the settings into plain flags, and buildUserWizardState uses them
 * with the user to decide which steps exist and to open the first. The step list isn't fixed: the
 * answer at the entitlement step adds or removes the two access steps through placeAccessSteps,
 * and goToStep puts the list back to what the stored user says. The functions here return new
 * objects or the list they were given and change none of their arguments.
 */
import type { ApprovalSetting, ApprovalTypeName } from '@/api/user-management';
import { sameValue } from '@/ui-kit/forms/sameProps';
import type { SubUser } from '../users/userRequests';
import { userManagementSettings } from '../users/userSettings';

/**
 * The order of the entries is the order of the steps, since buildUserWizardState filters
 * Object.values of this object. The values also end the translation keys of the step labels, so a
 * renamed value needs a renamed key.
 */
export const UserWizardStepId = {
  UserInformation: 'user-information',
  Entitlement: 'entitlement',
  AccountAccess: 'account-access',
  BankingServices: 'banking-services',
  UserApprovals: 'user-approvals',
} as const;
export type UserWizardStepId = (typeof UserWizardStepId)[keyof typeof UserWizardStepId];

/**
 * placeAccessSteps inserts these in the order given here, which must agree with the order in
 * UserWizardStepId, or the steps would change places after the entitlement step.
 */
const accessSteps: readonly UserWizardStepId[] = [UserWizardStepId.AccountAccess, UserWizardStepId.BankingServices];

export interface UserWizardOptions {
  userApprovalsAllowed: boolean;
  userInformationChangeAllowed: boolean;
  fullyEntitledUserAllowed: boolean;
  fullyEntitledAccountAllowed: boolean;
  workPhoneRequired: boolean;
  physicalAddressRequired: boolean;
}

export interface UserWizardState {
  steps: readonly UserWizardStepId[];
  activeStepId: UserWizardStepId;
  /** The user is there already; a change that creates one is not yet a user. */
  editMode: boolean;
  options: UserWizardOptions;
  activeApprovalSettings: readonly ApprovalSetting[];
  user: SubUser;
  copyFromUserId?: string;
}

export function buildUserWizardOptions(active: readonly ApprovalSetting[], hasAdminService: boolean): UserWizardOptions {
  const settings = userManagementSettings;
  return {
    userApprovalsAllowed: hasAdminService || active.length > 0,
    userInformationChangeAllowed: settings.canChangeInformation(),
    fullyEntitledUserAllowed: settings.hasFullyEntitledUsers(),
    fullyEntitledAccountAllowed: settings.hasFullyEntitledAccounts(),
    workPhoneRequired: settings.isWorkPhoneRequired(),
    physicalAddressRequired: settings.isAddressRequired(),
  };
}

type StartValues = Pick<UserWizardState, 'options' | 'activeApprovalSettings' | 'user' | 'copyFromUserId'>;

/** A new user begins with what the steps can show: everything where the bank offers that, or the rights that are copied. */
function startNewUser(user: SubUser, { options, activeApprovalSettings, copyFromUserId }: Omit<StartValues, 'user'>): SubUser {
  // A permission whose approval type has no active setting is dropped, as no step could show it.
  const isShown = (type: ApprovalTypeName) => activeApprovalSettings.some(({ approvalTypeName }) => approvalTypeName === type);
  return {
    ...user,
    fullyEntitled: options.fullyEntitledUserAllowed && (!copyFromUserId || user.fullyEntitled),
    approvalPermissions: user.approvalPermissions?.filter(isShown),
  };
}

export function buildUserWizardState({ user: given, ...others }: StartValues): UserWizardState {
  const { options } = others;
  // This comes before the steps are chosen: a new user who starts with every right has no access
  // steps at first.
  const user = given.links.createUser ? startNewUser(given, others) : given;
  const editMode = Boolean(user.id);
  const isLeftOut: Record<UserWizardStepId, boolean> = {
    'user-information': editMode && !options.userInformationChangeAllowed,
    entitlement: !options.fullyEntitledUserAllowed,
    'account-access': options.fullyEntitledUserAllowed && user.fullyEntitled,
    'banking-services': options.fullyEntitledUserAllowed && user.fullyEntitled,
    'user-approvals': !options.userApprovalsAllowed,
  };
  const steps = Object.values(UserWizardStepId).filter((step) => !isLeftOut[step]);
  // The first step is there in every case: entitlement is left out only when full entitlement
  // isn't offered, and then the access steps stay.
  return { ...others, editMode, steps, activeStepId: steps[0]!, user };
}

/** The choice between all rights and chosen ones decides whether there is anything to choose. */
export function placeAccessSteps(
  steps: readonly UserWizardStepId[],
  activeStepId: UserWizardStepId,
  isFullyEntitled: boolean,
): readonly UserWizardStepId[] {
  if (activeStepId !== UserWizardStepId.Entitlement) return steps;
  // Both are taken out before they are put back, so a repeated choice doesn't double them. With
  // restricted rights, information, entitlement, approvals becomes information, entitlement,
  // account access, banking services, approvals.
  const others = steps.filter((step) => !accessSteps.includes(step));
  return isFullyEntitled ? others : others.flatMap((step) => (step === activeStepId ? [step, ...accessSteps] : [step]));
}

/** Going back drops what was not submitted, also a choice that has changed the steps. */
export const goToStep = (state: UserWizardState, activeStepId: UserWizardStepId): UserWizardState => ({
  ...state,
  activeStepId,
  steps: placeAccessSteps(state.steps, state.activeStepId, Boolean(state.user.fullyEntitled)),
});

/** Who was restricted in one place no longer has every right. */
export function withRights(user: SubUser, changes: Partial<Pick<SubUser, 'accountGroups' | 'serviceGroups'>>): SubUser {
  const edited = { ...user, ...changes };
  return { ...edited, fullyEntitled: Boolean(user.fullyEntitled) && sameValue({ ...user }, { ...edited }) };
}
