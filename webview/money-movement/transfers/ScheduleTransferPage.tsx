import { useState } from 'react';
import { useSelector } from 'react-redux';
import { history } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { TransferType } from '../model/enumerations';
import { transferWizardL10n } from '../texts/transferWizardTexts';
import { UpcomingTransfersWidget } from './tiles/UpcomingTransfersWidget';
import { CreateTransferWizard } from './wizard/CreateTransferWizard';
import type { TransferWizardStep } from './wizard/rules/steps';

/** Where money is moved between accounts. */
export default function ScheduleTransferPage() {
  const profileId = useSelector(getActiveProfileId);
  const [activeStep, setActiveStep] = useState<TransferWizardStep>();
  const [submitted, setSubmitted] = useState(0);
  return (
    <div className="schedule-transfer">
      <PageHeading text="transfers.create.title" />
      <SplitLayout mobileTitle="transfers.create.title" sidebarSize={4}>
        <SplitLayout.LeftColumn white={false}>
          {activeStep && (
            <SectionHeader tag="h2">{transferWizardL10n.stepper(TransferType.Transfer, activeStep)}</SectionHeader>
          )}
          <CreateTransferWizard
            // Another profile has other accounts.
            key={profileId}
            type={TransferType.Transfer}
            enableScrollToTop
            onStepChange={setActiveStep}
            onSubmitted={() => setSubmitted((count) => count + 1)}
            onComplete={() => history.push('/transfers/history')}
          />
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          <UpcomingTransfersWidget refetch={submitted} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
