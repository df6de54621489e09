import { translate, translateTextTable, translateWithDefault } from '@/core/l10n';

/** The question before something is done with several messages, and how that went. */
interface ActionTexts {
  confirmationTitle: string;
  confirmationText: string;
  confirmationConfirmBtn: string;
  confirmationCancelBtn: string;
  successText: string;
  /** Of several messages, some may be done. */
  failedTitle(count: number): string;
}

/** What a list of messages says. Alerts and secure messages have texts of their own. */
export interface MessageListTexts {
  title: string;
  /** Where the customer finds them, as in "Check your alerts". */
  place: string;
  new: string;
  empty: { title: string; text: string };
  search: { searchLabel: string; tagText(type: string): string };
  actions: { selectAll: string; selectAllAriaLabel: string; markAsReadBtn: string; deleteBtn: string };
  delete: ActionTexts;
  deleteAll: { confirmationTitle: string; confirmationText: string; successText: string };
  read: ActionTexts;
  noMessageSelected: { title: string; text: string };
}

interface Described {
  date: string;
  title: string;
}

export const messagesCommonL10n = translateTextTable({
  checkboxDescription: (of: Described) => translate('messages.common.message.description.checkbox', { ...of }),
  messageLongDescription: ({ read, ...of }: Described & { read: boolean }) =>
    translate(
      read ? 'messages.common.message.description.read' : 'messages.common.message.description.unread',
      of,
    ),
  unread: 'messages.common.unread',
  noneFoundTitle: () => translateWithDefault('messages.common.none-found.title', 'Nothing found'),
  noneFoundText: () => translateWithDefault('messages.common.none-found.text', 'Try other words or fewer filters.'),
  listChanged: () =>
    translateWithDefault('messages.common.list-changed', 'This list has changed in the meantime. Please look at it again, and then choose.'),
  bulkDeleteAriaLabel: 'messages.common.bulk.btn.delete.descriptive.label',
  bulkMarkAsReadAriaLabel: 'messages.common.bulk.btn.mark-as-read.descriptive.label',
  showMoreBtn: 'messages.common.pagination.showMore',
});

/** How many are chosen: "8 of 10 messages selected", or "2 messages selected". */
export function selectedAllMessagesTotal(chosen: number, total: number, selectAll: boolean, isAlerts: boolean): string {
  const count = { selectedOf: chosen, selected: chosen, total, count: selectAll ? total : chosen };
  if (isAlerts) return translate(selectAll ? 'alerts.selected-of-total.text' : 'alerts.selected-total.text', count);
  return translate(selectAll ? 'messages.selected-of-total.text' : 'messages.selected-total.text', count);
}
