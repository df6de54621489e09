import { SummaryListItemSkeleton } from '@/ui-kit/lists/SummaryListItemSkeleton';
import { SummaryList } from './SummaryList';

/** Stands in while a list loads. */
export function ListPlaceholder() {
  return (
    <SummaryList className="list-placeholder" aria-busy>
      <SummaryListItemSkeleton />
      <SummaryListItemSkeleton />
      <SummaryListItemSkeleton />
    </SummaryList>
  );
}
