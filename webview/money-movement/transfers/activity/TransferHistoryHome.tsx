/*
 * Lays out the page of past payments or past transfers: the list on the left, the tools and a
 * banner on the right. The content type settles the heading, the tool group, the paths to go back
 * to and the list itself. A tab adds the tab strip, and the direct deposit tab swaps the list of
 * transfers for the batches. The lists load their own data, so this page passes them little more
 * than the type.
 */
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { filterToolWidgets, PaymentsToolGroup, ToolWidgetId, TransfersToolGroup } from '@/ui-kit/tools/toolWidgets';
import { InsightBanner, InsightBannerType } from '@/ui-kit/widgets/InsightBanner';
import { TransferType } from '../../model/enumerations';
import { canCreateTransferOfType } from '../../model/transferDisplay';
import { canLaunchP2P, P2PWidget } from '../../partners/PartnerWidgets';
import { transferHistoryL10n } from '../../texts/transferListTexts';
import { PaymentPaths } from '../paths';
import { ToolColumn } from '../tiles/ToolColumn';
import { UpcomingTransfersWidget } from '../tiles/UpcomingTransfersWidget';
import { QuickTransferWidget } from '../wizard/quick/QuickTransferWidget';
import { ActivityTab } from './activityScreen';
import { DirectDepositActivity } from './DirectDepositActivity';
import { TransferHistoryList } from './TransferHistoryList';
import { ActivityTabs } from './UpcomingPaymentsHome';

interface TransferHistoryHomeProps {
  transferContentType: TransferType;
  /**
   * Without a tab there is no tab strip, and the left column shows TransferHistoryList.
   */
  tab?: ActivityTab;
}

/** What has been paid or transferred. */
export function TransferHistoryHome({ transferContentType, tab }: TransferHistoryHomeProps) {
  const isMobile = useIsMobile();
  const isTransfer = transferContentType === TransferType.Transfer;
  const { transferHistoryPageHeading, paymentHistoryPageHeading, transferToolsTitle, paymentToolsTitle } = transferHistoryL10n;
  const heading = isTransfer ? transferHistoryPageHeading : paymentHistoryPageHeading;
  usePageTitle(heading);

  // Whatever is not a transfer counts as a payment from here on, so the permission check, the
  // quick widget and the list agree on one of two types.
  const type = isTransfer ? TransferType.Transfer : TransferType.Payment;
  // A failed check leaves false in the array in place of its widget. The keys are ToolWidgetId
  // values, so they name the tool and do not depend on its position.
  const tools = filterToolWidgets(isTransfer ? TransfersToolGroup.PastTransfers : PaymentsToolGroup.PastPayments, [
    canCreateTransferOfType(type) && (
      <QuickTransferWidget key={isTransfer ? ToolWidgetId.QuickTransfer : ToolWidgetId.QuickPayment} type={type} />
    ),
    canLaunchP2P() && (
      <P2PWidget key={ToolWidgetId.P2P} goBack={isTransfer ? '/transfers/history' : '/money-movement/history'} />
    ),
  ]);
  // The key on TransferHistoryList makes React mount a new list when the type changes; without it
  // the hook state of the payments would carry over to the transfers. The same tools go into
  // QuickActions on phones and into ToolColumn elsewhere.
  return (
    <div className="transfer-history">
      <PageHeading text={heading} />
      <SplitLayout mobileTitle={heading} mobileTopColumn="right">
        <SplitLayout.LeftColumn>
          {tab && <ActivityTabs path={PaymentPaths.PastPaymentsHome} tab={tab} />}
          {tab === ActivityTab.DirectDeposit ? (
            <DirectDepositActivity />
          ) : (
            <TransferHistoryList key={type} transferContentType={type} />
          )}
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {isMobile ? (
            <QuickActions
              page={isTransfer ? QuickActionsPage.PastTransfers : QuickActionsPage.History}
              className={isTransfer ? undefined : 'm-0'}
            >
              {tools}
            </QuickActions>
          ) : (
            <ToolColumn title={isTransfer ? transferToolsTitle : paymentToolsTitle}>{tools}</ToolColumn>
          )}
          {isTransfer && <UpcomingTransfersWidget className={isMobile ? undefined : 'mt-3'} />}
          <InsightBanner className="mt-2" type={InsightBannerType.mediumRectangle} priority={2} showOnMobile={false} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
