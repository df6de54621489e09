/*
 * Renders the tools of the area: goals, account preferences and the actions for payments,
 * transfers and credit score. One hook builds the list of actions, and the component places it in
 * one of two layouts. The narrow one puts the cards among the quick actions, the wide one makes
 * two titled groups of tiles. Permissions and settings can leave the goals or the actions out, and
 * an empty list takes its whole group with it.
 */
import type { ReactElement } from 'react';
import { translate } from '@/core/l10n';
import { hasPermission } from '@/core/settings';
import { TransferType, useQuickTools } from '@/money-movement/public';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { tileGroup } from '@/ui-kit/tools/tileGroup';
import { filterToolWidgets, FinancialWellnessToolGroup, ToolWidgetId } from '@/ui-kit/tools/toolWidgets';
import { AccountPreferencesCard } from './accounts/AccountPreferencesCard';
import { CreditScoreWidget, isCreditScoreEnabled } from './credit-score/CreditScoreWidget';
import { financialWellnessL10n } from './financialWellnessL10n';
import { MyGoalsWidget } from './goals/MyGoalsWidget';

/** The widgets as the bank has ordered them, of those that this customer may use. */
function useAccountActions(): ReactElement[] {
  const isMobile = useIsMobile();
  const quickTool = useQuickTools();
  // An entry may be `false`, as the credit score is when it isn't enabled for this screen size.
  // The widget's id is also its React key, which it needs because the result is rendered as a
  // list.
  return filterToolWidgets(FinancialWellnessToolGroup.FwAccountActions, [
    quickTool(ToolWidgetId.QuickPayment, TransferType.Payment),
    quickTool(ToolWidgetId.QuickTransfer, TransferType.Transfer),
    isCreditScoreEnabled(isMobile) && <CreditScoreWidget key={ToolWidgetId.CreditScore} />,
  ]);
}

/** What customers can do beside looking at their figures. */
export function FinancialWellnessTools({ mobileView = false }: { mobileView?: boolean }) {
  const isMobile = useIsMobile();
  const actions = useAccountActions();
  // Either the widget or `false`, which React renders as nothing, so both layouts can use it
  // without asking again.
  const myGoals = hasPermission('financial.wellness.goals.read') && <MyGoalsWidget />;
  // Both must hold: `mobileView` on a wide screen still gives the wide layout. Here the
  // preferences card belongs to the quick actions and shows only together with them.
  if (isMobile && mobileView) {
    return (
      <>
        {myGoals}
        {actions.length > 0 && (
          <QuickActions page={QuickActionsPage.FinancialWellness}>
            <AccountPreferencesCard />
            {actions}
          </QuickActions>
        )}
      </>
    );
  }
  // The preferences card stands outside the condition here, so the first group has content even
  // for a customer without goals. The second group depends on the actions, or its heading would
  // stand above nothing.
  return (
    <>
      <div className="financial-wellness-tools-container">
        <Heading tag="h2" size="h3" mb={3}>
          {translate(financialWellnessL10n.accountWidget.title)}
        </Heading>
        <div className={tileGroup}>
          <AccountPreferencesCard />
          {myGoals}
        </div>
      </div>
      {actions.length > 0 && (
        <div className="payment-tools-container mt-4">
          <Heading tag="h2" size="h3" mb={3}>
            {translate(financialWellnessL10n.accountActions.title)}
          </Heading>
          <div className={cx('mb-4', tileGroup)}>{actions}</div>
        </div>
      )}
    </>
  );
}
