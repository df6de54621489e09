import { standsAlone } from '@/ui-kit/layout/standsAlone';
import { SummaryListItemSkeleton } from '@/ui-kit/lists/SummaryListItemSkeleton';
import { cx } from '@/ui-kit/style';
import { SummaryList } from './SummaryList';

interface ListPlaceholderProps {
  /** What stands below it waits for the list, which may be far higher. */
  alone?: boolean;
  className?: string;
}

/** Stands in while a list loads. */
export function ListPlaceholder({ alone, className }: ListPlaceholderProps) {
  return (
    <SummaryList ref={alone ? standsAlone : undefined} className={cx('list-placeholder', className)} aria-busy>
      <SummaryListItemSkeleton />
      <SummaryListItemSkeleton />
      <SummaryListItemSkeleton />
    </SummaryList>
  );
}
