/*
 * Shows the scheduled payments page by page, grouped by year, with a search bar above them and a
 * total over all pages. The criteria live in the store: the search bar dispatches new ones, the
 * selector hands them back, and usePages reads a page that matches them. That answer feeds the
 * groups, the pager and sumUp, whose result goes to the store through useTotalSummary.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { TransferPage } from '@/api/money-movement';
import { dispatch } from '@/core/global';
import { sumMoney } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError } from '@/ui-kit/notifications';
import { TransferType } from '../../model/enumerations';
import { fetchTransfers } from '../../services/transferServices';
import { MoneyMovementActions, MoneyMovementSelectors, type TotalSummary } from '../../state/moneyMovementSlice';
import { transfersL10n } from '../../texts/transferListTexts';
import { ActivityList } from './ActivityList';
import { isFiltered, toUpcomingQuery, upcomingStatuses, yearsFromToday, type TransferSearchCriteria } from './activitySearch';
import { groupByYear } from './groupTransfers';
import { PayButton } from './PayButton';
import { TransferGroupList } from './TransferGroupList';
import { TransferSearchBar } from './TransferSearchBar';
import { usePages } from './usePages';
import { useTotalSummary } from './useTotalSummary';

/**
 * Pages count from 0: usePages asks for 0 until the customer selects another.
 */
const loadPage = (criteria: TransferSearchCriteria, page: number) => fetchTransfers(toUpcomingQuery(criteria, page));

/** All that is scheduled, not the page in view alone. */
async function sumUp({ content, page }: TransferPage, criteria: TransferSearchCriteria): Promise<TotalSummary> {
  const { totalElements, totalPages } = page;
  // A single page already holds everything, so no second request goes out. With 45 payments on 3
  // pages, page 0 is asked for again with a pageSize of 45, and one answer carries them all.
  const all =
    totalPages > 1 ? await fetchTransfers({ ...toUpcomingQuery(criteria, 0), pageSize: totalElements }) : { content };
  // The count is the server's own, while the amount is added up here; an answer without content is
  // summed as an empty list.
  return {
    numberOfTransfers: totalElements,
    amount: sumMoney(all.content ?? [], ({ amount }) => amount),
    isSearched: isFiltered(criteria),
  };
}

export function UpcomingPaymentsList() {
  const criteria: TransferSearchCriteria = useSelector(MoneyMovementSelectors.getTransferSearch);
  const { answer, selectPage, ...progress } = usePages(criteria, loadPage, {
    onError: (error) => notifyError({ message: error }),
  });
  const isSearched = isFiltered(criteria);
  // Tied to the answer, so a render for another reason doesn't group again. Without an answer
  // there are no groups, and the group list is left out.
  const groups = useMemo(() => groupByYear(answer?.content ?? []), [answer]);

  // Without the sum the list is of use all the same.
  const [total] = useAsync(async () => answer && sumUp(answer, criteria), [answer]);
  // An error counts as a failed list only while there is no answer; with a page in view it doesn't
  // take the total away.
  useTotalSummary(total, !answer && progress.error !== undefined);

  return (
    <div className="upcoming-payments-list">
      <TransferSearchBar
        searchCriteria={criteria}
        onSearch={(next) => dispatch(MoneyMovementActions.setTransferSearch(next))}
        startDate={yearsFromToday(-1)}
        endDate={yearsFromToday(1)}
        allowedStatuses={upcomingStatuses}
      />
      <ActivityList
        {...progress}
        page={answer?.page}
        isSearched={isSearched}
        emptyText={isSearched ? transfersL10n.noSearchResults : transfersL10n.upcomingEmpty}
        emptyAction={<PayButton type={TransferType.Payment} />}
      >
        {groups.length > 0 && (
          <TransferGroupList
            transferGroups={groups}
            page={answer?.page}
            onPageSelected={selectPage}
            skipFirstHeaderDisplay
          />
        )}
      </ActivityList>
    </div>
  );
}
