/*
 * Lays out the insights one below the other: spending, cash flow and net worth, with an
 * introduction on top until the customer dismisses it. Whether the introduction shows is up to the
 * parent's preferences, so dismissing it means storing the choice and having the parent read it
 * again.
 */
import { ChartNoAxesCombined } from 'lucide-react';
import { PreferenceGroup, updatePreferenceGroup } from '@/core/session';
import { Divider } from '@/ui-kit/layout/Divider';
import { OverviewPanel } from '../controls/OverviewPanel';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { BudgetPeriodProvider } from '../period/BudgetPeriodProvider';
import { CashFlowAnalysis } from './CashFlowAnalysis';
import { NetWorthSummary } from './NetWorthSummary';
import { SpendingAnalysis } from './SpendingAnalysis';

const { insightsOverview: texts, spendingAnalysis, cashAnalysis, netWorthSummary } = financialWellnessL10n;

/**
 * The cash flow and net worth titles are the same text keys that those sections use as headings,
 * so both change together.
 */
const overviewItems = [
  { title: spendingAnalysis.title, description: texts.spendingAnalysisDescription },
  { title: cashAnalysis.title, description: texts.cashAnalysis },
  { title: netWorthSummary.title, description: texts.netWorthSummaryDescription },
];

const InsightsOverviewPanel = ({ onDismiss }: { onDismiss: () => unknown }) => (
  <>
    <OverviewPanel
      title={texts.title}
      description={texts.description}
      dismissButtonText={texts.dismissBtn}
      icon={<ChartNoAxesCombined size="6rem" strokeWidth={1} aria-hidden />}
      items={overviewItems}
      onDismiss={onDismiss}
    />
    <Divider mb={4} />
  </>
);

interface InsightsTabProps {
  showInsightsOverview: boolean;
  refetchPreferences: () => Promise<unknown>;
}

/** What the bank can tell about the customer's money. */
export const InsightsTab = ({ showInsightsOverview, refetchPreferences }: InsightsTabProps) => (
  <>
    {showInsightsOverview && (
      <InsightsOverviewPanel
        onDismiss={async () => {
          // Has to be finished before the refetch, which could otherwise bring back the old value.
          // If storing fails, nothing is refetched and the panel stays.
          await updatePreferenceGroup(PreferenceGroup.FinancialWellness, { insightsOverviewDismissed: true });
          await refetchPreferences();
        }}
      />
    )}
    <BudgetPeriodProvider>
      <SpendingAnalysis />
    </BudgetPeriodProvider>
    <Divider my={5} />
    <CashFlowAnalysis />
    <Divider my={5} />
    <NetWorthSummary />
  </>
);
