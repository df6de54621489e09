import { hasPermission } from '@/core/settings';

/** Who has a right to goals alone begins with their list. */
export const hasMainPage = (): boolean =>
  hasPermission('financial.wellness.insights.read') ||
  hasPermission('financial.wellness.budget.read') ||
  !hasPermission('financial.wellness.goals.read');
