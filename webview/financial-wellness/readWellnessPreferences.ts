import { withHeadStart } from '@/core/browser/withHeadStart';
import { getPreferenceGroup, PreferenceGroup } from '@/core/session';

/** What the customer has chosen to see here; read and written by the group's name. */
interface FinancialWellnessPreferences {
  insightsOverviewDismissed?: boolean;
  budgetOverviewDismissed?: boolean;
  showUnusedCategories?: boolean;
}

export const readWellnessPreferences = withHeadStart(
  (): Promise<FinancialWellnessPreferences> => getPreferenceGroup(PreferenceGroup.FinancialWellness),
);
