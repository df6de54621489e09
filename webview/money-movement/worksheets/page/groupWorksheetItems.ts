import { WorksheetStatus } from '@/api/money-movement-values';
import { getRecipientDisplayName } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';

interface ItemGroup {
  id: string;
  /** Absent where all lines stand together. */
  title?: string;
  isClosed?: boolean;
  items: WorksheetItemView[];
}

const nameOf = ({ destination }: WorksheetItemView) => getRecipientDisplayName(destination).toLowerCase();

export const sortItems = (items: readonly WorksheetItemView[]): WorksheetItemView[] =>
  items.toSorted((a, b) => nameOf(a).localeCompare(nameOf(b)));

/** After a refusal, what is still to be paid stands apart from what is paid. */
export function groupWorksheetItems({ status, items }: WorksheetView): ItemGroup[] {
  const sorted = sortItems(items);
  if (status !== WorksheetStatus.Error) return [{ id: 'ALL', items: sorted }];
  const paid = sorted.filter((item) => item.status === WorksheetStatus.Scheduled);
  const unpaid = sorted.filter((item) => !paid.includes(item));
  return [
    { id: 'UNPAID', title: payMultipleL10n.group.unpaid(unpaid.length), items: unpaid },
    { id: 'PAID', title: payMultipleL10n.group.paid(paid.length), isClosed: true, items: paid },
  ].filter((group) => group.items.length);
}
