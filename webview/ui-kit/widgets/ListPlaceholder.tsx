import { SummaryListItemSkeleton } from '@/ui-kit/lists/SummaryListItemSkeleton';
import { cx } from '@/ui-kit/style';
import { SummaryList } from './SummaryList';

/** Stands in while a list loads. */
export function ListPlaceholder({ className }: { className?: string }) {
  return (
    <SummaryList className={cx('list-placeholder', className)} aria-busy>
      <SummaryListItemSkeleton />
      <SummaryListItemSkeleton />
      <SummaryListItemSkeleton />
    </SummaryList>
  );
}
