/*
 * Splits the lines of a batch into titled groups for display, sorted by payee name within each. A
 * batch in error is split by what is paid and what is not; any other follows the customer's
 * recipient groups. Empty groups are dropped in both cases, so a returned group has lines unless
 * the batch itself has none.
 */
import type { RecipientGroup } from '@/api/money-movement';
import { WorksheetStatus } from '@/api/money-movement-values';
import { sameId } from '@/ui-kit/forms/sameId';
import { TransferType } from '../../model/enumerations';
import { getRecipientDisplayName, UNASSIGNED_GROUP_ID } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';
import { groupName } from '../../texts/recipientNames';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';

interface ItemGroup {
  id: string;
  /** Absent where all lines stand together. */
  title?: string;
  isClosed?: boolean;
  items: WorksheetItemView[];
}

const nameOf = ({ destination }: WorksheetItemView) => getRecipientDisplayName(destination).toLowerCase();

/**
 * `toSorted` gives a new array, so the lines held in the view stay in their own order.
 */
export const sortItems = (items: readonly WorksheetItemView[]): WorksheetItemView[] =>
  items.toSorted((a, b) => nameOf(a).localeCompare(nameOf(b)));

const toGroup = ({ id, name, hidden }: RecipientGroup, items: WorksheetItemView[]): ItemGroup => ({
  id: String(id),
  title: hidden ? `${name} - ${recipientGroupsL10n.hidden}` : name,
  isClosed: Boolean(hidden),
  items,
});

/** Payees stand in the customer's groups. After a refusal what is still to be paid stands apart from what is paid. */
export function groupWorksheetItems({ status, items }: WorksheetView, recipientGroups: readonly RecipientGroup[] = []): ItemGroup[] {
  const sorted = sortItems(items);
  if (status === WorksheetStatus.Error) {
    const paid = sorted.filter((item) => item.status === WorksheetStatus.Scheduled);
    // Takes whatever is not in `paid`, so a line with an unexpected status or none still shows up
    // here and none is lost.
    const unpaid = sorted.filter((item) => !paid.includes(item));
    return [
      { id: 'UNPAID', title: payMultipleL10n.group.unpaid(unpaid.length), items: unpaid },
      { id: 'PAID', title: payMultipleL10n.group.paid(paid.length), isClosed: true, items: paid },
    ].filter((group) => group.items.length);
  }
  const isIn = ({ id }: RecipientGroup) => (item: WorksheetItemView) => sameId(item.groupId, id);
  // A line whose group is not among those passed in, such as one deleted meanwhile, lands here.
  // Without any recipient groups that is every line.
  const others = sorted.filter((item) => !recipientGroups.some((group) => isIn(group)(item)));
  const groups = [
    ...recipientGroups.map((group) => toGroup(group, sorted.filter(isIn(group)))),
    toGroup({ id: UNASSIGNED_GROUP_ID, name: groupName('unassigned', TransferType.Payment) }, others),
  ].filter((group) => group.items.length);
  // A heading over a single group would say nothing. An empty batch ends here as well, with one
  // group without lines.
  if (groups.length < 2) return [{ id: 'ALL', items: sorted }];
  // Open groups come before closed ones, as 0 - 1 is negative; equal ones go by title. The title
  // is set for sure, since these groups all come from `toGroup`.
  return groups.sort((a, b) => Number(a.isClosed) - Number(b.isClosed) || a.title!.localeCompare(b.title!));
}
