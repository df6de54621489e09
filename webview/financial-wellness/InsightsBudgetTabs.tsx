/*
 * Shows insights and budget as two tabs of one card, with an invitation to begin a budget below
 * it. The preferences and the list of budgets are both read here, above the tabs, and passed down
 * with the function that reads the preferences again. Until the preferences are known a
 * placeholder covers the content, since they decide whether an introduction stands on top. The
 * invitation's button switches to the budget tab.
 */
import { useState } from 'react';
import { translate } from '@/core/l10n';
import { hasPermission } from '@/core/settings';
import { Button } from '@/ui-kit/buttons/Button';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { scrollToTop } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { CardBody } from '@/ui-kit/layout/CardBody';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { BudgetContainer } from './budget/BudgetContainer';
import { useBudgetList } from './budget/useBudgetList';
import { financialWellnessL10n } from './financialWellnessL10n';
import { wellnessText } from './financialWellnessTexts';
import { InsightsTab } from './insights/InsightsTab';
import { BudgetPeriodProvider } from './period/BudgetPeriodProvider';
import { readWellnessPreferences } from './readWellnessPreferences';

const BudgetGetStarted = ({ onClick }: { onClick: () => void }) => (
  <Card className="budget-get-started mt-4" contentClass="text-center">
    <Text as="p" size="h3" mb={4}>
      {wellnessText('budgetGetStartedText')}
    </Text>
    <Button
      color="callToAction"
      className="budget-get-started-btn"
      onClick={() => {
        // The tab changes first, then the page scrolls up, because the button stands below the
        // card whose content has just been replaced.
        onClick();
        scrollToTop();
      }}
    >
      {wellnessText('budgetGetStartedButton')}
    </Button>
  </Card>
);

/** Insights and budget, as far as the customer may see them. */
export function InsightsBudgetTabs() {
  const hasInsights = hasPermission('financial.wellness.insights.read');
  const hasBudget = hasPermission('financial.wellness.budget.read');
  const isMobile = useIsMobile();
  // The permission sets just the first tab. Without insights it is `budget` from the start, and
  // the bar is then given no selected tab, as there is nothing to choose between.
  const [tab, setTab] = useState<'insights' | 'budget'>(hasInsights ? 'insights' : 'budget');
  // Only a load without earlier preferences makes the content wait; a refetch leaves it in place
  // as long as the old ones are held. If the load fails, the wait ends too: no introduction shows,
  // and unused categories count as wanted.
  const [preferences, { isLoading }, refetchPreferences] = useAsync(readWellnessPreferences);
  // Whether an introduction stands above the figures: they must not move once they are shown.
  const isWaiting = isLoading && !preferences;
  // Read here and not in the budget tab, because the invitation on the insights tab depends on it
  // as well. A missing `budgetId` means that there is no budget only when the list is neither
  // being fetched nor unknown; without these two checks the invitation could show to someone who
  // has one.
  const budget = useBudgetList();
  // Who may only look at budgets can't begin one.
  const canStartBudget =
    hasPermission('financial.wellness.budget.update') && !budget.isFetchingBudget && !budget.isUnknown && budget.budgetId === undefined;

  // While waiting, the body is hidden and not left out of the tree. The period provider wraps the
  // budget tab alone, so it unmounts with that tab, and a period held in it doesn't outlast a
  // change to insights.
  return (
    <>
      <Card noGutters className="insights-budget-wrapper">
        <Tabs fullWidth selected={hasInsights && hasBudget ? tab : undefined} onChange={setTab}>
          {hasInsights && (
            <Tab value="insights" className="insights-tab" label={translate(financialWellnessL10n.insightsTab.title)} />
          )}
          {hasBudget && (
            <Tab value="budget" className="budget-tab" label={translate(financialWellnessL10n.budgetTab.title)} />
          )}
        </Tabs>
        <Divider />
        {isWaiting && <ListPlaceholder />}
        <CardBody hidden={isWaiting}>
          {tab === 'insights' ? (
            <InsightsTab
              showInsightsOverview={Boolean(preferences) && !preferences?.insightsOverviewDismissed}
              refetchPreferences={refetchPreferences}
            />
          ) : (
            <BudgetPeriodProvider>
              <BudgetContainer
                budget={budget}
                refetchPreferences={refetchPreferences}
                showBudgetOverview={Boolean(preferences) && !preferences?.budgetOverviewDismissed}
                showUnusedCategories={preferences?.showUnusedCategories ?? true}
              />
            </BudgetPeriodProvider>
          )}
        </CardBody>
      </Card>
      {!isMobile && !isWaiting && tab === 'insights' && canStartBudget && <BudgetGetStarted onClick={() => setTab('budget')} />}
    </>
  );
}
