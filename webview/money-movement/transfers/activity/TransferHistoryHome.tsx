import { useEffect } from 'react';
import { setDocumentTitle } from '@/core/shell/documentTitle';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { TransferType } from '../../model/enumerations';
import { transferHistoryL10n } from '../../texts/transferListTexts';
import { PaymentPaths } from '../paths';
import { UpcomingTransfersWidget } from '../tiles/UpcomingTransfersWidget';
import { ActivityTab } from './activityScreen';
import { DirectDepositActivity } from './DirectDepositActivity';
import { TransferHistoryList } from './TransferHistoryList';
import { ActivityTabs } from './UpcomingPaymentsHome';

interface TransferHistoryHomeProps {
  transferContentType: TransferType;
  tab?: ActivityTab;
}

/** What has been paid or transferred. */
export function TransferHistoryHome({ transferContentType, tab }: TransferHistoryHomeProps) {
  const { transferHistoryPageHeading, paymentHistoryPageHeading } = transferHistoryL10n;
  const isMobile = useIsMobile();
  const isTransfer = transferContentType === TransferType.Transfer;
  const heading = isTransfer ? transferHistoryPageHeading : paymentHistoryPageHeading;
  useEffect(() => setDocumentTitle(heading), [heading]);
  return (
    <div className="transfer-history">
      <PageHeading text={heading} />
      <SplitLayout mobileTitle={heading} mobileTopColumn="right">
        <SplitLayout.LeftColumn>
          {tab && <ActivityTabs path={PaymentPaths.PastPaymentsHome} tab={tab} />}
          {tab === ActivityTab.DirectDeposit ? (
            <DirectDepositActivity />
          ) : (
            <TransferHistoryList key={transferContentType} transferContentType={transferContentType} />
          )}
        </SplitLayout.LeftColumn>
        {(isTransfer || !isMobile) && (
          <SplitLayout.RightColumn>{isTransfer && <UpcomingTransfersWidget />}</SplitLayout.RightColumn>
        )}
      </SplitLayout>
    </div>
  );
}
