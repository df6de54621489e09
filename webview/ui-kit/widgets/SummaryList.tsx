/*
 * Passes its props through to `List` and puts the `summary-list` class beside the caller's own.
 */
import { List } from '@/ui-kit/layout/List';
import type { ListProps } from '@/ui-kit/layout/List';
import { cx } from '@/ui-kit/style';

/** Holds `SummaryListItem` rows. */
export function SummaryList({ className, ...props }: ListProps) {
  return <List {...props} className={cx('summary-list', className)} />;
}
