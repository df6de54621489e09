/*
 * Holds the words of the user management: one large table for lists, details and widgets, a
 * smaller one for the summary of a change, and two sets of texts for confirming a decision. Plain
 * entries are text keys given to translateTextTable, while entries that depend on a value are
 * functions that build a key or pass parameters to translate. The small helpers at the top are
 * shared by several of these functions and settle what happens with values that have no text.
 * Components usually take one branch of the table and read their words from there.
 */
import type { ApprovalStatus } from '@/api/approvals';
import { UserChangeType, type PasswordResetMode } from '@/api/user-management';
import { translate, translateCode, translateTextTable } from '@/core/l10n';
import { approvalsL10n } from './approvals/approvalTexts';

/**
 * Serves account rights and the admin flag alike, so a change of these two keys shows in both
 * sections.
 */
const yesNo = (isGranted: boolean) => translate(`user-management.userManagement.details.${isGranted ? 'granted' : 'notGranted'}`);

/** Names that only a newer server knows stand as they are. */
const nameOf = (group: string, value: string) => translate(`user-management.userManagement.${group}.${value}`, value);

/**
 * Typed as unknown so that includes accepts undefined and values outside the enum; with the enum's
 * own type the check in kindOfChange would not compile for a missing type.
 */
const changeKinds: readonly unknown[] = Object.values(UserChangeType);

/** Of a change whose kind is missing or new, it is certain that it changes something. */
const kindOfChange = (type: UserChangeType | undefined) =>
  (changeKinds.includes(type) ? type! : UserChangeType.Update).toLowerCase();

/**
 * The nesting is the interface for the components, which read paths such as
 * widgets.pendingApprovals or details.accountAccessSection. It mostly mirrors the keys, but some
 * functions leave it: entitlementLabel, for one, reads from the entitlement group directly below
 * userManagement.
 */
