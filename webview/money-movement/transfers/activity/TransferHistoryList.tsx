/*
 * Shows past payments or transfers by month under a search bar. The criteria live in the store by
 * type: a search dispatches them, the selector returns them, and usePages loads the matching page
 * with loadPage. The answer is grouped and handed to TransferGroupList, while ActivityList covers
 * waiting, failure and emptiness.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { TransferPage } from '@/api/money-movement';
import { dispatch, type RootState } from '@/core/global';
import { notifyError } from '@/ui-kit/notifications';
import { TransferType } from '../../model/enumerations';
import { fetchTransfers } from '../../services/transferServices';
import { getHistorySearch, MoneyMovementActions } from '../../state/moneyMovementSlice';
import { transferHistoryL10n, transfersL10n } from '../../texts/transferListTexts';
import { ActivityList } from './ActivityList';
import { historyStatuses, toHistoryQuery, yearsFromToday, type TransferSearchCriteria } from './activitySearch';
import { groupByMonth } from './groupTransfers';
import { PayButton } from './PayButton';
import { TransferGroupList } from './TransferGroupList';
import { TransferSearchBar } from './TransferSearchBar';
import { usePages } from './usePages';

interface TransferHistoryListProps {
  transferContentType: TransferType;
}

export function TransferHistoryList({ transferContentType: type }: TransferHistoryListProps) {
  // The type goes into the selector here and into setHistorySearch below; both must get the same
  // one, or a search would not reach this list.
  const criteria: TransferSearchCriteria = useSelector((state: RootState) => getHistorySearch(state, type));
  const loadPage = (wanted: TransferSearchCriteria, page: number) => fetchTransfers(toHistoryQuery(wanted, type, page));
  // onError reads `answer`, which this very statement declares, so it can only be called once the
  // statement has finished and not during the call to usePages.
  const { answer, selectPage, ...progress } = usePages<TransferSearchCriteria, TransferPage>(criteria, loadPage, {
    // An empty list shows the reason itself.
    onError: (error) => answer?.content.length && notifyError({ message: error }),
  });
  // Months are formed again only when the answer changes, not on each render.
  const groups = useMemo(() => groupByMonth(answer?.content ?? []), [answer]);
  const { paymentsListEmpty, paymentHistoryNoResults, noResultsTitle } = transferHistoryL10n;
  const isPayment = type === TransferType.Payment;
  // An empty status array counts as no filter, since its length is 0. When this is true an empty
  // list speaks of the search, and ActivityList leaves out the PayButton.
  const isSearched = Boolean(criteria.searchTerm || criteria.status?.length);

  return (
    <div className="transfer-history-list">
      <TransferSearchBar
        searchCriteria={criteria}
        onSearch={(next) => dispatch(MoneyMovementActions.setHistorySearch(next, type))}
        startDate={yearsFromToday(-2)}
        endDate={yearsFromToday(2)}
        allowedStatuses={historyStatuses}
      />
      <ActivityList
        {...progress}
        page={answer?.page}
        isSearched={isSearched}
        emptyAction={<PayButton type={type} />}
        emptyTitle={noResultsTitle}
        emptyText={
          isSearched
            ? isPayment
              ? paymentHistoryNoResults
              : transfersL10n.noSearchResults
            : isPayment
              ? paymentsListEmpty
              : transfersL10n.transfersEmpty
        }
      >
        {groups.length > 0 && (
          <TransferGroupList transferGroups={groups} page={answer?.page} onPageSelected={selectPage} historical />
        )}
      </ActivityList>
    </div>
  );
}
