/*
 * Lists a company's batches of payments page by page, either those to come or those of the past.
 * The `future` flag picks the stored criteria, the action that replaces them, the statuses on
 * offer and the details path of a row. A search is dispatched to the store, comes back through the
 * selector and goes into usePages, whose answer feeds the rows, the pager and, for future batches,
 * the total. Other than business profiles see nothing here.
 */
import { useSelector } from 'react-redux';
import type { AchWorksheetSummary } from '@/api/money-movement';
import { dispatch } from '@/core/global';
import { translateWithDefault } from '@/core/l10n';
import { useHistory } from '@/core/router';
import { endpointOptionLabel, formatCurrency, recipientAccountLabel, sumMoney } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { SummaryListItem } from '@/ui-kit/lists/SummaryListItem';
import { notifyError } from '@/ui-kit/notifications';
import { SummaryList } from '@/ui-kit/widgets/SummaryList';
import { isBusinessProfile } from '../../model/recipient';
import { fetchAchWorksheets, futureWorksheetStatuses, pastWorksheetStatuses } from '../../services/worksheetServices';
import { MoneyMovementActions, MoneyMovementSelectors } from '../../state/moneyMovementSlice';
import { transferHistoryL10n, transfersL10n } from '../../texts/transferListTexts';
import { BusinessPaymentPaths, detailPath } from '../paths';
import { ActivityList } from './ActivityList';
import { ActivityTab } from './activityScreen';
import { PaymentState } from '../PaymentState';
import { toWorksheetQuery, yearsFromToday, type TransferSearchCriteria } from './activitySearch';
import { TransferSearchBar } from './TransferSearchBar';
import { usePages } from './usePages';
import { useTotalSummary } from './useTotalSummary';

function BatchRow({ batch, future }: { batch: AchWorksheetSummary; future: boolean }) {
  const history = useHistory();
  const { id, name, description, scheduledDate, source, recurring, totalAmount, status, editable } = batch;
  // Taken only for a batch that is not editable; an editable one opens under
  // /money-movement/multiple with its id, whichever list it stands in.
  const details = future ? BusinessPaymentPaths.DDPaymentDetail : BusinessPaymentPaths.DDPastPaymentDetail;
  const isMobile = useIsMobile();
  // A batch without a source of its own reads as having several, just as one without a scheduled
  // date reads as having several dates.
  const account = source
    ? (isMobile ? endpointOptionLabel : recipientAccountLabel)(source)
    : translateWithDefault('pay-multiple.summary.source.multiple', 'Multiple Sources');
  return (
    <SummaryListItem
      hoverable
      leftText={
        scheduledDate ? (
          <DateDisplay date={scheduledDate} showYear />
        ) : (
          translateWithDefault('pay-multiple.summary.date.multiple', 'Multiple Dates')
        )
      }
      centerText={description || name}
      centerSubtext={recurring ? `${account} | ${transfersL10n.recurringTag}` : account}
      rightText={formatCurrency(totalAmount)}
      rightSubtext={status && <PaymentState status={status} text={transfersL10n.status(status)} />}
      onClick={() => history.push(editable ? `/money-movement/multiple/${id}` : detailPath(details, id))}
    />
  );
}

/** A company's payments to its employees: those to come, or those of the past. */
function Batches({ future }: { future: boolean }) {
  const { getFutureWorksheetSearch, getHistoryWorksheetSearch } = MoneyMovementSelectors;
  const { setFutureWorksheetSearch, setHistoryWorksheetSearch } = MoneyMovementActions;
  const criteria: TransferSearchCriteria = useSelector(future ? getFutureWorksheetSearch : getHistoryWorksheetSearch);
  // Takes the criteria as an argument, so usePages decides which search a page is loaded for.
  const loadPage = (wanted: TransferSearchCriteria, page: number) =>
    fetchAchWorksheets(toWorksheetQuery(wanted, future, page));
  // What remains in `progress` is spread into ActivityList, which requires isLoading, error and
  // reload and gets them from nowhere else.
  const { answer, selectPage, ...progress } = usePages(criteria, loadPage, {
    onError: (error) => notifyError({ message: error }),
  });
  // Without content this is an empty array, so the rows below become false and ActivityList can
  // show its empty text or the failure.
  const batches = answer?.content ?? [];

  // An answer holds one page, but the total has to cover them all. With 45 batches on 3 pages the
  // same search is fetched once more from page 0 with a pageSize of 45; a single page is summed as
  // it stands. Past batches, or a missing answer, give undefined and cost no request.
  const [total] = useAsync(async () => {
    if (!answer || !future) return undefined;
    const { totalElements, totalPages } = answer.page;
    const all =
      totalPages > 1
        ? await fetchAchWorksheets({ ...toWorksheetQuery(criteria, future, 0), pageSize: totalElements })
        : answer;
    // The count is of batches, not of the payments within them: two batches of 100 and 250 give 2
    // and 350.
    return { numberOfTransfers: totalElements, amount: sumMoney(all.content ?? [], ({ totalAmount }) => totalAmount) };
  }, [answer]);
  // The flag is true only for an error without an answer; an error beside an earlier answer does
  // not set it.
  useTotalSummary(total, !answer && progress.error !== undefined);

  return (
    <div className="direct-deposit-activity">
      <TransferSearchBar
        searchCriteria={criteria}
        onSearch={(next) => dispatch(future ? setFutureWorksheetSearch(next) : setHistoryWorksheetSearch(next))}
        startDate={yearsFromToday(-2)}
        endDate={yearsFromToday(2)}
        allowedStatuses={future ? futureWorksheetStatuses : pastWorksheetStatuses}
        tabType={ActivityTab.DirectDeposit}
      />
      <ActivityList
        {...progress}
        page={answer?.page}
        emptyTitle={transferHistoryL10n.noResultsTitle}
        emptyText={transferHistoryL10n.directDepositNoResults}
      >
        {batches.length > 0 && (
          <>
            <SummaryList>
              {batches.map((batch) => (
                <BatchRow key={batch.id} batch={batch} future={future} />
              ))}
            </SummaryList>
            <Pagination
              align="center"
              currentPage={answer!.page.number}
              numberOfPages={answer!.page.totalPages}
              onPageSelected={selectPage}
            />
          </>
        )}
      </ActivityList>
    </div>
  );
}

/**
 * The profile is checked outside Batches, so for other profiles its hooks never run and nothing is
 * fetched.
 */
export const DirectDepositActivity = ({ future = false }: { future?: boolean }) =>
  isBusinessProfile() ? <Batches future={future} /> : null;