export const userManagementL10n = translateTextTable({
  heading: 'user-management.userManagement.heading',
  errorUserList: 'user-management.userManagement.errorUserList',
  emptyUserList: 'user-management.userManagement.emptyUserList',
  mayHaveActed: 'user-management.userManagement.mayHaveActed',
  list: {
    lockedLabel: 'user-management.userManagement.list.lockedLabel',
    fullyEntitledLabel: 'user-management.userManagement.list.fullyEntitledLabel',
    customEntitledLabel: 'user-management.userManagement.list.customEntitledLabel',
    usernameLabel: 'user-management.userManagement.list.usernameLabel',
    emailLabel: 'user-management.userManagement.list.emailLabel',
    // The type may be missing here. kindOfChange then gives the lower-case value of
    // UserChangeType.Update, so the key ends in a kind that has a place in the enum and never in
    // "undefined".
    changeSummary: (type: UserChangeType | undefined, date: string) =>
      translate(`user-management.userManagement.list.changeSummary.${kindOfChange(type)}`, { date }),
  },
  details: {
    // One page serves both a user and a waiting change: true leads to pageTitle.change, false to
    // pageTitle.user. errorDeleteTitle makes the same choice with the same two endings.
    pageTitle: (isPending: boolean) => translate(`user-management.userManagement.details.pageTitle.${isPending ? 'change' : 'user'}`),
    loadFailed: 'user-management.userManagement.details.loadFailed',
    // The login id is passed as a parameter and not joined to the text, so each translation can
    // place it where its grammar needs it.
    usernameLabel: (loginId: string) => translate('user-management.userManagement.details.usernameLabel', { loginId }),
    // Unlike the summary in the list, this one takes no date and asks for a type. A value outside
    // the enum still falls back to the update text through kindOfChange.
    changeSummary: (type: UserChangeType) =>
      translate(`user-management.userManagement.details.changeSummary.${kindOfChange(type)}`),
    deleteBtn: 'user-management.userManagement.details.deleteBtn',
    editBtn: 'user-management.userManagement.details.editBtn',
    deleteModal: {
      title: 'user-management.userManagement.details.deleteModal.title',
      text: 'user-management.userManagement.details.deleteModal.text',
      confirmButtonText: 'user-management.userManagement.details.deleteModal.confirmButtonText',
      cancelButtonText: 'user-management.userManagement.details.deleteModal.cancelButtonText',
    },
    pendingDeleteModal: {
      title: 'user-management.userManagement.details.pendingDeleteModal.title',
      text: 'user-management.userManagement.details.pendingDeleteModal.text',
      confirmButtonText: 'user-management.userManagement.details.pendingDeleteModal.confirmButtonText',
      cancelButtonText: 'user-management.userManagement.details.pendingDeleteModal.cancelButtonText',
    },
    deleteSuccess: 'user-management.userManagement.details.deleteSuccess',
    deletePendingSuccess: 'user-management.userManagement.details.deletePendingSuccess',
    pendingChangeDeleteSuccess: 'user-management.userManagement.details.pendingChangeDeleteSuccess',
    // Deleting a user and withdrawing a pending change fail under different titles, so the caller
    // has to say which of the two it tried.
    errorDeleteTitle: (isPending: boolean) =>
      translate(`user-management.userManagement.details.errorDeleteTitle.${isPending ? 'change' : 'user'}`),
    contactSection: {
      title: 'user-management.userManagement.details.contactSection.title',
      address: 'user-management.userManagement.details.contactSection.address',
      email: 'user-management.userManagement.details.contactSection.email',
      workPhone: 'user-management.userManagement.details.contactSection.workPhone',
      homePhone: 'user-management.userManagement.details.contactSection.homePhone',
      mobilePhone: 'user-management.userManagement.details.contactSection.mobilePhone',
      detailsToggle: 'user-management.userManagement.details.contactSection.detailsToggle',
    },
    securitySection: {
      title: 'user-management.userManagement.details.securitySection.title',
      info: 'user-management.userManagement.details.securitySection.info',
      // The action becomes the last part of the key exactly as given. The same name is used for
      // actionSuccess below, so a new action needs a text in both groups.
      actionBtnLabel: (action: string) => translate(`user-management.userManagement.details.securitySection.actionBtnLabel.${action}`),
      actionSuccess: (action: string) => translate(`user-management.userManagement.details.securitySection.actionSuccess.${action}`),
      // The mode goes into the key without a change of case, so the text keys have to match the
      // values of PasswordResetMode letter by letter.
      resetPasswordSuccess: (mode: PasswordResetMode) =>
        translate(`user-management.userManagement.details.securitySection.resetPasswordSuccess.${mode}`),
      username: {
        updateModal: {
          title: 'user-management.userManagement.details.securitySection.username.updateModal.title',
          updateSuccess: 'user-management.userManagement.details.securitySection.username.updateModal.updateSuccess',
        },
      },
    },
    accountAccessSection: {
      title: 'user-management.userManagement.details.accountAccessSection.title',
      fullyEntitledUser: 'user-management.userManagement.details.accountAccessSection.fullyEntitledUser',
      noAccountAccess: 'user-management.userManagement.details.accountAccessSection.noAccountAccess',
      fullyEntitledAccount: 'user-management.userManagement.details.accountAccessSection.fullyEntitledAccount',
      statementsAndTransactionsLabel: 'user-management.userManagement.details.accountAccessSection.statementsAndTransactionsLabel',
      access: yesNo,
      // Used for standard and custom entitlements alike. A custom one may well have no text, and
      // nameOf then passes its own name as the fallback.
      entitlementLabel: (entitlement: string) => nameOf('entitlement', entitlement),
      noAccountLimits: 'user-management.userManagement.details.accountAccessSection.noAccountLimits',
      periodLimitLabel: 'user-management.userManagement.details.accountAccessSection.periodLimitLabel',
      periodAmountLabel: 'user-management.userManagement.details.accountAccessSection.periodAmountLabel',
      perTransactionAmountLabel: 'user-management.userManagement.details.accountAccessSection.perTransactionAmountLabel',
      limitWarning: {
        nothingThisWay: 'user-management.userManagement.details.accountAccessSection.limitWarning.nothingThisWay',
        nothingAtAll: 'user-management.userManagement.details.accountAccessSection.limitWarning.nothingAtAll',
        lessThanOthers: 'user-management.userManagement.details.accountAccessSection.limitWarning.lessThanOthers',
      },
      // For the type ALL_MM the key is user-management.userManagement.limitName.ALL_MM, with
      // "ALL_MM" itself as the fallback.
      limitName: (type: string) => nameOf('limitName', type),
      // Follows the same path as limitName, in a group of its own, so a period and a limit type of
      // the same name can't take each other's text.
      periodLabel: (period: string) => nameOf('period', period),
    },
    bankingServicesSection: {
      title: 'user-management.userManagement.details.bankingServicesSection.title',
      fullyEntitledUser: 'user-management.userManagement.details.bankingServicesSection.fullyEntitledUser',
      noServices: 'user-management.userManagement.details.bankingServicesSection.noServices',
      /** Several rights of one service stand side by side. */
      serviceAccess: (access: string) =>
        access
          ? access
              .split(',')
              .map((right) => nameOf('serviceAccess', right))
              .join(', ')
          : translate('user-management.userManagement.serviceAccess.none'),
    },
    userApprovalSection: {
      title: 'user-management.userManagement.details.userApprovalSection.title',
      adminLabel: 'user-management.userManagement.details.userApprovalSection.adminLabel',
      adminAccessLabel: yesNo,
      approvalPermissionLabel: 'user-management.userManagement.details.userApprovalSection.approvalPermissionLabel',
    },
  },
  widgets: {
    userTools: {
      sectionTitle: 'user-management.userManagement.widgets.userTools.sectionTitle',
      // The id is looked at before canCopy: addUser(true, '7') gives the copyThis text,
      // addUser(true) gives addOrCopy and addUser(false) gives add.
      addUser: (canCopy: boolean, copyFromUserId?: string | number) =>
        translate(`user-management.userManagement.widgets.userTools.addUser.${copyFromUserId ? 'copyThis' : canCopy ? 'addOrCopy' : 'add'}`),
    },
    addCopyUserModal: {
      title: 'user-management.userManagement.widgets.addCopyUserModal.title',
      selectUser: 'user-management.userManagement.widgets.addCopyUserModal.selectUser',
      cancelButtonText: 'user-management.userManagement.widgets.addCopyUserModal.cancelButtonText',
      continueButtonText: 'user-management.userManagement.widgets.addCopyUserModal.continueButtonText',
      options: {
        label: 'user-management.userManagement.widgets.addCopyUserModal.options.label',
        // The mode is a value of AddUserMode, so the keys end in "new" and "existing". Renaming a
        // value there means renaming the key here.
        optionLabel: (mode: string) => translate(`user-management.userManagement.widgets.addCopyUserModal.options.optionLabel.${mode}`),
        placeholder: 'user-management.userManagement.widgets.addCopyUserModal.options.placeholder',
      },
      helperText: {
        line1: 'user-management.userManagement.widgets.addCopyUserModal.helperText.line1',
        line2: 'user-management.userManagement.widgets.addCopyUserModal.helperText.line2',
      },
      validation: { userRequired: 'user-management.userManagement.widgets.addCopyUserModal.validation.userRequired' },
    },
    userApprovals: {
      sectionTitle: 'user-management.userManagement.widgets.userApprovals.sectionTitle',
      approvalSettings: 'user-management.userManagement.widgets.userApprovals.approvalSettings',
      // The group type is put into the key as it is, and no fallback is passed as nameOf would do,
      // so a new group needs its own text.
      approvalSettingsGroup: (type: string) =>
        translate(`user-management.userManagement.widgets.userApprovals.approvalSettingsGroup.${type}`),
      approvalSettingsError: 'user-management.userManagement.widgets.userApprovals.approvalSettingsError',
      noApprovalSettings: 'user-management.userManagement.widgets.userApprovals.noApprovalSettings',
      pendingApprovals: 'user-management.userManagement.widgets.userApprovals.pendingApprovals',
      lostAnswer: 'user-management.userManagement.widgets.userApprovals.lostAnswer',
    },
    pendingApprovals: {
      error: 'user-management.userManagement.widgets.pendingApprovals.error',
      // ApprovalsCountWidget also calls this with 0 when nothing waits, so the text has to read
      // well for zero, one and many.
      count: (count: number) => translate('user-management.userManagement.widgets.pendingApprovals.count', { count }),
    },
  },
});

