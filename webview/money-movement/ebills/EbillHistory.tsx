/*
 * Lists the settled bills by month, with a search above and payment tools beside them. The search
 * criteria live in the store: EbillSearch dispatches new ones, PastEbills derives the query from
 * them, and a changed query loads the list again. Each result remembers the search it answers,
 * which decides whether it may still be shown after a failure. A click on a bill leads to its
 * detail page, and the tools are arranged differently on mobile.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { EBill } from '@/api/money-movement';
import { dispatch } from '@/core/global';
import { useHistory } from '@/core/router';
import { formatCurrency, parseMoneyMovementDate, recipientAccountLabel, shortMaskedNumber } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { SummaryListItem } from '@/ui-kit/lists/SummaryListItem';
import { notifyError } from '@/ui-kit/notifications';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { Text } from '@/ui-kit/text/Text';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { filterToolWidgets, PaymentsToolGroup, ToolWidgetId } from '@/ui-kit/tools/toolWidgets';
import { InsightBanner, InsightBannerType } from '@/ui-kit/widgets/InsightBanner';
import { ResultCount } from '@/ui-kit/widgets/ResultCount';
import { SummaryList } from '@/ui-kit/widgets/SummaryList';
import { TransferType } from '../model/enumerations';
import { canCreateTransferOfType } from '../model/transferDisplay';
import { fetchPaidEbills } from '../services/ebillServices';
import { SortOrder } from '../services/transferServices';
import { MoneyMovementActions, MoneyMovementSelectors } from '../state/moneyMovementSlice';
import { ebillDetailL10n, ebillHistoryL10n as texts } from '../texts/ebillTexts';
import { transferHistoryL10n } from '../texts/transferListTexts';
import { ActivityList } from '../transfers/activity/ActivityList';
import { PaymentState } from '../transfers/PaymentState';
import { ToolColumn } from '../transfers/tiles/ToolColumn';
import { QuickTransferWidget } from '../transfers/wizard/quick/QuickTransferWidget';
import { EbillSearch } from './EbillSearch';
import { groupEbillsByMonth, toEbillQuery } from './ebillSearch';
import { isDueBills } from './isDueBills';
import { UnpaidEbillsWidget } from './UnpaidEbillsWidget';

function EbillHistoryItem({ ebill }: { ebill: EBill }) {
  const history = useHistory();
  const { id, nickname, billerName, endpointProvider, dueDate, amountDue, source, status } = ebill;
  // A bill may come without a provider; the destination in the address is then empty and no
  // account number is shown.
  const { endpointId = '', accountNumber } = endpointProvider ?? {};
  // The payee's id is encoded because it can hold a colon: bill 7 of "EXTERNAL:11" leads to
  // /money-movement/ebills/7?destination=EXTERNAL%3A11.
  return (
    <SummaryListItem
      leftText={<DateDisplay date={parseMoneyMovementDate(dueDate)} />}
      centerText={
        <>
          {nickname || billerName}
          {accountNumber && <Text weight="light"> {shortMaskedNumber(accountNumber)}</Text>}
        </>
      }
      centerSubtext={source && ebillDetailL10n.fromAccount(recipientAccountLabel(source))}
      rightText={formatCurrency(amountDue)}
      rightSubtext={<PaymentState status={status} text={ebillDetailL10n.statusName(status)} />}
      onClick={() => history.push(`/money-movement/ebills/${id}?destination=${encodeURIComponent(endpointId)}`)}
    />
  );
}

/**
 * The month is the React key, so the grouping has to give each month only once.
 */
const EbillGroupList = ({ ebillGroups }: { ebillGroups: ReturnType<typeof groupEbillsByMonth> }) =>
  ebillGroups.map(([month, ebills]) => (
    <div key={month} className="mb-3">
      <SectionHeader tag="h2">{month}</SectionHeader>
      <SummaryList>
        {ebills.map((ebill) => (
          <EbillHistoryItem key={ebill.id} ebill={ebill} />
        ))}
      </SummaryList>
    </div>
  ));

