import { translate, translateTextTable } from '@/core/l10n';

export const userManagementL10n = translateTextTable({
  widgets: {
    userApprovals: {
      sectionTitle: 'user-management.userManagement.widgets.userApprovals.sectionTitle',
      approvalSettings: 'user-management.userManagement.widgets.userApprovals.approvalSettings',
      approvalSettingsGroup: (type: string) =>
        translate(`user-management.userManagement.widgets.userApprovals.approvalSettingsGroup.${type}`),
      approvalSettingsError: 'user-management.userManagement.widgets.userApprovals.approvalSettingsError',
      noApprovalSettings: 'user-management.userManagement.widgets.userApprovals.noApprovalSettings',
      pendingApprovals: 'user-management.userManagement.widgets.userApprovals.pendingApprovals',
      lostAnswer: 'user-management.userManagement.widgets.userApprovals.lostAnswer',
    },
    pendingApprovals: {
      error: 'user-management.userManagement.widgets.pendingApprovals.error',
      count: (count: number) => translate('user-management.userManagement.widgets.pendingApprovals.count', { count }),
    },
  },
});