/**
 * Read once while this module loads, so approvalTexts must have been evaluated by then. An import
 * from there back to this module could break that order.
 */
const { confirm } = approvalsL10n;

/**
 * Kept apart from the large table because its keys have a root of their own, userChangeSummary.
 * Here codes for kinds and states go through translateCode, which also receives the raw code.
 */
export const userChangeSummaryL10n = translateTextTable({
  // False stands for the last change, one that no longer waits, and not for the absence of a
  // change.
  title: (isPending: boolean) => translate(`user-management.userChangeSummary.title.${isPending ? 'pending' : 'last'}`),
  changeTypeLabel: 'user-management.userChangeSummary.changeTypeLabel',
  // The default applies to undefined alone. A kind outside the enum isn't turned into an update as
  // in kindOfChange: its lower-case form goes into the key, and the code itself is handed along.
  changeTypeValue: (type: UserChangeType = UserChangeType.Update) =>
    translateCode(`user-management.userChangeSummary.changeTypeValue.${type.toLowerCase()}`, type),
  submittedLabel: 'user-management.userChangeSummary.submittedLabel',
  // The name may be undefined and is passed on without a substitute, whereas the date is required.
  statusValue: (name: string | undefined, date: string) => translate('user-management.userChangeSummary.statusValue', { name, date }),
  // A status is required, since toLowerCase would throw on undefined. The key uses the lower-case
  // form, while the second argument keeps the original spelling.
  statusLabel: (status: ApprovalStatus) => translateCode(`user-management.userChangeSummary.statusLabel.${status.toLowerCase()}`, status),
  rejectedReasonLabel: 'user-management.userChangeSummary.rejectedReasonLabel',
  approvalDue: 'user-management.userChangeSummary.approvalDue',
  viewDetails: 'user-management.userChangeSummary.viewDetails',
  approve: 'user-management.userChangeSummary.approve',
  reject: 'user-management.userChangeSummary.reject',
});

/** What is asked before a change of a user is approved or rejected. */
export const confirmApprove = {
  title: translate('user-management.userChangeSummary.confirmApprove.title'),
  text: translate('user-management.userChangeSummary.confirmApprove.text'),
  successText: translate('user-management.userChangeSummary.confirmApprove.successText'),
  confirmText: confirm.approve,
  cancelText: confirm.cancel,
};
/**
 * Has reason texts where confirmApprove has a plain text, because a rejection asks for a reason.
 * Its translate calls run once, while the module loads, and not with each opening of the dialog.
 */
export const confirmReject = {
  title: translate('user-management.userChangeSummary.confirmReject.title'),
  reasonLabelText: confirm.rejectText,
  reasonRequiredText: confirm.reasonRequired,
  successText: translate('user-management.userChangeSummary.confirmReject.successText'),
  confirmText: confirm.reject,
  cancelText: confirm.cancel,
};