function PastEbills() {
  const criteria = useSelector(MoneyMovementSelectors.getEbillHistorySearch);
  const query = toEbillQuery(criteria);
  // The query is built anew on each render, so its text is watched instead: equal content gives an
  // equal string and no further request.
  const search = JSON.stringify(query);
  // The search travels with its bills, because by the time of a later failure the criteria on
  // screen may be others.
  const readEbills = async () => ({ search, ebills: await fetchPaidEbills(query, SortOrder.Descending) });
  // onError reads ebills, which is declared further down, so it may only be called after this
  // render has passed that line.
  const [found, progress, reload] = useMoneyAsync(readEbills, {
    watchers: [search],
    // An empty list shows the reason itself.
    onError: (message) => ebills?.length && notifyError({ message }),
  });
  // After a failure only bills of the same search still answer it.
  const isAnswered = progress.error === undefined || (found?.search === search && found.ebills.length > 0);
  // With bills of search A on screen, a failing search B leaves found.search at A, so the list is
  // dropped and the failure takes its place. If A itself fails on a reload, its bills stay and the
  // failure is told as a notification. As long as there is no error, the last result is used
  // whatever its search.
  const ebills = isAnswered ? found?.ebills : undefined;
  // An empty result still gets its count of 0, as an empty array is truthy, while the list
  // receives no children and so can show its empty text.
  return (
    <>
      <EbillSearch
        searchCriteria={criteria}
        onSearch={(next) => dispatch(MoneyMovementActions.setEbillHistorySearch(next))}
      />
      <div className="mb-2">{ebills && <ResultCount total={ebills.length} />}</div>
      <ActivityList {...progress} reload={reload} emptyTitle={texts.noResultsTitle} emptyText={texts.empty}>
        {ebills?.length ? <EbillGroupList ebillGroups={groupEbillsByMonth(ebills)} /> : undefined}
      </ActivityList>
    </>
  );
}

/** The bills that are settled, by month, beside those that still wait to be paid. */
export function EbillHistory() {
  const isMobile = useIsMobile();
  // Starts as true because the widget gets the setter and can report only once it is drawn;
  // starting with false, it would never appear. After a report of false it is left out of the
  // tools.
  const [hasDueBills, setHasDueBills] = useState(true);
  usePageTitle(texts.title);

  // An entry whose condition fails is false instead of an element, so filterToolWidgets has to
  // cope with that. The keys are the ToolWidgetId values, which name each tool.
  const tools = filterToolWidgets(PaymentsToolGroup.Ebills, [
    canCreateTransferOfType(TransferType.Payment) && (
      <QuickTransferWidget key={ToolWidgetId.QuickPayment} type={TransferType.Payment} />
    ),
    hasDueBills && (
      <UnpaidEbillsWidget
        key={ToolWidgetId.AllEbills}
        className={isMobile ? 'mb-3' : undefined}
        updateShouldShowUnpaidEbills={setHasDueBills}
      />
    ),
  ]);
  // On mobile the same tools are split by isDueBills and its negation, so each lands in exactly
  // one place: the due bills stand openly on top, the others go into the quick actions. On wider
  // screens they share one column.
  return (
    <div className="ebills-page">
      <PageHeading text={texts.title} />
      <SplitLayout mobileTitle={texts.title} mobileTopColumn="right">
        <SplitLayout.LeftColumn>
          <PastEbills />
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {isMobile ? (
            <>
              {tools.filter(isDueBills)}
              <QuickActions page={QuickActionsPage.EBills}>
                {tools.filter((tool) => !isDueBills(tool))}
              </QuickActions>
            </>
          ) : (
            <ToolColumn title={transferHistoryL10n.paymentToolsTitle}>{tools}</ToolColumn>
          )}
          <InsightBanner className="mt-2" type={InsightBannerType.mediumRectangle} priority={2} showOnMobile={false} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
