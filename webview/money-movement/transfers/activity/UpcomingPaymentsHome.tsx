import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useHistory } from '@/core/router';
import { setDocumentTitle } from '@/core/shell/documentTitle';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { formatCurrency } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { Text } from '@/ui-kit/text/Text';
import { TransferType } from '../../model/enumerations';
import { MoneyMovementSelectors } from '../../state/moneyMovementSlice';
import { paymentHistoryTabsL10n, transfersL10n } from '../../texts/transferListTexts';
import { PaymentPaths } from '../paths';
import { QuickTransferWidget } from '../wizard/quick/QuickTransferWidget';
import { ActivityTab } from './activityScreen';
import { DirectDepositActivity } from './DirectDepositActivity';
import { UpcomingPaymentsList } from './UpcomingPaymentsList';

/** A company's two kinds of payments; the address says which one is in view. */
export function ActivityTabs({ path, tab }: { path: string; tab: ActivityTab }) {
  const history = useHistory();
  return (
    <Tabs border fullWidth className="mb-3" selected={tab} onChange={(next: ActivityTab) => history.push(`${path}/${next}`)}>
      <Tab value={ActivityTab.DirectDeposit} label={paymentHistoryTabsL10n.directDeposit} />
      <Tab value={ActivityTab.MyPayments} label={paymentHistoryTabsL10n.payments} />
    </Tabs>
  );
}

function TotalCard() {
  const { numberOfTransfers, amount } = useSelector(MoneyMovementSelectors.getTransfersTotalSummary);
  // Nothing to say before the list is there, or when it is empty.
  if (!numberOfTransfers) return null;
  return (
    <Card className="total-summary">
      <Text weight="bold">
        {transfersL10n.totalSummary({ number: numberOfTransfers, amount: formatCurrency(amount) })}
      </Text>
    </Card>
  );
}

/** Everything that will be paid. A company's payments stand on two tabs. */
export function UpcomingPaymentsHome({ tab }: { tab?: ActivityTab }) {
  const [submitted, setSubmitted] = useState(0);
  useEffect(() => setDocumentTitle(transfersL10n.heading), []);
  return (
    <div className="upcoming-payments">
      <PageHeading text={transfersL10n.heading} />
      <SplitLayout mobileTitle={transfersL10n.heading} mobileTopColumn="right">
        <SplitLayout.LeftColumn>
          {tab && <ActivityTabs path={PaymentPaths.UpcomingPaymentsHome} tab={tab} />}
          {tab === ActivityTab.DirectDeposit ? <DirectDepositActivity future /> : <UpcomingPaymentsList reloadSignal={submitted} />}
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          <TotalCard />
          <QuickTransferWidget type={TransferType.Payment} onSubmitted={() => setSubmitted((count) => count + 1)} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
