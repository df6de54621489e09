import { ReceiptText, SearchX } from 'lucide-react';
import { useEffect, useRef, type ReactNode } from 'react';
import type { PageInfo } from '@/api/money-movement';
import { quietFocus } from '@/ui-kit/style';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { ResultCount } from '@/ui-kit/widgets/ResultCount';

interface ActivityListProps {
  isLoading: boolean;
  error: unknown;
  reload(): Promise<unknown>;
  page?: PageInfo;
  /** Stands where there is nothing to list. */
  emptyTitle?: string;
  emptyText: string;
  /** Nothing was found, which says little about what there is. */
  isSearched?: boolean;
  /** The way on from an empty list. */
  emptyAction?: ReactNode;
  /** The rows, where there are some. */
  children?: ReactNode;
}

/** What a list shows while it waits, when it is empty, and when it could not be read. */
export function ActivityList(props: ActivityListProps) {
  const { isLoading } = props;
  const container = useRef<HTMLDivElement>(null);
  const isFirst = useRef(true);
  // The button of the next page went with its list: reading goes on where the new one begins.
  useEffect(() => {
    if (isLoading) return;
    if (!isFirst.current && document.activeElement === document.body) container.current?.focus();
    isFirst.current = false;
  }, [isLoading]);
  return (
    <div ref={container} tabIndex={-1} className={quietFocus}>
      {isLoading ? <ListPlaceholder /> : <LoadedList {...props} />}
    </div>
  );
}

function LoadedList(props: ActivityListProps) {
  const { error, reload, page, emptyTitle, emptyText, isSearched, emptyAction, children } = props;
  if (!children && error !== undefined) return <LoadFailure error={error} onRetry={reload} />;
  return (
    <>
      <div className="sr-only">{page && <ResultCount total={page.totalElements} />}</div>
      {children || (
        <MessagePanel icon={isSearched ? SearchX : ReceiptText} title={emptyTitle} text={emptyText}>
          {!isSearched && emptyAction}
        </MessagePanel>
      )}
    </>
  );
}
