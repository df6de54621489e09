/*
 * Lays out the page of upcoming payments, with the list on the left and the total, tools and a
 * banner on the right. The tab decides between the batches and UpcomingPaymentsList; without one
 * there is no tab strip and the latter is shown. The total reaches its card through the store and
 * not through props, so list and card need not know each other. The tab strip is exported because
 * the page of past payments uses it as well.
 */
import { useSelector } from 'react-redux';
import { useHistory } from '@/core/router';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { formatCurrency } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { Text } from '@/ui-kit/text/Text';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { filterToolWidgets, PaymentsToolGroup, ToolWidgetId } from '@/ui-kit/tools/toolWidgets';
import { InsightBanner, InsightBannerType } from '@/ui-kit/widgets/InsightBanner';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { WidgetHeader } from '@/ui-kit/widgets/WidgetHeader';
import { isDueBills } from '../../ebills/isDueBills';
import { UnpaidEbillsWidget } from '../../ebills/UnpaidEbillsWidget';
import { canEnrollInBillPay } from '../../enrolment/enrollmentRules';
import { BillPayEnrollmentWidget } from '../../enrolment/EnrollmentWidgets';
import { TransferType } from '../../model/enumerations';
import { canCreateTransferOfType } from '../../model/transferDisplay';
import { canLaunchP2P, P2PWidget } from '../../partners/PartnerWidgets';
import { MoneyMovementSelectors, noTotalSummary } from '../../state/moneyMovementSlice';
import { paymentHistoryTabsL10n, transfersL10n } from '../../texts/transferListTexts';
import { PaymentPaths } from '../paths';
import { ToolColumn } from '../tiles/ToolColumn';
import { QuickTransferWidget } from '../wizard/quick/QuickTransferWidget';
import { ActivityTab } from './activityScreen';
import { DirectDepositActivity } from './DirectDepositActivity';
import { UpcomingPaymentsList } from './UpcomingPaymentsList';

/** A company's two kinds of payments; the address says which one is in view. */
export function ActivityTabs({ path, tab }: { path: string; tab: ActivityTab }) {
  // The strip holds no selection of its own: a click pushes the path with the tab's value
  // appended, and `tab` has to come back from the address. A click on the tab already in view
  // pushes nothing, which keeps repeated entries out of the browser history.
  const history = useHistory();
  return (
    <Tabs border fullWidth className="mb-3" selected={tab} onChange={(next: ActivityTab) => next !== tab && history.push(`${path}/${next}`)}>
      <Tab value={ActivityTab.DirectDeposit} label={paymentHistoryTabsL10n.directDeposit} />
      <Tab value={ActivityTab.MyPayments} label={paymentHistoryTabsL10n.payments} />
    </Tabs>
  );
}

function TotalCard() {
  // noTotalSummary stands for a total that is not there yet and is recognised by identity, so the
  // store has to hold that very object; an equal copy would be shown as a real total instead of
  // the loader.
  const total = useSelector(MoneyMovementSelectors.getTransfersTotalSummary);
  // The card goes away only for a count of 0 with isSearched exactly false. A search that finds
  // nothing keeps the card and its total of 0, and so does an undefined isSearched.
  const text = { number: total.numberOfTransfers, amount: formatCurrency(total.amount) };
  // Where nothing is scheduled at all the list says so.
  if (total.isSearched === false && total.numberOfTransfers === 0) return null;
  return (
    <WidgetCard className="total-summary">
      <WidgetHeader>
        {total === noTotalSummary ? (
          <ContentLoader height={24} width={180} />
        ) : (
          <Text weight="bold">{transfersL10n.totalSummary(text)}</Text>
        )}
      </WidgetHeader>
    </WidgetCard>
  );
}

/** Everything that will be paid. A company's payments stand on two tabs. */
export function UpcomingPaymentsHome({ tab }: { tab?: ActivityTab }) {
  const isMobile = useIsMobile();
  // Read through useSelector, so the enrolment tool comes or goes when the store changes; the
  // other two checks below are plain calls, made again at each render.
  const canJoin = useSelector(canEnrollInBillPay);
  usePageTitle(transfersL10n.heading);

  // Failed checks leave false in the array. The widget of unpaid e-bills has no check here and is
  // passed in each time.
  const tools = filterToolWidgets(PaymentsToolGroup.Upcoming, [
    <UnpaidEbillsWidget key={ToolWidgetId.AllEbills} className={isMobile ? 'mb-3' : undefined} />,
    canLaunchP2P() && <P2PWidget key={ToolWidgetId.P2P} goBack="/money-movement/transfers" />,
    canJoin && <BillPayEnrollmentWidget key={ToolWidgetId.EnrollInBillPay} />,
    canCreateTransferOfType(TransferType.Payment) && (
      <QuickTransferWidget key={ToolWidgetId.QuickPayment} type={TransferType.Payment} />
    ),
  ]);
  // On phones the tools are split by isDueBills: those it accepts stand above the quick actions,
  // the rest inside them, and the total comes last. Elsewhere the total leads the column and the
  // tools follow undivided. The two filters must remain exact opposites, or a tool would appear
  // twice or not at all.
  return (
    <div className="upcoming-payments">
      <PageHeading text={transfersL10n.heading} />
      <SplitLayout mobileTitle={transfersL10n.heading} mobileTopColumn="right">
        <SplitLayout.LeftColumn>
          {tab && <ActivityTabs path={PaymentPaths.UpcomingPaymentsHome} tab={tab} />}
          {tab === ActivityTab.DirectDeposit ? (
            <DirectDepositActivity future />
          ) : (
            <UpcomingPaymentsList />
          )}
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {isMobile ? (
            <>
              {tools.filter(isDueBills)}
              <QuickActions page={QuickActionsPage.UpcomingPayments}>
                {tools.filter((tool) => !isDueBills(tool))}
              </QuickActions>
              <TotalCard />
            </>
          ) : (
            <ToolColumn title={transfersL10n.upcomingWidgetsTitle}>
              <TotalCard />
              {tools}
            </ToolColumn>
          )}
          <InsightBanner className="mt-2" type={InsightBannerType.mediumRectangle} showOnMobile={false} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
