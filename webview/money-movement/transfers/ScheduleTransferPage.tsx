/*
 * Shows the wizard for moving money, with other tools and the upcoming transfers beside it. The
 * wizard owns the progress and reports each step through onStepChange; the page keeps the latest
 * one and derives from it the section heading and whether the quick actions appear. The tools are
 * worked out once per render from permissions, partner availability and enrolment, and the same
 * list feeds both the quick actions and the side column. When the wizard completes, the page moves
 * on to the transfer history.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { useHistory } from '@/core/router';
import { getActiveProfile } from '@/core/session';
import { hasPermission } from '@/core/settings';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { filterToolWidgets, ToolWidgetId, TransfersToolGroup } from '@/ui-kit/tools/toolWidgets';
import { InsightBanner, InsightBannerType } from '@/ui-kit/widgets/InsightBanner';
import { canEnrollInTransferNow } from '../enrolment/enrollmentRules';
import { TransferNowEnrollmentWidget } from '../enrolment/EnrollmentWidgets';
import { TransferType } from '../model/enumerations';
import { canLaunchExternalA2A, canLaunchP2P, ExternalA2AWidget, P2PWidget } from '../partners/PartnerWidgets';
import { transferWizardL10n } from '../texts/transferWizardTexts';
import { ToolColumn } from './tiles/ToolColumn';
import { UpcomingTransfersWidget } from './tiles/UpcomingTransfersWidget';
import { WireTransferWidget } from './tiles/WireTransferWidget';
import { CreateTransferWizard } from './wizard/CreateTransferWizard';
import { TransferWizardStep } from './wizard/rules/steps';

/** Where money is moved between accounts, with the other ways to move it beside. */
export default function ScheduleTransferPage() {
  const history = useHistory();
  const isMobile = useIsMobile();
  // Evaluated in a selector, so the page renders again when the active profile or other state
  // changes the answer.
  const canJoinTransferNow = useSelector((state: RootState) => canEnrollInTransferNow(getActiveProfile(state), state));
  // Undefined until the wizard reports its first step. During that time the quick actions are
  // already shown but the heading is not, as there is no step to name yet.
  const [activeStep, setActiveStep] = useState<TransferWizardStep>();
  // A condition that fails leaves a falsy value in the list instead of a widget, so the list has
  // to go through filterToolWidgets before use. Each widget carries its ToolWidgetId as key, which
  // also identifies it to React among its siblings.
  const tools = filterToolWidgets(TransfersToolGroup.TransferMoney, [
    hasPermission('money-movement.wire.create') && <WireTransferWidget key={ToolWidgetId.WireTransfer} />,
    canLaunchP2P() && <P2PWidget key={ToolWidgetId.P2P} goBack="/transfers/schedule" />,
    canJoinTransferNow && <TransferNowEnrollmentWidget key={ToolWidgetId.TransferNow} />,
    canLaunchExternalA2A() && <ExternalA2AWidget key={ToolWidgetId.A2A} />,
  ]);
  // On a phone the side column of tools and the banner are left out and the upcoming transfers
  // lose their top margin, since nothing stands above them there.
  return (
    <div className="schedule-transfer">
      <PageHeading text="transfers.create.title" />
      <SplitLayout mobileTitle="transfers.create.title">
        <SplitLayout.LeftColumn>
          {/* Whoever reviews a transfer should see nothing else. */}
          {(!activeStep || activeStep === TransferWizardStep.Details) && (
            <QuickActions page={QuickActionsPage.TransferMoney}>
              {tools}
            </QuickActions>
          )}
          {activeStep && (
            <SectionHeader tag="h2">{transferWizardL10n.stepper(TransferType.Transfer, activeStep)}</SectionHeader>
          )}
          <CreateTransferWizard
            type={TransferType.Transfer}
            enableScrollToTop
            onStepChange={setActiveStep}
            onComplete={() => history.push('/transfers/history')}
          />
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {!isMobile && <ToolColumn title={transferWizardL10n.otherTools}>{tools}</ToolColumn>}
          <UpcomingTransfersWidget className={isMobile ? undefined : 'mt-3'} />
          {!isMobile && <InsightBanner className="mt-2" type={InsightBannerType.mediumRectangle} />}
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
