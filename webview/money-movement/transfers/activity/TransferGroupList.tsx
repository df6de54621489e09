/*
 * Draws groups of transfers one below the other, each with its date as a heading over its rows,
 * and a pager underneath. It keeps no state: the groups arrive already formed, and a chosen page
 * goes back to the caller through onPageSelected.
 */
import type { PageInfo } from '@/api/money-movement';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { SummaryList } from '@/ui-kit/widgets/SummaryList';
import { transfersL10n } from '../../texts/transferListTexts';
import type { TransferGroup } from './groupTransfers';
import { TransferListItem } from './TransferListItem';

export interface TransferGroupListProps {
  /**
   * The date of a group is its React key as well as its heading, so no two groups may share one.
   */
  transferGroups: readonly TransferGroup[];
  /**
   * Without it, or with a single page, no pager is drawn.
   */
  page?: PageInfo;
  onPageSelected(page: number): void;
  /** This year goes without saying. */
  skipFirstHeaderDisplay?: boolean;
  historical?: boolean;
  className?: string;
}

export const TransferGroupList = ({
  transferGroups,
  page,
  onPageSelected,
  skipFirstHeaderDisplay = false,
  historical,
  className,
}: TransferGroupListProps) => (
  <div className={className}>
    {transferGroups.map(({ date, transfers }, index) => (
      <div key={date} className="transfer-group mb-3">
        {!(skipFirstHeaderDisplay && index === 0) && (
          <SectionHeader tag="h2" ariaLabel={transfersL10n.transferHeader(date)}>
            {date}
          </SectionHeader>
        )}
        <SummaryList>
          {transfers.map((transfer) => (
            <TransferListItem key={transfer.id} transfer={transfer} historical={historical} />
          ))}
        </SummaryList>
      </div>
    ))}
    {page && page.totalPages > 1 && (
      <Pagination align="center" currentPage={page.number} numberOfPages={page.totalPages} onPageSelected={onPageSelected} />
    )}
  </div>
);
