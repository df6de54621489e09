import type { ReactNode } from 'react';
import type { PageInfo } from '@/api/money-movement';
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { getErrorMessages } from '@/ui-kit/format';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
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
  /** The rows, where there are some. */
  children?: ReactNode;
}

/** What a list shows while it waits, when it is empty, and when it could not be read. */
export function ActivityList({ isLoading, error, reload, page, emptyTitle, emptyText, children }: ActivityListProps) {
  if (isLoading) return <ListPlaceholder />;
  if (!children && error !== undefined) {
    return (
      <MessagePanel text={getErrorMessages(error, translate('common.loading-failed.text')).join(' ')}>
        <AsyncButton outlined onClick={reload}>
          {translate('common.loading-failed.btn.retry')}
        </AsyncButton>
      </MessagePanel>
    );
  }
  return (
    <>
      <div className="sr-only">{page && <ResultCount total={page.totalElements} />}</div>
      {children ?? <MessagePanel title={emptyTitle} text={emptyText} />}
    </>
  );
}
