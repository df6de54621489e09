import type { ApprovalSetting } from '../../webview/api/user-management';
import { defineArea, type World } from '../area';
import { approvalsOf } from '../data/approvals';
import { approvalSettingsOf } from '../data/approvalSettings';

function showSettings(world: World): ApprovalSetting[] {
  const waiting = approvalsOf(world).filter(({ status }) => status === 'PENDING');
  return approvalSettingsOf(world).map((setting) => ({
    ...setting,
    hasPendingApprovals: waiting.some(({ approvalType }) => approvalType === setting.approvalTypeName),
  }));
}

export default defineArea({
  routes: {
    'GET /v4/usermgmt/approvals/stats': () => ({ PENDING: 0 }),
    'GET /v3/approval/authorizations/consumer/config': ({ world }) => showSettings(world),
    'POST /v3/approval/authorizations/consumer/config': ({ world, body }) => {
      const sent: ApprovalSetting[] = body ?? [];
      for (const setting of approvalSettingsOf(world)) {
        setting.required = sent.find((one) => one.approvalTypeName === setting.approvalTypeName)?.required ?? setting.required;
      }
      return showSettings(world);
    },
  },
});
