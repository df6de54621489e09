import { useEffect } from 'react';
import { setDocumentTitle } from '@/core/shell/documentTitle';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { TransferType } from '../../model/enumerations';
import { transferHistoryL10n } from '../../texts/transferListTexts';
import { PaymentPaths } from '../paths';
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
  const heading = transferContentType === TransferType.Transfer ? transferHistoryPageHeading : paymentHistoryPageHeading;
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
        <SplitLayout.RightColumn />
      </SplitLayout>
    </div>
  );
}
